namespace Tallowen.Run.Bow;

/// <summary>Has the bow episode ready where the road may lead to one.</summary>
public sealed class BowPart : IRunPart
{
    private const int Arrows = 14;

    /// <summary>Metres before him where the crates stand.</summary>
    private const float CratesAt = 1.7f;

    /// <summary>Metres before him from which they come.</summary>
    private const float GroundAt = 26, AirAt = 16;

    public IEnumerable<SceneObject> Build(RunPlan run)
    {
        var figures = BowFigures.Read();
        yield return Stand(run, figures);
        if (!run.HasBowEpisode) yield break;
        yield return BowHud.AddTo(run.Hud);
        yield return new("BowStock") { Components = [new ElementStock { templates = [new(BowTargets.Arrow, Arrows)] }] };
    }

    private static SceneObject Stand(RunPlan run, BowFigures figures)
    {
        SceneObject[] ground =
        [
            .. Enumerable.Range(0, figures.GroundPoints).Select(i => Point(Across(i, figures.GroundPoints, 3.4f), 0, GroundAt + (i % 2 * 3))),
        ];
        SceneObject[] air =
        [
            .. Enumerable.Range(0, figures.FlyingPoints)
                .Select(i => Point(Across(i, figures.FlyingPoints, 4.2f), i % 2 == 0 ? 6.5f : 0.2f, AirAt + (i % 2 * 2))),
        ];
        var points = new FpsSpawnPointController
        {
            normalEnemyPoints = ground, flyingEnemyPoints = air, topHeightRange = [3.2f, 3.7f, 4.2f], downHeightRange = [2.2f, 2.8f],
        };
        var stand = new SceneObject("BowStand") { Components = [points], Children = [.. ground, .. air] };
        var controller = new FPSModeController
        {
            levelID = run.Level?.LevelID, spawnPointController = points, arrow = BowTargets.Arrow, maxDetectDistance = 50, lerpSpeed = 5,
            rotateCameraArgs = new() { targetPosition = new(-1, 3.05f, -4.6f), targetRotation = new(9, 0, 0), disableHorizontalAlign = true, duration = 0.6f },
            duration = figures.Duration, spawnSpan = figures.SpawnSpan, prepareDuration = figures.PrepareDuration, exitDuration = figures.ExitDuration,
            statisticDuration = figures.StatisticDuration, viewOutPoint = figures.ViewOutPoint, reloadSpeed = figures.ReloadSpeed,
        };
        stand.Add(controller);
        if (!run.HasBowEpisode) return stand;
        var crates = new SceneObject("Crates")
        {
            Active = false, Position = new(0, -0.25f, CratesAt), Components = [new ModelRenderer { model = Stagecraft.Rampart }],
        };
        stand.Hang(crates);
        stand.Add(controller.cover = new() { crates = crates });
        return stand;
    }

    private static float Across(int i, int count, float reach) => count < 2 ? 0 : ((i * 2f / (count - 1)) - 1) * reach;

    private static SceneObject Point(float x, float y, float z) => new("Point") { Position = new(x, y, z) };
}
