namespace Tallowen.Developer.Trials;

/// <summary>A grid on which many copies of a figure can stand.</summary>
public sealed class AnimatorTest : Component
{
    public Template? template;
    public SceneObject? group;
    public Vector2 cellSize = Vector2.One;
    public int width = 5;
    public int height = 8;

    /// <summary>Row by row.</summary>
    public IReadOnlyList<Vector3> Positions { get; private set; } = [];

    protected override void OnCreate()
    {
        var corner = (group ?? Owner).WorldPosition;
        Positions = [.. Enumerable.Range(0, width * height).Select(cell => corner + new Vector3(cell % width * cellSize.X, cell / width * cellSize.Y, 0))];
    }
}
