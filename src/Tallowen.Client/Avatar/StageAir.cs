using Tallowen.Engine.Art;

namespace Tallowen.Client.Avatar;

/// <summary>The light in which figures of the menus stand.</summary>
public static class StageAir
{
    /// <summary>Clear air in the light of the stage, with a picture behind it.</summary>
    public static Air Before(Painting backdrop) => new()
    {
        Sky = new Texture(backdrop), IsBackdrop = true,
        Light = Light.Show with { ToSun = Light.Show.ToSun * new Vector3(-1, 1, -1) }, FogNear = 900, FogFar = 1000,
    };
}
