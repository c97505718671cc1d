namespace Tallowen.Run.Player.Locomotion;

/// <summary>Draws the spline beside it as a line, for whoever builds a track.</summary>
public sealed class SplineGLRenderer : Component
{
    private const int Pieces = 40;

    protected override void OnStart()
    {
        if (Owner.Get<Spline>() is not { } way) return;
        var line = Owner.Add(new LineRenderer { startColor = Color.Hex("#40FF80"), endColor = Color.Hex("#40FF80") });
        for (var i = 0; i <= Pieces; i++) line.points.Add(way.PositionAt(i / (float)Pieces));
    }
}
