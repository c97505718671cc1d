namespace Tallowen.Run.Track.Hazards;

/// <summary>Puts the hunting cart into each episode whose road has a hunt.</summary>
public sealed class Hunter : IRunPart
{
    public IEnumerable<SceneObject> Build(RunPlan run)
    {
        var library = ChunkLibrary.Instance;
        if (run.IsEndless || !library.Drawings.Exists(drawing => drawing.Group == run.Scene
            && drawing.Things(library.Legend).Exists(static thing => thing.Element == RoadParts.HuntBegin)))
            yield break;
        yield return Cart(run.Runner.Get<PlayerController>()!.moveConfig.spline!);
    }

    public static SceneObject Cart(Spline start)
    {
        var wheels = new LaneLocomotion { rotationSmooth = new(0, 0.1f, 0) };
        SceneObject shown = new("Cart") { Components = [new ModelRenderer { model = Art.Things.Obstacles.MoveCart }] }, hit = new("Hit")
        {
            Layer = Layers.Enemy,
            Components =
            [
                new Collider { shape = Volume.Box(2, 2, 2.6f), center = new(0, 1, 0.6f), isTrigger = true },
                new AttackBox { targetTags = [Tags.Player], damage = new() { damagePoint = 1, attackType = GenericAttackType.HuntingCar } },
            ],
        };
        return new SceneObject("Hunter")
        {
            Components = [new Body(), new HuntingCar
            {
                locomotion = wheels, models = [shown], spline = start, attackBox = hit.Get<AttackBox>()!, bullet = Shots.Leftover,
            }],
            Children = [shown, hit, new SceneObject("Wheels") { Components = [wheels] }],
        };
    }
}
