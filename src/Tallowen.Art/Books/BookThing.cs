using Tallowen.Engine.Art;

namespace Tallowen.Art.Books;

/// <summary>Something that stands up from the pages of a story book.</summary>
internal sealed record BookThing(ModelData Model, Matrix4x4 At, Pose? Pose = null)
{
    public Vector2 Place => new(At.M41, At.M43);

    /// <summary>Its corners on the pages.</summary>
    public IEnumerable<Vector3> Corners()
    {
        var (positions, extra) = (Model.Mesh.Positions, Model.Mesh.Extra);
        for (var i = 0; i < positions.Length; i++)
        {
            var corner = positions[i];
            if (Pose?.Bones is { } bones && extra is not null)
                corner = Vector3.Lerp(Vector3.Transform(corner, bones[(int)extra[i].X]), Vector3.Transform(corner, bones[(int)extra[i].Y]), extra[i].Z);
            yield return Vector3.Transform(corner, At);
        }
    }
}
