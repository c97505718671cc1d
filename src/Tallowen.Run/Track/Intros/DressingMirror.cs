using Tallowen.Engine.Art;

namespace Tallowen.Run.Track.Intros;

/// <summary>The tall mirror behind the stage, in which heroes look at themselves once more before they go.</summary>
public static class DressingMirror
{
    private const float Foot = 0.25f;

    /// <summary>Turned about its foot; the glass looks towards -z.</summary>
    public static SceneObject Build(Vector3 at, float angle)
    {
        var size = Backstage.MirrorSize;
        return new SceneObject("Mirror")
        {
            Position = at,
            Angles = new(0, angle, 0),
            Components = [new ModelRenderer { model = Backstage.MirrorFrame, castsShadow = false }],
            Children =
            [
                new("Glass")
                {
                    Position = new(0, Foot + (size.Y / 2), -0.05f), Angles = new(-90, 0, 0),
                    Components = [new MeshRenderer { surface = Surface.Effect, Mesh = Glass(size) }, new MirrorReflection { size = size }],
                },
            ],
        };
    }

    private static MeshData Glass(Vector2 size)
    {
        Corner[] corners = [.. new Vector2[] { new(0, 0), new(0, 1), new(1, 1), new(1, 0) }.Select(at => new Corner(
            new((at.X - 0.5f) * size.X, 0, (at.Y - 0.5f) * size.Y), Vector3.UnitY, Vector3.One, 0, new(at.X, 1 - at.Y), 0, 0, 0))];
        return MeshData.Of(corners, [0, 1, 2, 0, 2, 3]);
    }
}
