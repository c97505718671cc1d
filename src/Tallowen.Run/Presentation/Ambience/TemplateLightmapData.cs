namespace Tallowen.Run.Presentation.Ambience;

/// <summary>Brings the baked light of a piece of track into the scene, or holds it back while the place is about to change.</summary>
public sealed class TemplateLightmapData : Component
{
    /// <summary>The index of a renderer that takes no baked light.</summary>
    public const int NoLightmap = 0xfffe;

    public List<RendererInfo> rendererInfos = [];

    /// <summary>Baked for this piece; the infos count in this list.</summary>
    public List<Texture> localLightmaps = [];

    /// <summary>Called by the piece each time it is laid.</summary>
    public void InitTemplateLightmapData()
    {
        if (AmbientManager.Instance is { LightMapDataLocked: true } manager) manager.PendingTemplateLightMapData(this);
        else ApplyRendererInfo();
    }

    public void ApplyRendererInfo()
    {
        foreach (var info in rendererInfos)
        {
            if (info.lightmapIndex == NoLightmap) continue;
            info.SceneIndex = SceneLightmaps.Instance.IndexOf(localLightmaps[info.lightmapIndex]);
            (info.renderer.lightmap, info.renderer.lightmapPart) = (SceneLightmaps.Instance.Textures[info.SceneIndex], info.lightmapOffsetScale);
        }
    }

    /// <summary>Where the light of one renderer lies.</summary>
    public sealed class RendererInfo
    {
        public required ModelRenderer renderer;

        /// <summary>In the piece's own list.</summary>
        public int lightmapIndex;

        /// <summary>The renderer's part of the picture.</summary>
        public Vector4 lightmapOffsetScale = new(1, 1, 0, 0);

        /// <summary>In the list of the scene, once it was brought there.</summary>
        public int SceneIndex { get; internal set; } = NoLightmap;
    }
}
