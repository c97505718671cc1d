using Tallowen.Engine.Sound;

namespace Tallowen.Client.Tests.Sounds;

public sealed class GameAudioManagerTests : IDisposable
{
    private readonly HeadlessScene scene = new();

    public void Dispose() => scene.Dispose();

    [Fact]
    public void Ten_sounds_of_a_kind_play_at_once_and_only_their_owner_stops_them()
    {
        var sounds = Start();
        object first = new(), other = new();
        for (var i = 0; i < 11; i++) sounds.PlayMultipleAudio(AudioName.Magnet, i < 3 ? first : other);
        Assert.Equal(10, Playing("Magnet"));

        sounds.StopMultipleAudio(AudioName.Magnet, new object());
        Assert.Equal(10, Playing("Magnet"));
        sounds.StopMultipleAudio("Magnet", first);
        Assert.Equal(7, Playing("Magnet"));
    }

    [Fact]
    public void A_shield_is_heard_as_long_as_it_lasts()
    {
        var sounds = Start();
        SceneObject stopped = scene.Add(new SceneObject()), forgotten = scene.Add(new SceneObject());
        sounds.PlayMultipleAudio(AudioName.Shield, stopped);
        sounds.PlayMultipleAudio(AudioName.Shield, forgotten);
        scene.Seconds(5);
        Assert.Equal(2, Playing("Shield"));

        sounds.StopMultipleAudio(AudioName.Shield, stopped);
        Assert.Equal(1, Playing("Shield"));
        forgotten.Destroy();
        scene.Frames(2);
        Assert.Equal(0, Playing("Shield"));
    }

    [Fact]
    public void A_single_sound_is_not_doubled_but_can_be_restarted_or_replayed_when_over()
    {
        var sounds = Start();
        sounds.PlaySingleAudio(AudioName.Chest);
        scene.Seconds(0.5f);
        sounds.PlaySingleAudio(AudioName.Chest);
        Assert.Equal(0.5f, Source("Chest").Time, 0.02f);
        sounds.PlayeInterruptSingleAudio(AudioName.Chest);
        Assert.Equal(0, Source("Chest").Time);
        scene.Seconds(1.2f);
        Assert.False(Source("Chest").IsPlaying);
    }

