using Tallowen.Engine.Art;

namespace Tallowen.Run.Tests.Track;

public sealed class RoadFaceTests
{
    [Fact]
    public void Heroes_coins_and_warnings_stand_out_from_each_road_as_well_as_in_the_usual_light()
    {
        foreach (var place in Places.All)
        {
            var contrast = new Contrast(place);
            var usual = contrast.On(place.Air);
            foreach (var (scene, face) in ChunkLibrary.Instance.Faces.Where(face => ChunkLibrary.Instance.StyleOf(face.Key) == place.Style))
                foreach (var air in new[] { face.AirOf(place), face.LaterAirOf(place) ?? place.Air })
                    Assert.All(contrast.On(air).Zip(usual, Contrast.Things), found => Assert.True(
                        found.First > found.Second - 1, $"{scene}: {found.Third} {found.First:0} instead of {found.Second:0}"));
        }
    }

    [Theory]
    [InlineData("Story12", "#3F5FA8")]
    [InlineData("Story24", "#7CC24E")]
    [InlineData("Story36", "#D8743E")]
    public void A_boss_brings_his_own_light_and_leaves_the_season(string scene, string colour)
    {
        using var game = new HeadlessScene(seed: 1);
        Scene.Load(scene);
        game.Seconds(3);
        var (light, seen) = (Air.Now.Light, Air.Now.InSeason(Shape.Rgb(colour)));
        Assert.NotEqual(Shape.Rgb(colour), seen);
        var ambience = Scene.Find<AmbientManager>()!;
        ambience.ChangeAmbientSetting(Places.ArenaOf(ambience.CurrentStyle).Style);
        game.Seconds(3);
        Assert.NotEqual(light, Air.Now.Light);
        Assert.Equal(seen, Air.Now.InSeason(Shape.Rgb(colour)));
    }

    [Fact]
    public void On_the_way_to_the_goal_the_next_hour_comes_up_and_the_rain_ends()
    {
        using var game = new HeadlessScene(seed: 1);
        Scene.Load("Story04");
        game.Seconds(3);
        var (runner, weather) = (PlayerController.Instance!.Owner, CameraEffectManager.GetInstance()!.cameraPivot);
        Assert.Equal(0, Air.Now.NextSky.Share, 0.01f);
        Assert.True(Air.Now.Surroundings.X < 0.8f);

        runner.WorldPosition += new Vector3(0, 0, Scene.Find<AmbientManager>()!.wayLength * 0.8f);
        game.Frames(1);
        Assert.InRange(Air.Now.NextSky.Share, 0.7f, 0.9f);
        Assert.InRange(Air.Now.Surroundings.X, 1, 1.14f);
        Assert.True(weather.Find("Camera/Flurry")!.Active);
    }
}
