using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Art.Things;

/// <summary>
/// Treasure chests, coloured by where they come from: Wood found in a run, Free from the house, Gold and Diamond for sale.
/// "Chest_Gold" is a closed one; "Chest_Gold_Body" and "Chest_Gold_Lid" open, with the lid's hinge at its origin and at <see cref="Hinge"/> of the body.
/// </summary>
public static class Chests
{
    /// <summary>Where the lid belongs on the body; it opens by turning around x, to about -112 degrees.</summary>
    public static readonly Vector3 Hinge = new(0, 0.06f, -0.27f);

    public static readonly Model[] All = [.. Kinds.SelectMany(static kind => new Model[]
    {
        new($"Chest_{kind.Name}", () => Body(kind).AddAt(Lid(kind, isHollow: false), default).Bake()),
        new($"Chest_{kind.Name}_Body", () => Body(kind).Add(Box(0.76f, 0.03f, 0.48f, 0.01f).Move(0, 0.055f, 0).Colour("#FFF6C0").Glow()).Bake()),
        new($"Chest_{kind.Name}_Lid", () => Lid(kind, isHollow: true).Bend(static shape => shape.Move(-Hinge.X, -Hinge.Y, -Hinge.Z)).Bake()),
    })];

    /// <summary>"Icon_chest_Wood" and so on, and "Icon_chest_Open" for an emptied one.</summary>
    public static readonly Painting[] Icons =
    [
        .. Kinds.Select(static kind => Photo($"Icon_chest_{kind.Name}", () => Model.Named($"Chest_{kind.Name}")!.Make(1))),
        Photo("Icon_chest_Open", static () => WithDetail(1, static () => Open(Kinds[^1]).Bake())),
    ];

    /// <summary>The light that something valuable gives before one sees what it is.</summary>
    public static readonly Model Spark = new("Chest_Spark", static () => Pickups.Thing()
        .Add(Puff(0.1f, 0.4f, Ring(10, static i => i % 2 == 0 ? 0.26f : 0.11f)).Colour("#FFF6C0").Glow()).Bake());

    private static Kind[] Kinds =>
    [
        new("Wood", "#8E2E22", "#D9563C", "#C8452E", "#FF8A5C"), new("Free", "#1F7A5A", "#5FD08A", "#2F9A6A", "#A8F0B0"),
        new("Gold", "#1F4FB8", "#4FA0F4", "#2F7BE0", "#9BDCFF"), new("Diamond", "#5A22A8", "#9A5AF0", "#7A3FE0", "#DDB0FF"),
    ];

    internal static Sculpt Closed() => Body(Kinds[0]).AddAt(Lid(Kinds[0], isHollow: false), default);

    private static Sculpt Open(Kind kind) =>
        Body(kind).AddAt(
            Lid(kind, isHollow: true).Bend(static shape => shape.Move(-Hinge.X, -Hinge.Y, -Hinge.Z).Turn(-112).Move(Hinge.X, Hinge.Y, Hinge.Z)),
            default);

    private static Sculpt Body(Kind kind)
    {
        var body = Pickups.Thing().Add(Box(0.86f, 0.42f, 0.58f, 0.05f, 2).Move(0, -0.16f, 0).Colour(kind.Low, kind.High).Gloss(0.5f));
        foreach (var x in new[] { -0.36f, 0.36f }) body.Add(Box(0.10f, 0.45f, 0.63f, 0.03f).Move(x, -0.16f, 0).Colour("#FFB82E", "#FFE27A").Gloss(1));
        return body;
    }

    private static Sculpt Lid(Kind kind, bool isHollow)
    {
        var lid = Pickups.Thing().Add(
            Vault(-0.41f, 0.41f, 0.26f, 2).Colour(kind.LidLow, kind.LidHigh).Gloss(0.5f),
            Puff(0.05f, 0.3f, Ring(14, static _ => 0.13f)).Move(0, 0.04f, 0.30f).Colour("#FFC23D", "#FFF0A0").Gloss(1),
            Block(0.05f, 0.09f, 0.06f).Move(0, 0.03f, 0.335f).Colour("#5A2E22"));
        if (isHollow) lid.Add(Box(0.88f, 0.04f, 0.60f, 0.015f).Move(0, 0.04f, 0).Colour(kind.Low, kind.High).Gloss(0.2f));
        foreach (var x in new[] { -0.36f, 0.36f }) lid.Add(Vault(x - 0.03f, x + 0.03f, 0.29f, 1).Colour("#FFB82E", "#FFE27A").Gloss(1));
        return lid;
    }

    /// <summary>The upper half of a lying barrel.</summary>
    private static Shape Vault(float from, float to, float radius, int parts) =>
        Tube([new(from, 0.06f, 0), new(to, 0.06f, 0)], _ => new(radius, radius + 0.01f), 14, parts, 2.2f, 0.15f, Vector3.UnitY)
            .Map(static p => p.Y < 0.06f ? new(p.X, 0.06f, p.Z) : p);

    private static Painting Photo(string name, Func<ModelData> model) =>
        new(name, 256, 256, () => new Portrait { Model = model(), Turn = new(14, 26, 0) }.Sticker(256));

    private sealed record Kind(string Name, string Low, string High, string LidLow, string LidHigh);
}
