namespace Tallowen.Run.Trials;

/// <summary>Lays the road of the place that the air belongs to, and carries the camera along.</summary>
[Order(FrameOrder.FollowCamera)]
public sealed class PresentationRoad : Component
{
    private const int Pieces = 3;

    public required SceneObject rig;

    private readonly SceneObject[] pieces = new SceneObject[Pieces];
    private string style = "";

    // Every place lies there from the start, so that its models are ready when it is asked for.
    protected override void OnCreate()
    {
        for (var i = 0; i < Pieces; i++)
        {
            pieces[i] = new SceneObject("Piece")
            {
                Position = new(0, 0, (i - 1) * Landscape.Length), Children = [.. Places.All.Select(place => Piece(place, i))],
            };
            pieces[i].SetParent(Owner, keepWorldPose: false);
        }
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (AmbientManager.Instance is { } ambient && ambient.CurrentStyle != style) Show(ambient.CurrentStyle);
        if (IRunner.Instance is not { } runner) return;
        rig.Position = runner.Owner.Position;
        foreach (var piece in pieces)
            if (rig.Position.Z > piece.Position.Z + Landscape.Length + 10) piece.Position += new Vector3(0, 0, Pieces * Landscape.Length);
    }

    private static SceneObject Piece(Landscape place, int number) => new(place.Style)
    {
        Active = false,
        Components = [.. StraightRoad.Sight(place, number)],
    };

    private void Show(string next)
    {
        style = next;
        foreach (var piece in pieces)
            foreach (var place in piece.Children) place.Active = place.Name == style;
    }
}
