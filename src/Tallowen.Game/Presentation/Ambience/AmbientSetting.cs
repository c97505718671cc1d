/*
 * Copies one set of sky and fog values into named shader parameters, which are shared rather than
 * kept per object, so the component that wrote last decides the look. The public fields are only
 * read by ApplySetting: a change to them shows after the next call. Both public methods go through
 * the two Set overloads, which the compiler tells apart by their Color or float arguments.
 */
using Tallowen.Engine;
using Tallowen.Engine.Drawing;

namespace Tallowen.Game.Presentation.Ambience;

/// <summary>Hands the colours of sky and fog to shaders that ask for them by name.</summary>
public sealed class AmbientSetting : Component
{
    public Color gradientColorTop = Color.White;
    public Color gradientColorBottom = Color.White;
    public float gradientOffset;
    public Color fogSilhouetteColor = Color.White;
    public float fogStartDistance = 220;
    public float fogSilhouetteDistance = 150;
    public float fogEndDistance = 30;

    public void ApplySetting()
    {
        Set(1, gradientColorTop, gradientColorBottom, fogSilhouetteColor);
        Set(gradientOffset, fogStartDistance, fogSilhouetteDistance, fogEndDistance);
    }

    /// <summary>
    /// Writes neutral values, not the ones that stood before ApplySetting: scale 0, white colours
    /// and zero distances.
    /// </summary>
    public void ResetSetting()
    {
        Set(0, Color.White, Color.White, Color.White);
        Set(0, 0, 0, 0);
    }

    private static void Set(float scale, Color top, Color bottom, Color silhouette)
    {
        Shading.Set("_G_AmbientColorScale", scale);
        Shading.Set("_G_SkyGradientTopColor", Value(top));
        Shading.Set("_G_SkyGradientBottomColor", Value(bottom));
        Shading.Set("_G_FogSilhouetteColor", Value(silhouette));

        static Vector4 Value(Color color) => new(color.R, color.G, color.B, color.A);
    }

    private static void Set(float offset, float start, float silhouette, float end)
    {
        Shading.Set("_G_SkyGradientOffset", offset);
        Shading.Set("_G_FogStartDistance", start);
        Shading.Set("_G_FogSilhouetteDistance", silhouette);
        Shading.Set("_G_FogEndDistance", end);
    }
}
