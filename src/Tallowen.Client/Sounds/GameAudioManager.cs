using Tallowen.Engine.Sound;

namespace Tallowen.Client.Sounds;

/// <summary>The sound service of a scene: each direct child carries the source of the sound it is named after.</summary>
public sealed partial class GameAudioManager : Component
{
    public const float MusicVolume = 0.6f;
    public const string SettingKey = "SettingConfig";
    public const string SwitchKey = "SoundSwitch";
    public const string MusicKey = "MusicVolume";
    public const string EffectsKey = "EffectsVolume";

    /// <summary>A source without a sound, copied when all of a name are busy.</summary>
    public static readonly Template BaseAudio = new("Sound/Source", () => new SceneObject { Components = [new AudioSource { playOnStart = false }] });

    private const float LongestEffect = 10;

    // For so long the music makes room for a blow: 3 dB.
    private const float BlowSeconds = 0.2f;
    private const float ShareInBlow = 0.7f;

    private static readonly string[] Names = Enum.GetNames<AudioName>();

    /// <summary>The most sources one sound may have.</summary>
    public int maxAudioCount = 10;
    public Template baseAudioTemplate = BaseAudio;

    /// <summary>What every fade-in rises to.</summary>
    public float maxSfxVolume = MusicVolume;

    /// <summary>The music of the scene; others may mute it.</summary>
    public AudioSource? loopBgm;
    public bool isMute;

    private readonly Dictionary<string, List<MultipleAudioUnit>> mutipleAudioDictionary = [];
    private readonly MissingNames missing = new(new Log(typeof(GameAudioManager)), "sound");

    private float blow;
    private float room = 1;
    private float musicLevel = 1;

    /// <summary>The player's own volume for all but music, for those who play without this service.</summary>
    public float EffectsLevel { get; private set; } = 1;

    /// <summary>The service of the scene, or null.</summary>
    public static GameAudioManager? GetInstance() => Scene.Find<GameAudioManager>();

    /// <summary>Plays the sound unless it is playing.</summary>
    public void PlaySingleAudio(AudioName audio) => PlaySingleAudio(NameOf(audio));

    public void PlaySingleAudio(string audio)
    {
        if (!isMute && First(audio) is { IsPlaying: false } source) source.Play();
    }

    /// <summary>Plays a click of the pause panel, which is heard though all else is held.</summary>
    public void PlayAudioIgnorePause(AudioName audio) => PlayAudioIgnorePause(NameOf(audio));

    public void PlayAudioIgnorePause(string audio)
    {
        if (isMute || First(audio) is not { } source) return;
        source.playsInPause = true;
        if (!source.IsPlaying) source.Play();
    }

    /// <summary>Plays the sound from its start, even in the middle of it.</summary>
    public void PlayeInterruptSingleAudio(AudioName audio) => InterruptPlaySingleAudio(NameOf(audio));

    public void InterruptPlaySingleAudio(string audio)
    {
        if (isMute || First(audio) is not { } source) return;
        source.Stop();
        source.Play();
    }

    /// <summary>Plays the sound up to an octave lower, so that a row of clicks doesn't tire.</summary>
    public void RandomPitchPlayAudio(AudioName audio) => PlayRandomPitchAudio(NameOf(audio));

    public void PlayRandomPitchAudio(string audio)
    {
        if (isMute || First(audio) is not { IsPlaying: false } source) return;
        source.pitch = Rng.Looks.Between(0.5f, 1);
        source.Play();
    }

    public void StopSingleAudio(AudioName audio) => StopSingleAudio(NameOf(audio));

    public void StopSingleAudio(string audio) => First(audio)?.Stop();

    /// <summary>Plays the sound beside others of its kind; the owner can stop his own, and what goes round ends with him at the latest.</summary>
    public void PlayMultipleAudio(AudioName audio, object? owner) => PlayMultipleAudio(NameOf(audio), owner);

    public void PlayMultipleAudio(string audio, object? owner)
    {
        if (isMute || Find(audio) is not { } units) return;
        MultipleAudioUnit? free = null;
        foreach (var unit in units)
            if (!unit.audio.IsPlaying) free = unit;
        if (free is null)
        {
            if (units.Count >= maxAudioCount) return;
            units.Add(free = Copy(units[0]));
        }

        if (audio is nameof(AudioName.Explosion) or nameof(AudioName.BrakePot)) blow = BlowSeconds;
        (free.owner, free.life) = (owner, new(owner));
        if (units[0].steps is { } steps) free.audio.pitch = steps.Next();
        free.audio.Play();
    }

    public void StopMultipleAudio(AudioName audio, object? owner) => StopMultipleAudio(NameOf(audio), owner);

    public void StopMultipleAudio(string audio, object? owner)
    {
        if (Find(audio) is not { } units) return;
        foreach (var unit in units)
            if (ReferenceEquals(unit.owner, owner)) unit.audio.Stop();
    }

    /// <summary>Lets one track go and another come, also while the game stands still.</summary>
    public void FadeAudio(float duration, AudioName source, AudioName destination)
    {
        if (isMute || First(NameOf(source)) is not { } from || First(NameOf(destination)) is not { } to) return;
        StartRoutine(XFade(duration, from, to));
    }

