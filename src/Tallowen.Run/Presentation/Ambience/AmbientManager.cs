using Tallowen.Core;
using Tallowen.Engine;
using Tallowen.Engine.Drawing;

namespace Tallowen.Run.Presentation.Ambience;

/// <summary>Leads a run from one place into the next: air and music fade, sky and weather change where the track says so.</summary>
public sealed class AmbientManager : Component
{
    public required string defaultStyle;

    /// <summary>Seconds of game time.</summary>
    public float fogFadeDuration = 2;

    /// <summary>Several with the same style take turns, one a lap.</summary>
    public List<AmbientSettingItem> ambientSetting = [];

    /// <summary>While set, new pieces of track keep their baked light back until the place has changed.</summary>
    public bool LightMapDataLocked;

    private ILookup<string, AmbientSettingItem> settings = Enumerable.Empty<AmbientSettingItem>().ToLookup(static item => item.style);
    private readonly List<TemplateLightmapData> pendingLightMapData = [];
    private readonly Air mixed = new();
    private AmbientSettingItem? sourceSetting;
    private AmbientSettingItem? currentSetting;
    private float fadeTimer;
    private bool enableFadeFog;

    public static AmbientManager? Instance => Scene.Find<AmbientManager>();

    /// <summary>The style of the place that the runner is in.</summary>
    public string CurrentStyle => currentSetting?.style ?? defaultStyle;

    /// <summary>Goes over to another place; a style that isn't there changes nothing.</summary>
    public void ChangeAmbientSetting(string targetSettingKey)
    {
        if (currentSetting is null || Find(targetSettingKey) is not { } next) return;
        if (CameraEffectManager.GetInstance() is { } effects)
        {
            effects.StartScreenEffect(currentSetting.sceneEffectName, false);
            effects.StartScreenEffect(next.sceneEffectName, true);
        }

        (sourceSetting, currentSetting) = (currentSetting, next);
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
        settings = ambientSetting.ToLookup(static item => item.style);
        sourceSetting = currentSetting = Find(defaultStyle)!;
        Show(1);
        Air.Now = mixed;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!enableFadeFog) return;
        fadeTimer += time.Delta;
        Show(fogFadeDuration > 0 ? fadeTimer / fogFadeDuration : 1);
        if (fadeTimer > fogFadeDuration) enableFadeFog = false;
    }

    private AmbientSettingItem? Find(string style)
    {
        var laps = settings[style];
        var count = laps.Count();
        return count == 0 ? null : laps.ElementAt((ChunkManager.Instance?.Lap ?? 0) % count);
    }

    /// <summary>The new sky stands at once; light and fog follow.</summary>
    private void Show(float share)
    {
        mixed.Mix(sourceSetting!.air, currentSetting!.air, share);
        mixed.Sky = currentSetting.air.Sky;
    }
}
