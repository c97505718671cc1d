using Tallowen.Engine.Art;

namespace Tallowen.Art.Scenery;

/// <summary>How far what matters in a run stands out from the road below it, seen from behind and in the light of the stage.</summary>
public sealed class Contrast
{
    /// <summary>The outfits of the five heroes, a coin, and the red that warns.</summary>
    public static readonly string[] Things = ["Body_PAV", "Body_REN", "Body_OB", "Body_MIL", "Body_TUD", "CoinGold", "Danger"];

    private static readonly Vector3 Danger = Shape.Rgb("#FF2E4C");

    private readonly Landscape place;
    private readonly Vector3[] colours;

    public Contrast(Landscape place)
    {
        this.place = place;
        colours = [.. Things.Select(name => ToLab(Model.Named(name) is { } model ? MostOf(model, place.Air.Light) : Danger))];
    }

    /// <summary>One distance a thing; 2 is just seen, 100 is black on white.</summary>
    public float[] On(Air air)
    {
        var road = ToLab(air.OnGround(place.RoadColour, 0));
        return [.. colours.Select(colour => Vector3.Distance(colour, road))];
    }

    /// <summary>The colour that most of a model has.</summary>
    private static Vector3 MostOf(Model model, Light light)
    {
        using var picture = new Portrait { Model = model.Make(), Turn = new(0, 180, 0), Light = light }.Draw(128, 128);
        var alike = picture.Pixels.Where(static pixel => pixel.Alpha > 0).GroupBy(static pixel => (pixel.Red / 64, pixel.Green / 64, pixel.Blue / 64));
        var most = alike.MaxBy(static pixels => pixels.Count())!;
        return most.Aggregate(Vector3.Zero, static (sum, pixel) => sum + new Vector3(pixel.Red, pixel.Green, pixel.Blue)) / most.Count() / 255;
    }

    /// <summary>CIELAB: equal steps look alike.</summary>
    private static Vector3 ToLab(Vector3 rgb)
    {
        var (r, g, b) = (Linear(rgb.X), Linear(rgb.Y), Linear(rgb.Z));
        var x = Root(((0.4124f * r) + (0.3576f * g) + (0.1805f * b)) / 0.9505f);
        var y = Root((0.2126f * r) + (0.7152f * g) + (0.0722f * b));
        var z = Root(((0.0193f * r) + (0.1192f * g) + (0.9505f * b)) / 1.089f);
        return new((116 * y) - 16, 500 * (x - y), 200 * (y - z));

        static float Linear(float value) => value <= 0.04045f ? value / 12.92f : MathF.Pow((value + 0.055f) / 1.055f, 2.4f);
        static float Root(float value) => value > 0.008856f ? MathF.Cbrt(value) : (7.787f * value) + (16 / 116f);
    }
}
