using Tallowen.Engine.Art;

namespace Tallowen.Art.Scenery;

/// <summary>What an episode is about, large enough to be seen from afar: it stands on a gate with the episode's title, and again beside the road.</summary>
/// <param name="Name">How the faces of the road call it.</param>
/// <param name="Title">Of the episode.</param>
/// <param name="Make">Standing on y = 0, at most 8 m wide and 4.5 m high, its front towards +z.</param>
public sealed record Sight(string Name, string Title, Func<Sculpt> Make)
{
    internal void PaintTitle(Brush b, string back, string letters)
    {
        var size = MathF.Min(54, 306f / Title.Length);
        b.Box(0, 0, 340, 90, 0, back).Text(Title, 162, 31 + (size * 0.36f), size, letters);
    }
}
