/*
 * Bakes shapes into meshes and checks the geometry itself instead of a picture. One test measures
 * the signed volume of single forms to prove their winding; the other joins two balls on a rig and
 * reads the bone index and shade stored with the nearest vertices.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Engine.Tests.Art;

public sealed class SculptTests
{
    public static TheoryData<string, Func<Shape>> Forms => new()
    {
        { "ball", () => Shape.Ball(1, 1, 1) },
        { "box", () => Shape.Box(2, 2, 2, 0.2f, 2) },
        { "block", () => Shape.Block(2, 2, 2, 0.2f) },
        { "lathe", () => Shape.Lathe(12, (0.01f, -1), (1, -1), (1, 1), (0.01f, 1)) },
        { "tube", () => Shape.Tube([new(0, -1, 0), new(0, 1, 0)], _ => new(1)) },
        { "puff", () => Shape.Puff(1, 0.3f, Shape.Star(5, 1, 0.5f)) },
        { "pillow", () => Shape.Pillow(1, Shape.Ring(12, _ => 1)) },
        { "mirrored", () => Shape.Ball(1, 1, 1).Mirror() },
    };

    [Theory]
    [MemberData(nameof(Forms))]
    public void Every_form_looks_outwards(string name, Func<Shape> make)
    {
        var mesh = new Sculpt().Add(make()).Bake().Mesh;

        float volume = 0;
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            Vector3 a = mesh.Positions[mesh.Indices[i]], b = mesh.Positions[mesh.Indices[i + 1]], c = mesh.Positions[mesh.Indices[i + 2]];
            // Signed volume of the tetrahedron from the origin to this triangle. Outward winding
            // adds up to a positive total, inward winding to a negative one, which is why the
            // mirrored form must have its triangles turned round as well.
            volume += Vector3.Dot(a, Vector3.Cross(b, c)) / 6;
        }

        Assert.True(volume > 0.5f, $"{name} is inside out: {volume}");
    }

    [Fact]
    public void Parts_darken_where_they_meet_and_follow_their_bones()
    {
        var rig = new Rig("body - 0 0 0\narmR body 1 0 0");

        var model = new Sculpt(rig).Add(Shape.Ball(1, 1, 1).On("body")).Both(Shape.Ball(0.5f, 0.5f, 0.5f).Move(1, 0, 0).On("armR")).Bake();

        var mesh = model.Mesh;
        int Nearest(Vector3 place) => Enumerable.Range(0, mesh.Positions.Length).MinBy(i => (mesh.Positions[i] - place).LengthSquared());
        // The tip is 1 + 0.5 along X. Spheres of radius 1 and 0.5, one unit apart, cross at x =
        // 0.875 and y = 0.484, so the seam point lies in the crease.
        int tip = Nearest(new(1.5f, 0, 0)), seam = Nearest(new(0.87f, 0.48f, 0));
        Assert.Equal(rig.Find("armR"), mesh.Extra![tip].X);
        Assert.Equal(rig.Find("armL"), mesh.Extra[Nearest(new(-1.5f, 0, 0))].X);
        Assert.True(mesh.Colours[seam * 4] < mesh.Colours[tip * 4]);
    }
}
