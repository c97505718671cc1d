namespace Tallowen.Engine.Art;

/// <summary>The light of one place: what the sun adds, what comes from the sky and back from the ground, and the pale rim.</summary>
public readonly record struct Light(Vector3 Sun, Vector3 Sky, Vector3 Ground, Vector3 Rim, Vector3 ToSun)
{
    /// <summary>For pictures of things and the menu stage: bright from the onlooker's upper left, violet from below.</summary>
    public static Light Show { get; } = Of("#978672", "#D8CAE2", "#D2A0AC", "#FFE3F6", new(0.45f, 0.7f, 0.62f));

    public static Light Of(string sun, string sky, string ground, string rim, Vector3 toSun) =>
        new(Shape.Rgb(sun), Shape.Rgb(sky), Shape.Rgb(ground), Shape.Rgb(rim), Vector3.Normalize(toSun));
}
