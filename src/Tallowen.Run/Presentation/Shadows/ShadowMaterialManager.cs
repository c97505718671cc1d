namespace Tallowen.Run.Presentation.Shadows;

/// <summary>Knows how shadows look in each place.</summary>
public sealed class ShadowMaterialManager : Component
{
    public List<ShadowConfig> shadowConfigs = [];

    private ShadowConfig? cached;

    public static ShadowMaterialManager? Instance => Scene.Find<ShadowMaterialManager>();

    /// <summary>Null for what the place doesn't have.</summary>
    public void GetMaterial(string style, out Material? circleMaterial, out Material? rectangleMaterial)
    {
        (circleMaterial, rectangleMaterial) = (null, null);

        // A row of things on one piece of track asks for the same place again and again.
        if (cached?.style != style)
        {
            if (Find(style) is not { } found) return;
            cached = found;
        }

        (circleMaterial, rectangleMaterial) = (cached.circleMaterial, cached.rectangleMaterial);
    }

    private ShadowConfig? Find(string style)
    {
        foreach (var config in shadowConfigs)
            if (config.style == style) return config;
        return null;
    }

    /// <summary>The shadows of one place.</summary>
    public sealed class ShadowConfig
    {
        public required string style;
        public Material? circleMaterial;
        public Material? rectangleMaterial;
    }
}