    [Fact]
    public void A_fade_between_tracks_takes_its_real_time_while_the_game_stands_still()
    {
        var sounds = Start(AudioName.Level_BGM);
        Clock.SetFactor("Pause", 0);
        scene.Frames(1);
        sounds.FadeAudio(2, AudioName.Level_BGM, AudioName.BOSS_BGM);
        scene.Seconds(1);
        Assert.Equal((0.3f, 0.3f), (MathF.Round(Source("Level_BGM").volume, 1), MathF.Round(Source("BOSS_BGM").volume, 1)));
        scene.Frames(61);
        Assert.Equal((false, 0, 0), (Source("Level_BGM").IsPlaying, Source("Level_BGM").volume, Source("Level_BGM").Time));
        Assert.Equal(sounds.maxSfxVolume, Source("BOSS_BGM").volume, 0.01f);

        // Without a duration the change is immediate.
        sounds.FadeAudio(0, AudioName.BOSS_BGM, AudioName.Victory);
        Assert.Equal((false, true), (Source("BOSS_BGM").IsPlaying, Source("Victory").IsPlaying));
    }

    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(1, 0, false)]
    [InlineData(1, 1, true)]
    public void The_stored_switch_counts_once_the_settings_were_stored(int setting, int on, bool isHeard)
    {
        Preferences.Set(GameAudioManager.SettingKey, setting);
        Preferences.Set(GameAudioManager.SwitchKey, on);
        var sounds = Start(AudioName.Main_BGM);
        sounds.PlaySingleAudio(AudioName.Attack);
        Assert.Equal((isHeard, isHeard), (Source("Attack").IsPlaying, !sounds.loopBgm!.mute));

        sounds.SetSoundSwitch(true);
        Assert.Equal((true, false, false), (sounds.loopBgm!.IsPlaying, sounds.loopBgm.mute, Source("Attack").mute));
    }

    [Fact]
    public void Coins_in_a_row_climb_and_begin_again_after_a_pause()
    {
        var sounds = Start();
        var heard = new List<float>();
        foreach (var wait in new[] { 0.2f, 0.2f, 1, 0.2f })
        {
            sounds.PlayMultipleAudio(AudioName.CollectCoin, null);
            heard.Add(Source("CollectCoin").pitch);
            scene.Seconds(wait);
        }

        Assert.True(heard[0] < heard[1] && heard[1] < heard[2]);
        Assert.Equal(heard[0], heard[3]);
    }

    [Fact]
    public void Music_goes_on_in_the_next_scene_after_a_short_look_at_the_loading_page()
    {
        var sounds = Start(AudioName.Main_BGM);
        scene.Seconds(5);
        sounds.Owner.Destroy();
        scene.Seconds(1);
        sounds = Start(AudioName.Main_BGM);
        Assert.Equal(5, sounds.loopBgm!.Time, 0.1f);
        sounds.Owner.Destroy();
        scene.Seconds(3);
        Assert.Equal(0, Start(AudioName.Main_BGM).loopBgm!.Time, 0.1f);
    }

    [Fact]
    public void Music_of_the_road_and_of_a_fight_make_room_for_a_blast()
    {
        var sounds = Start(AudioName.Level_BGM);
        sounds.PlayMultipleAudio(AudioName.Explosion, null);
        scene.Frames(1);
        Assert.True(Source("Level_BGM").share < 1);
        Assert.Equal(Source("Level_BGM").share, Source("BOSS_BGM").share);
    }

    [Fact]
    public void The_layer_of_the_place_follows_the_level_music()
    {
        Start(AudioName.Level_BGM, "Forest");
        scene.Seconds(4);
        Assert.Equal([PlaceMusic.Woods], Layers());
        PlaceMusic.Instance!.style = "Canyon";
        scene.Seconds(1);
        Assert.Equal([PlaceMusic.Woods, PlaceMusic.Valley], Layers());
        scene.Seconds(3);
        Assert.Equal([PlaceMusic.Valley], Layers());

        string[] Layers() => [.. Source("Level_BGM").Owner.Components.OfType<AudioSource>().Skip(1).Where(s => s.IsPlaying).Select(s => s.clip!.Name)];
    }

    [Fact]
    public void An_unknown_sound_is_one_error_and_stops_nothing()
    {
        var sounds = Start();
        scene.Expect("There is no sound Moo");
        for (var i = 0; i < 3; i++) sounds.PlaySingleAudio("Moo");
        scene.Frames(1);
    }

    [Fact]
    public void Playing_takes_no_memory()
    {
        var sounds = Start();
        for (var i = 0; i < 12; i++) sounds.PlayMultipleAudio(AudioName.CollectCoin, this);
        scene.Seconds(1);
        Assert.Equal(0, Allocations.During(() =>
        {
            for (var i = 0; i < 60; i++)
            {
                sounds.PlayMultipleAudio(AudioName.CollectCoin, this);
                sounds.PlaySingleAudio(AudioName.Attack);
                sounds.StopMultipleAudio(AudioName.CollectCoin, this);
                scene.Frames(1);
            }
        }));
    }

    private GameAudioManager Start(AudioName? music = null, string style = "")
    {
        var sounds = scene.Add(GameSounds.Build(music, style)).Get<GameAudioManager>()!;
        Assert.Empty(sounds.Problems());
        scene.Frames(1);
        return sounds;
    }

    private static AudioSource Source(string name) => GameAudioManager.GetInstance()!.Owner.Find(name)!.Get<AudioSource>()!;

    private static int Playing(string name)
    {
        var found = new List<AudioSource>();
        Source(name).Owner.GetAllBelow(found);
        return found.Count(source => source.IsPlaying);
    }
}
