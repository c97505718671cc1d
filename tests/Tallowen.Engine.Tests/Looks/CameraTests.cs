using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Looks;

public sealed class CameraTests
{
    private const float Near = 0.01f;

    [Fact]
    public void A_point_of_the_picture_leads_back_to_the_point_of_the_world()
    {
        using var scene = new HeadlessScene();
        var camera = Look(scene, new(3, 4, 20_000), new(0.2f, -0.3f, 1));
        var world = new Vector3(5, 1, 20_012);
        var seen = camera.ToCanvas(world);
        Assert.True(Vector3.Distance(world, camera.ToWorld(new(seen.X, seen.Y), seen.Z)) < Near);
        var ray = camera.RayAt(new(seen.X, seen.Y));
        Assert.True(Vector3.Distance(world, ray.At(Vector3.Distance(ray.Origin, world))) < Near);
    }

    [Theory]
    [InlineData(0, 0, 10, 960, 540, 10)]
    [InlineData(0, 10, 10, 960, 1080, 10)]
    [InlineData(-10, 0, 10, 420, 540, 10)]
    [InlineData(0, 0, -4, 960, 540, -4)]
    public void Up_is_up_and_right_is_right(float x, float y, float z, float canvasX, float canvasY, float distance)
    {
        using var scene = new HeadlessScene();
        var camera = Look(scene, default, Vector3.UnitZ);
        camera.fieldOfView = 90;
        Assert.True(Vector3.Distance(new(canvasX, canvasY, distance), camera.ToCanvas(new(x, y, z))) < Near);
    }

    [Theory]
    [InlineData(0, 0, 10, true)]
    [InlineData(0, 0, -5, false)]
    [InlineData(18.5f, 0, 10, true)]
    [InlineData(21, 0, 10, false)]
    [InlineData(0, -13, 10, false)]
    [InlineData(0, 0, 305, false)]
    public void It_sees_what_reaches_into_its_picture(float x, float y, float z, bool isSeen)
    {
        using var scene = new HeadlessScene();
        var camera = Look(scene, default, Vector3.UnitZ);
        camera.fieldOfView = 90;
        Assert.Equal(isSeen, camera.Sees(Bounds.Around(new(x, y, z), 1)));
    }

    private static Camera Look(HeadlessScene scene, Vector3 from, Vector3 forward)
    {
        var camera = scene.Add(new Camera());
        camera.Owner.Position = from;
        camera.Owner.Forward = forward;
        return camera;
    }
}
