namespace Tallowen.Client.Ui;

/// <summary>Puts the chests of a bar at their share of the way, never so close that they cover each other. Later ones look richer.</summary>
public sealed class MilestonePlaces : Component
{
    /// <summary>The picture of a chest that isn't opened yet.</summary>
    public const string Chest = "Chest";

    private const float Apart = 96;

    private static readonly string[] Looks = ["Icon_chest_Wood", "Icon_chest_Free", "Icon_chest_Gold", "Icon_chest_Diamond"];

    private int placed;

    protected override void OnLateUpdate(in FrameTime time)
    {
        var chests = Owner.Children;
        if (chests.Count == placed || chests.Count == 0) return;
        var whole = TargetOf(chests[^1]);
        if (whole <= 0) return;
        placed = chests.Count;
        var width = Owner.Rect!.Size.X;
        var nextAt = width + Apart;
        for (var i = chests.Count - 1; i >= 0; i--)
        {
            nextAt = MathF.Min(width * TargetOf(chests[i]) / whole, nextAt - Apart);
            chests[i].Rect!.Place = Place.At(0, 0.5f, nextAt, 0, chests[i].Rect!.Size.X, chests[i].Rect!.Size.Y)
                .Around(0.5f, 0.5f) with { Position = new(nextAt, 0) };
            if (chests[i].Find(Chest)?.Get<ImageGraphic>() is { } picture)
                picture.Sprite = Sprite.Find(Looks[Math.Clamp(Looks.Length - chests.Count + i, 0, Looks.Length - 1)]);
        }
    }

    private static float TargetOf(SceneObject chest) => chest.Get<DataContext>()?.Source is ChestItemModel model ? model.TargetValue : 0;
}
