using Tallowen.Engine.Art;

namespace Tallowen.Art.Pictures;

/// <summary>Large cut-outs for boxes and hints, where an enlarged icon would look blurred.</summary>
public static class Stickers
{
    /// <summary>Taps on what a newcomer should use.</summary>
    public static readonly Painting Finger = Thing("Sticker_Finger", 320, static () => PointingHand.Hand.Make(1), new(6, 10, -26));

    private static Painting Thing(string name, int size, Func<ModelData> model, Vector3 turn) =>
        new(name, size, size, () => new Portrait { Model = model(), Turn = turn, Edge = 8 }.Sticker(size));
}