    /// <summary>All sound on or off; what plays goes on silently.</summary>
    public void SetSoundSwitch(bool on)
    {
        foreach (var units in mutipleAudioDictionary.Values)
            foreach (var unit in units) unit.audio.mute = !on;
        isMute = !on;
        SetEffectSwitch(on);
    }

    /// <summary>The music alone on or off.</summary>
    public void SetEffectSwitch(bool on)
    {
        if (loopBgm is not null) loopBgm.mute = !on;
    }

    /// <summary>How loud the player wants music and everything else, from 0 to 1; the next scenes know it, too.</summary>
    public void SetLevels(float music, float effects)
    {
        Preferences.Set(MusicKey, (int)MathF.Round(music * 100));
        Preferences.Set(EffectsKey, (int)MathF.Round(effects * 100));
        Preferences.Save();
        UseLevels();
    }

    /// <summary>The stored level of music or effects.</summary>
    public static float LevelOf(string key) => Preferences.Has(key) ? Maths.Clamp01(Preferences.GetInt(key) / 100f) : 1;

    public override IEnumerable<string> Problems()
    {
        if (maxSfxVolume <= 0) yield return "music fades to silence: maxSfxVolume is 0";
        foreach (var name in Names)
            if (Owner.Find(name)?.Get<AudioSource>() is null) yield return $"no source for {name}";
    }

    protected override void OnCreate()
    {
        if (loopBgm?.clip is { } music) Audio.Mixer.Prepare(music);
        foreach (var child in Owner.Children)
        {
            if (child.Get<AudioSource>() is not { } source) continue;
            source.playOnStart = false;
            if (mutipleAudioDictionary.ContainsKey(child.Name)) continue;
            mutipleAudioDictionary.Add(child.Name, [new MultipleAudioUnit { audioName = child.Name, audio = source, steps = child.Get<PitchSteps>() }]);
            if (source.clip is { Length: < LongestEffect } clip) Audio.Mixer.Prepare(clip);
        }
    }

    protected override void OnActivate()
    {
        if (loopBgm is { IsPlaying: false }) loopBgm.Play();
        if (loopBgm is { clip: { } music }) loopBgm.Time = LastMusic.Instance.TimeOf(music.Name);
        UpdateSetting();
    }

    protected override void OnDeactivate()
    {
        if (loopBgm is { clip: { } music, IsPlaying: true }) LastMusic.Instance.Note(music.Name, loopBgm.Time);
    }

    protected override void OnStart() => UpdateSetting();

    /// <summary>What goes round must not outlive the shield, magnet or car that it belongs to.</summary>
    protected override void OnUpdate(in FrameTime time)
    {
        room = blow > 0 ? ShareInBlow : Maths.MoveTowards(room, 1, time.RealDelta / BlowSeconds);
        if (loopBgm is not null) loopBgm.share = room * musicLevel;
        if (First(nameof(AudioName.BOSS_BGM)) is { } fight) fight.share = room * musicLevel;
        blow -= time.RealDelta;
        foreach (var units in mutipleAudioDictionary.Values)
            foreach (var unit in units)
                if (unit is { owner: not null, audio: { loop: true, IsPlaying: true }, life.Value: null }) unit.audio.Stop();
    }

    private static string NameOf(AudioName audio) => (uint)audio < (uint)Names.Length ? Names[(int)audio] : "";

    /// <summary>Applies the switch that the settings screen has stored; without one nothing changes.</summary>
    private void UpdateSetting()
    {
        UseLevels();
        if (Preferences.GetInt(SettingKey) == 0) return;
        isMute = Preferences.GetInt(SwitchKey) == 0;
        if (isMute) SetEffectSwitch(false);
    }

    private void UseLevels()
    {
        (musicLevel, EffectsLevel) = (LevelOf(MusicKey), LevelOf(EffectsKey));
        foreach (var units in mutipleAudioDictionary.Values)
        {
            foreach (var unit in units) unit.audio.share = unit.audioName.EndsWith("BGM", StringComparison.Ordinal) ? musicLevel : EffectsLevel;
        }
    }

    private AudioSource? First(string audio) => Find(audio)?[0].audio;

    private List<MultipleAudioUnit>? Find(string audio)
    {
        if (mutipleAudioDictionary.TryGetValue(audio, out var units)) return units;

        // A scene may do without some sounds, but a name that no sound has is a slip.
        if (Array.IndexOf(Names, audio) < 0) missing.Tell(audio);
        return null;
    }

    private MultipleAudioUnit Copy(MultipleAudioUnit first)
    {
        var made = baseAudioTemplate.Make(parent: first.audio.Owner);
        made.Name = first.audioName;
        var source = made.Get<AudioSource>()!;
        source.share = EffectsLevel;
        (source.clip, source.volume, source.loop) = (first.audio.clip, first.audio.volume, first.audio.loop);
        return new MultipleAudioUnit { audioName = first.audioName, audio = source };
    }

    /// <summary>One source of a sound, and who asked for it last.</summary>
    public sealed class MultipleAudioUnit
    {
        public required string audioName;
        public required AudioSource audio;
        public object? owner;
        public Ref<object> life;
        public PitchSteps? steps;
    }
}
