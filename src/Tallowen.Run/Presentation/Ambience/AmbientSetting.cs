namespace Tallowen.Run.Presentation.Ambience;

/// <summary>Lays a sky, fog and light of its own over those of the place, and takes them away again.</summary>
public sealed class AmbientSetting : Component
{
    /// <summary>The two also tint the light from above and below; white leaves it as it is.</summary>
    public Color gradientColorTop = Color.White;
    public Color gradientColorBottom = Color.White;

    /// <summary>Brings the top colour lower down, in shares of the sky's height.</summary>
    public float gradientOffset;
    public Color fogSilhouetteColor = Color.White;

    /// <summary>Metres; seen from afar, where the sky has taken in everything.</summary>
    public float fogStartDistance = 220;

    /// <summary>Metres from which things are only outlines in the fog.</summary>
    public float fogSilhouetteDistance = 150;

    /// <summary>Metres before the eye that stay clear.</summary>
    public float fogEndDistance = 30;

    private Air? covered;

    public void ApplySetting()
    {
        covered ??= Air.Now;
        var light = covered.Light;
        Air.Now = covered with
        {
            Sky = null,
            SkyTop = gradientColorTop,
            SkyLow = gradientColorBottom,
            SkyShift = gradientOffset,
            Haze = Maths.Clamp01(1 - (fogSilhouetteDistance / MathF.Max(fogStartDistance, 1))),
            Fog = fogSilhouetteColor,
            FogNear = fogEndDistance,
            FogFar = fogSilhouetteDistance,
            Light = light with { Sky = light.Sky * Rgb(gradientColorTop), Ground = light.Ground * Rgb(gradientColorBottom) },
        };
        Share(1, gradientColorTop, gradientColorBottom, fogSilhouetteColor);
        Share(gradientOffset, fogStartDistance, fogSilhouetteDistance, fogEndDistance);
    }

    /// <summary>The place shows as it is by now.</summary>
    public void ResetSetting()
    {
        if (covered is not null) Air.Now = covered;
        covered = null;
        Share(0, Color.White, Color.White, Color.White);
        Share(0, 0, 0, 0);
    }

    private static void Share(float scale, Color top, Color bottom, Color silhouette)
    {
        Shading.Set("_G_AmbientColorScale", scale);
        Shading.Set("_G_SkyGradientTopColor", new Vector4(Rgb(top), top.A));
        Shading.Set("_G_SkyGradientBottomColor", new Vector4(Rgb(bottom), bottom.A));
        Shading.Set("_G_FogSilhouetteColor", new Vector4(Rgb(silhouette), silhouette.A));
    }

    private static void Share(float offset, float start, float silhouette, float end)
    {
        Shading.Set("_G_SkyGradientOffset", offset);
        Shading.Set("_G_FogStartDistance", start);
        Shading.Set("_G_FogSilhouetteDistance", silhouette);
        Shading.Set("_G_FogEndDistance", end);
    }

    private static Vector3 Rgb(Color color) => new(color.R, color.G, color.B);
}
