using Tallowen.Engine.Art;

namespace Tallowen.Run.Combat.Enemies.Looks;

/// <summary>A sign painted flat on the road, which bends with it: it fades in, and stays until the blow.</summary>
public sealed class RoadMark : Component
{
    /// <summary>Seconds.</summary>
    public float fadeTime = 0.08f;

    /// <summary>Less than 1 for what is only to come.</summary>
    public float strength = 1;

    /// <summary>Whoever stands there should leave the lane.</summary>
    public bool isDanger = true;

    private MeshRenderer shown = null!;
    private float alpha;
    private Vector3 min;
    private Vector3 max;

    public bool IsOn { get; set; }

    /// <summary>The nearer and the farther end along the track, in the world.</summary>
    public (float Near, float Far) Reach => (Owner.WorldPosition.Z + min.Z, Owner.WorldPosition.Z + max.Z);

    /// <summary>Whether it lies on the lane that passes there.</summary>
    public bool Covers(float x) => x > Owner.WorldPosition.X + min.X && x < Owner.WorldPosition.X + max.X;

    /// <param name="painting">Its top lies far away.</param>
    /// <param name="mesh">See <see cref="Strip"/>.</param>
    /// <param name="order">Marks that may lie on each other have different ones.</param>
    public static SceneObject Build(Painting painting, MeshData mesh, int order) => new("Mark")
    {
        Position = new(0, 0.05f + (0.012f * order), 0),
        Components =
        [
            new MeshRenderer
            {
                Mesh = mesh, surface = Surface.Effect, sorting = order - 100, Enabled = false,
                materials = [new Material(painting.Name) { Texture = Sprite.Named(painting.Name)!.Texture }],
            },
            new RoadMark(),
        ],
    };

    /// <summary>
    /// Flat, with corners at least every metre, from near to far along the track; the arrows point to the near end
    /// unless the danger comes from there.
    /// </summary>
    public static MeshData Strip(float width, float near, float far, bool fromBehind = false)
    {
        var rows = Math.Max(2, (int)MathF.Ceiling(far - near));
        var corners = new List<Corner>();
        var indices = new List<int>();
        for (var i = 0; i <= rows; i++)
        {
            var share = i / (float)rows;
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                corners.Add(new(
                    new(side * width / 2, 0, Maths.Lerp(near, far, share)), Vector3.UnitY,
                    Vector3.One, 0, new((side + 1) / 2f, fromBehind ? share : 1 - share), 0, 0, 0));
        }

        for (var k = 0; k < rows * 2; k += 2) indices.AddRange([k, k + 2, k + 3, k, k + 3, k + 1]);
        return MeshData.Of(corners, indices);
    }

    protected override void OnCreate()
    {
        shown = Owner.Get<MeshRenderer>()!;
        (min, max) = (shown.Mesh!.Positions[0], shown.Mesh.Positions[^1]);
    }

    protected override void OnActivate()
    {
        (IsOn, alpha) = (false, 0);
        shown.Enabled = false;
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (!IsOn && alpha == 0) return;
        alpha = Maths.MoveTowards(alpha, IsOn ? 1 : 0, time.Delta / fadeTime);
        shown.Enabled = alpha > 0;
        shown.tint = Color.White with { A = alpha * strength * 0.98f };
    }
}
