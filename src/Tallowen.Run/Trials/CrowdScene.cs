namespace Tallowen.Run.Trials;

/// <summary>Many light runners on one road, each with whims of his own: how much can the lanes bear?</summary>
public sealed class CrowdScene : SceneDefinition
{
    private const int Runners = 60;

    public override string Name => "Crowd";

    public override IEnumerable<SceneObject> Build()
    {
        var road = StraightRoad.Build(3600, Places.Forest);
        yield return road;
        var lane = StraightRoad.MiddleOf(road);
        for (var i = 0; i < Runners; i++) yield return CrowdRunners.Build(lane, 6 + (i * 1.5f), 9);
        yield return new("Whims") { Components = [new CrowdWhims()] };
        yield return new("Camera")
        {
            Components = [new RunnerCamera { autoTargetPlayer = false, autoSnap = false, horizontalMoveSpeed = 6, verticalMoveSpeed = 6 }],
            Children = [CameraRig.Build(new(0, 7, -9), pitch: 24)],
        };
    }
}
