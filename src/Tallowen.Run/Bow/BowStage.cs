namespace Tallowen.Run.Bow;

/// <summary>Goes straight into a bow episode, and after a short run into the next one; the seed chooses whose level it is.</summary>
public sealed class BowStage : RunScene
{
    private const int Pieces = 120;

    private static readonly ChunkDrawing Gate = new() { Id = "bow-gate", Group = nameof(BowStage), Middle = "..........ccccccccc.I.........." };

    public override string Name => "Bow";

    protected override string Style => (Number % 3) switch { 0 => nameof(ChunkStyle.IceWorld), 1 => nameof(ChunkStyle.Forest), _ => nameof(ChunkStyle.Canyon) };

    protected override string Title => "";

    protected override bool HasIntro => false;

    protected override LevelManager.LevelType LevelType => LevelManager.LevelType.TaskLevel;

    protected override LevelData? LevelRow
    {
        get
        {
            var rows = GameDataSet.Instance.fpsSpawnConfigDictionary;
            return rows.Count == 0 ? null : GameDataSet.Instance.levelDataDictionary[rows.Keys.ElementAt(Number % rows.Count)];
        }
    }

    private static int Number => Math.Abs(RunningGame.Current.Seed - 1);

    public override IEnumerable<SceneObject> Build()
    {
        foreach (var root in base.Build()) yield return root;
        yield return new("Begin") { Components = [new BeginsAtOnce()] };
    }

    protected override ChunkManager MakeTrack() => new()
    {
        levelType = ChunkManager.LevelType.StoryMode,
        storyModeChunks = [.. Enumerable.Range(1, Pieces)
            .Select(i => ChunkLibrary.Instance.Piece(i % 3 == 0 ? Gate with { Id = $"bow-{i}" } : new() { Id = $"bow-{i}", Group = Name }, Style))],
    };

    /// <summary>Doesn't wait for a gate.</summary>
    private sealed class BeginsAtOnce : Component
    {
        protected override void OnUpdate(in FrameTime time)
        {
            if (PlayerController.Instance is not { IsGrounded: true } || Scene.Find<LevelStateMachine>() is not { CurrentStateName: LevelStateMachine.Normal })
                return;
            FPSModeController.Instance?.EnterFPSMode();
            Enabled = false;
        }
    }
}
