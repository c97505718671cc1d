using Tallowen.Engine.Art;

namespace Tallowen.Engine.Drawing;

/// <summary>Light and air of one place: sky, sun, light from sky and ground, rim, fog and the colour of shadows.</summary>
public sealed record Air
{
    /// <summary>Painted 16:9 with the horizon a little above the middle; null is a blend from <see cref="SkyTop"/> to the fog.</summary>
    public Texture? Sky { get; set; }

    /// <summary>The sky of the next hour, painted too, and how far it has come up over this one, from 0 to 1.</summary>
    public (Texture? Picture, float Share) NextSky { get; set; }

    /// <summary>The sky stays where it is when the camera turns: the backdrop of a stage.</summary>
    public bool IsBackdrop { get; init; }

    public Color SkyTop { get; set; } = Color.Hex("#2F9DF4");

    /// <summary>The lower sky; null is the colour of the fog.</summary>
    public Color? SkyLow { get; set; }

    /// <summary>Brings the top colour lower down, in shares of the sky's height.</summary>
    public float SkyShift { get; set; }

    /// <summary>How far the fog rises over the horizon, in shares of the sky's height.</summary>
    public float Haze { get; set; }

    public Color Fog { get; set; } = Color.Hex("#D9EEFF");

    /// <summary>Metres before the eye where the fog begins.</summary>
    public float FogNear { get; set; } = 30;

    /// <summary>Metres before the eye where nothing else is left.</summary>
    public float FogFar { get; set; } = 105;

    public Light Light { get; set; } = Light.Of("#7A664A", "#B9BAE0", "#AE8C98", "#A9C4E6", new(-0.44f, 0.85f, -0.30f));

    /// <summary>Multiplies the ground where a shadow lies.</summary>
    public Color Shadow { get; set; } = Color.Hex("#968CC4");

    /// <summary>
    /// Multiplies the light on all that lies beside the lanes. Those, and whoever plays on them, keep the light of the stage: at
    /// night too everything that matters stands out.
    /// </summary>
    public Vector3 Surroundings { get; set; } = Vector3.One;

    /// <summary>The colour that a season finds in scenery and ground: the one that has more of it than of the rest is changed most.</summary>
    public Vector3 Dyed { get; set; }

    /// <summary>What the season adds there; zero changes nothing.</summary>
    public Vector3 Dye { get; set; }

    /// <summary>Share of the dye that the lanes take: none where they are of the colour that changes.</summary>
    public float DyeOnRoad { get; set; }

    /// <summary>The air of the place that is played now.</summary>
    public static Air Now
    {
        get => RunningGame.Get<Current>().Air;
        set => RunningGame.Get<Current>().Air = value;
    }

    /// <summary>The colour of a sky that isn't painted, from 0 at the horizon to 1 at the top.</summary>
    public Color SkyAt(float height)
    {
        var sky = Color.Lerp(SkyLow ?? Fog, SkyTop, Maths.Clamp01(height + SkyShift));
        return height < Haze ? Color.Lerp(Fog, sky, height / Haze) : sky;
    }

    /// <summary>From one place's air to another's.</summary>
    public static Air Blend(Air a, Air b, float share)
    {
        var mixed = new Air();
        mixed.Mix(a, b, share);
        return mixed;
    }

    /// <summary>Becomes a blend of two others without taking memory: fades do this every frame.</summary>
    public void Mix(Air a, Air b, float share)
    {
        share = Maths.Clamp01(share);
        (Sky, NextSky) = share < 0.5f ? (a.Sky, a.NextSky) : (b.Sky, b.NextSky);
        SkyTop = Color.Lerp(a.SkyTop, b.SkyTop, share);
        SkyLow = Color.Lerp(a.SkyLow ?? a.Fog, b.SkyLow ?? b.Fog, share);
        SkyShift = Maths.Lerp(a.SkyShift, b.SkyShift, share);
        Haze = Maths.Lerp(a.Haze, b.Haze, share);
        Fog = Color.Lerp(a.Fog, b.Fog, share);
        FogNear = Maths.Lerp(a.FogNear, b.FogNear, share);
        FogFar = Maths.Lerp(a.FogFar, b.FogFar, share);
        Shadow = Color.Lerp(a.Shadow, b.Shadow, share);
        Surroundings = Vector3.Lerp(a.Surroundings, b.Surroundings, share);
        Dyed = share < 0.5f ? a.Dyed : b.Dyed;
        Dye = Vector3.Lerp(a.Dye, b.Dye, share);
        DyeOnRoad = Maths.Lerp(a.DyeOnRoad, b.DyeOnRoad, share);
        Light = new(
            Vector3.Lerp(a.Light.Sun, b.Light.Sun, share), Vector3.Lerp(a.Light.Sky, b.Light.Sky, share), Vector3.Lerp(a.Light.Ground, b.Light.Ground, share),
            Vector3.Lerp(a.Light.Rim, b.Light.Rim, share), Maths.Slerp(a.Light.ToSun, b.Light.ToSun, share));
    }

    /// <summary>A colour of the scenery in this season.</summary>
    /// <param name="colour">In which it was made.</param>
    /// <param name="share">Of the dye that it takes.</param>
    public Vector3 InSeason(Vector3 colour, float share = 1) => colour + (Dye * (MathF.Max(Vector3.Dot(colour, Dyed), 0) * share));

    /// <summary>A colour of the ground in this season and light.</summary>
    /// <param name="paint">In which it was painted.</param>
    /// <param name="x">Metres from the middle of the road.</param>
    public Vector3 OnGround(Vector3 paint, float x)
    {
        var aside = Maths.Clamp01((MathF.Abs(x) * 2) - 7.8f);
        return InSeason(paint, Maths.Lerp(DyeOnRoad, 1, aside)) * Vector3.Lerp(Vector3.One, Surroundings, aside);
    }

    /// <summary>Where a point of the world is drawn: the far road sinks and swings aside.</summary>
    public static Vector3 Bend(Vector3 point)
    {
        Vector4 pivot = Shading.Get(Shading.PivotPosition), size = Shading.Get(Shading.BendSize), bias = Shading.Get(Shading.BendBias);
        float x = MathF.Max(point.Z - pivot.Z - bias.X, 0), y = MathF.Max(point.Z - pivot.Z - bias.Y, 0);
        return point + new Vector3(x * x * size.X, y * y * size.Y, 0);
    }

    /// <summary>The point of the world that is drawn there.</summary>
    public static Vector3 Straighten(Vector3 seen) => seen - (Bend(seen) - seen);

    private sealed class Current
    {
        public Air Air { get; set; } = new();
    }
}
