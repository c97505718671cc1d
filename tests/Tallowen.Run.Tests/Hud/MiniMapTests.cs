/*
 * Runs a map of its own, with the scene's map switched off, past two hint points and checks the
 * distance, the icons, the ratio and the single announcement of the goal zone.
 */
namespace Tallowen.Run.Tests.Hud;

public sealed class MiniMapTests
{
    [Fact]
    public void The_map_leads_from_one_place_to_the_next_and_announces_the_goal_once()
    {
        using var run = HeadlessRun.On();
        Scene.Find<MiniMapController>()!.Owner.Active = false;
        var map = new MiniMapController { hintPoint = 50, hintDuration = 0.5f };
        run.Add(new SceneObject("Map") { Components = [map] });
        var at = run.Runner.Owner.WorldPosition.Z;
        // The farther point goes in first, so the icons 80 and 160 below show that the map orders
        // by distance, not by the order of adding.
        foreach (var way in new[] { 160, 80 }) map.AddHintPoint(new HintPoint { Position = new(0, 0, at + way), Icon = $"{way}" });
        run.Frames(2);
        Assert.Equal(0, map.DistanceRemain);

        map.InitHintPointsDistance();
        run.Frames(2);
        Assert.Equal(("80", "160", false), (map.CurrentIcon, map.NextIcon, map.NearGoalZone));
        while (map.DistanceRemain >= 50) run.Frames(1);
        Assert.True(map.NearGoalZone);
        // With 50 of 80 left, 30 are covered: 30 / 80 = 0.375, within the tolerance.
        Assert.Equal(0.38f, map.Ratio, 0.02f);
        run.Seconds(0.6f);
        Assert.False(map.NearGoalZone);

        while (map.DistanceRemain > 0) run.Frames(1);
        run.Seconds(0.5f);
        Assert.InRange(map.Ratio, 0.8f, 0.95f);
        run.Seconds(0.7f);
        Assert.InRange(map.DistanceRemain, 60, 75);
        while (map.DistanceRemain > 0)
        {
            run.Frames(1);
            Assert.False(map.NearGoalZone);
        }

        Assert.Equal(1, map.Ratio);
    }
}
