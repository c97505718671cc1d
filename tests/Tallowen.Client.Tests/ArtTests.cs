using Tallowen.Engine.Art;

namespace Tallowen.Client.Tests;

public sealed class ArtTests
{
    [Fact]
    public void Every_model_can_be_made_and_is_light_enough_for_a_run()
    {
        _ = Places.All;
        Assert.All(Model.Names, name =>
        {
            var model = Model.Named(name)!.Make();
            Assert.All(model.Mesh.Positions.Concat(model.Mesh.Normals), v => Assert.True(float.IsFinite(v.LengthSquared())));
            Assert.InRange(model.Mesh.TriangleCount, 1, name.Contains("_Scenery") ? 17000 : 6500);
        });
    }

    [Fact]
    public void Nothing_hangs_into_the_road()
    {
        foreach (var piece in Places.All.SelectMany(place => place.Scenery.Concat(place.Sights.Values.Select(sight => sight.Scenery))))
        {
            var inside = piece.Make().Mesh.Positions.Where(p => MathF.Abs(p.X) < 3.75f && p.Y is > 0.1f and < 5.3f);
            Assert.False(inside.Any(), $"{piece}: {inside.FirstOrDefault()}");
        }
    }

    [Fact]
    public void Pictures_that_take_seconds_to_paint_lie_ready_as_files() =>
        Assert.All(Painting.Kept, picture => Assert.NotNull(PaintedTexture.Load(picture.File, picture.Width, picture.Height)));
}
