namespace Tallowen.Run.Presentation.Ambience;

/// <summary>Leads a run from one place into the next: air and music fade, sky and weather change where the track says so.</summary>
public sealed class AmbientManager : Component
{
    public required string defaultStyle;

    /// <summary>Seconds of game time.</summary>
    public float fogFadeDuration = 2;

    /// <summary>Metres from where the run begins to its goal, on which the light may move on; 0 without a goal.</summary>
    public float wayLength;

    /// <summary>Several with the same style take turns: the place looks different when the run comes back to it.</summary>
    public List<AmbientSettingItem> ambientSetting = [];

    /// <summary>While set, new pieces of track keep their baked light back until the place has changed.</summary>
    public bool LightMapDataLocked;

    private readonly Dictionary<string, AmbientSettingItem[]> settings = [];
    private readonly List<TemplateLightmapData> pendingLightMapData = [];
    private readonly Air left = new();
    private readonly Air moving = new();
    private readonly Air mixed = new();
    private AmbientSettingItem? currentSetting;
    private string weather = "";
    private float fadeTimer;
    private bool enableFadeFog;

    public static AmbientManager? Instance => Scene.Find<AmbientManager>();

    /// <summary>The style of the place that the runner is in.</summary>
    public string CurrentStyle => currentSetting?.style ?? defaultStyle;

    /// <summary>Goes over to another place; a style that isn't there changes nothing.</summary>
    public void ChangeAmbientSetting(string targetSettingKey)
    {
        if (currentSetting is null || Find(targetSettingKey) is not { } next) return;
        ChangeWeather(next.sceneEffectName);
        left.Mix(mixed, mixed, 1);
        currentSetting = next;
        (fadeTimer, enableFadeFog) = (0, true);
        Show(0);
        if (PlaceMusic.Instance is { } music) music.style = next.style;
        ApplyPendingLightMapData();
        LightMapDataLocked = false;
    }

    public void PendingTemplateLightMapData(TemplateLightmapData data) => pendingLightMapData.Add(data);

    /// <summary>Forgets the light of the last place and takes that of all pieces that waited.</summary>
    public void ApplyPendingLightMapData()
    {
        SceneLightmaps.Instance.Textures.Clear();
        foreach (var data in pendingLightMapData) data.ApplyRendererInfo();
        pendingLightMapData.Clear();
    }

    public override IEnumerable<string> Problems()
    {
        if (ambientSetting.All(item => item.style != defaultStyle)) yield return $"no style {defaultStyle} to begin with";
    }

    protected override void OnStart()
    {
        foreach (var looks in ambientSetting.GroupBy(static item => item.style)) settings[looks.Key] = [.. looks];
        currentSetting = Find(defaultStyle)!;
        weather = currentSetting.sceneEffectName;
        fadeTimer = fogFadeDuration;
        Show(1);
        Air.Now = mixed;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (currentSetting is { laterEffectName: { Length: > 0 } later } && weather != later && WayShare() > 0.5f) ChangeWeather(later);
        if (!enableFadeFog && currentSetting?.laterAir is null) return;
        fadeTimer += time.Delta;
        Show(fogFadeDuration > 0 ? fadeTimer / fogFadeDuration : 1);
        if (fadeTimer > fogFadeDuration) enableFadeFog = false;
    }

    private AmbientSettingItem? Find(string style) =>
        !settings.TryGetValue(style, out var looks) ? null : ChunkManager.Instance is { } track ? track.OnVisit(style, looks) : looks[0];

    private void ChangeWeather(string next)
    {
        if (CameraEffectManager.GetInstance() is { } effects)
        {
            effects.StartScreenEffect(weather, false);
            effects.StartScreenEffect(next, true);
        }

        weather = next;
    }

    /// <summary>How much of the way to the goal the runner has behind him.</summary>
    private float WayShare() =>
        wayLength > 0 && PlayerController.Instance is { } runner ? Maths.Clamp01((runner.Owner.WorldPosition.Z - Scenes.RunScene.StartAt) / wayLength) : 0;

    /// <summary>The new sky stands at once; light and fog follow.</summary>
    private void Show(float share)
    {
        var air = currentSetting!.air;
        if (currentSetting.laterAir is { } later)
        {
            var way = WayShare();
            moving.Mix(air, later, way);
            (moving.Sky, moving.NextSky) = (air.Sky, (later.Sky, way));
            air = moving;
        }

        mixed.Mix(left, air, share);
        (mixed.Sky, mixed.NextSky) = (air.Sky, air.NextSky);
    }
}
