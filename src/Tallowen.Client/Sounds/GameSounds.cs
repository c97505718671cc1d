using Tallowen.Engine.Sound;

namespace Tallowen.Client.Sounds;

/// <summary>Builds the sound service that a scene puts among its objects.</summary>
public static class GameSounds
{
    /// <summary>All sounds, and one of them as the music that plays from the start; a level also names the style of its first place.</summary>
    public static SceneObject Build(AudioName? music = null, string style = "")
    {
        var bank = SoundBank.Instance;
        AudioSource? loop = null;
        var children = new List<SceneObject>();
        foreach (var name in Enum.GetValues<AudioName>())
        {
            var source = bank[name].MakeSource();
            if (name == music) loop = source;

            // These two always come by a fade, which rises from the volume it finds.
            else if (name is AudioName.Level_BGM or AudioName.BOSS_BGM) source.volume = 0;
            var child = new SceneObject(name.ToString()) { Components = [source] };
            if (name == AudioName.CollectCoin) child.Add(new PitchSteps());
            if (name == AudioName.Level_BGM && name == music) child.Add(new PlaceMusic { style = style });
            children.Add(child);
        }

        return new SceneObject("GameAudioManager") { Components = [new GameAudioManager { loopBgm = loop }], Children = children };
    }
}
