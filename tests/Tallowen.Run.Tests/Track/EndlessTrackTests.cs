namespace Tallowen.Run.Tests.Track;

public sealed class EndlessTrackTests
{
    private readonly LaneBot bot = new();

    [Fact]
    public void The_road_goes_on_joined_and_in_rounds_through_one_place_after_the_other()
    {
        using var game = Start();
        List<(string Style, ChunkGroup Group)> course = [];
        for (Chunk? before = null; course.Count < 50; before = ChunkManager.Instance!.currentChunk)
        {
            game.Play(bot, 0.5f);
            var track = ChunkManager.Instance!;
            Assert.InRange(track.TrackAhead, 110, 400);
            if (track.currentChunk == before || before is null) continue;

            var road = track.generatedNode.Children;
            for (var i = 1; i < road.Count; i++) Assert.Equal(0, Vector3.Distance(End(road[i - 1]), road[i].WorldPosition), 3);
            course.Add((track.currentChunk!.style, track.currentChunk.Owner.Get<EndlessChunkMetaData>()!.chunkGroup));
        }

        Assert.Equal(["Forest", "Canyon"], course.Select(static piece => piece.Style).Distinct());
        Assert.Contains(ChunkGroup.GroupChest, course.Select(static piece => piece.Group));

        // A round has each random group once and ends with the celebration.
        var rounds = course.Select(static piece => piece.Group).Where(static group => group != ChunkGroup.GroupChest).ToList();
        var first = rounds[..rounds.IndexOf(ChunkGroup.GroupFever)];
        var second = rounds.Skip(first.Count + 1).TakeWhile(static group => group != ChunkGroup.GroupFever).ToList();
        Assert.Equal(second.Distinct().Order(), second.Order());
        Assert.Equal(first.Order(), second.Order());

        static Vector3 End(SceneObject piece) => piece.Get<Chunk>()!.endNode.WorldPosition;
    }

    [Fact]
    public void A_piece_whose_entry_was_missed_doesn_t_shift_the_distances()
    {
        using var game = Start();
        game.Play(bot, 10);
        ChunkManager.Instance!.TryGetCurrentChunk()!.Owner.Get<Tallowen.Engine.Collisions.Collider>()!.Enabled = false;
        game.Play(bot, 11);
        var runner = PlayerController.Instance!;
        var piece = ChunkManager.Instance!.currentChunk!;
        Assert.Equal(runner.Owner.WorldPosition.Z - piece.Owner.WorldPosition.Z, runner.calculatedDistance, 0.5f);
        Assert.Equal(0, piece.elementsPoints.Min(static point => point.distanceToStart - point.totalDistance), 3);
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void Other_ways_to_choose_pieces_keep_the_road_going_too(bool makesLate, bool hasGroups)
    {
        using var game = new HeadlessScene(seed: 3);
        foreach (var root in new OtherRoad(makesLate, hasGroups).Build()) game.Add(root);
        var pieces = 0;
        for (Chunk? before = null; pieces < 25; before = ChunkManager.Instance!.currentChunk)
        {
            game.Play(bot, 0.5f);
            Assert.InRange(ChunkManager.Instance!.TrackAhead, 50, 400);
            if (ChunkManager.Instance.currentChunk != before) pieces++;
        }

        Assert.InRange(ChunkManager.Instance!.generatedNode.Children.Count, 3, 8);
        Assert.Equal(makesLate, ChunkManager.Instance.freeNode.Children.Count == 0);
    }

    [Fact]
    public void A_warm_run_takes_no_memory_from_frame_to_frame()
    {
        using var game = Start(seed: 5);

        // Until he has met everything once: a new run would begin that anew.
        game.Play(bot, 5);
        for (var minutes = 0; minutes < 30; minutes++)
        {
            Heal();
            game.Play(bot, 60);
        }

        var taken = new List<long>();
        while (taken.Count < 120)
        {
            // Bosses and the bow take a little when they begin, and the bow again for its result.
            var isFighting = IsFighting();
            Heal();
            var bytes = Allocations.During(() => game.Play(bot, 1));
            if (!isFighting && !IsFighting()) taken.Add(bytes);
        }

        // Something rare may still be the first of its kind, and on a busy machine a second or two more take something.
        // What the game takes again and again would show in many more.
        Assert.True(taken.Count(static bytes => bytes == 0) >= 114, string.Join(' ', taken));

        // A heart found on the road counts his own anew.
        static void Heal() => PlayerController.Instance!.attributeConfig.ResetWithHP(hp: 100_000, alwaysUpdateConfig: true);

        static bool IsFighting() => FPSModeController.Instance is { Hsm.CurrentStateName: not "IdleState" } || IBossBattle.Instance is { IsFighting: true };
    }

    [Fact]
    public void After_a_death_the_run_begins_anew_and_the_same_seed_gives_the_same_runs()
    {
        string Runs()
        {
            using var game = Start(seed: 5);

            // Nobody steers.
            game.Seconds(60);
            var tally = RunTally.Instance;
            Assert.True(tally.Deaths > 1);
            return $"{tally.Distance} {tally.Gold} {tally.Deaths} {PlayerController.Instance!.Owner.WorldPosition}";
        }

        Assert.Equal(Runs(), Runs());
    }

    private static HeadlessScene Start(int seed = 7)
    {
        var game = new HeadlessScene(seed);
        Scene.Load(nameof(ForestScene));
        game.Frames(2);
        return game;
    }

    private sealed class OtherRoad(bool makesLate, bool hasGroups) : RunScene
    {
        public override string Name => nameof(OtherRoad);

        protected override string Style => nameof(ChunkStyle.Forest);

        protected override string Title => "";

        protected override bool HasIntro => false;

        protected override LevelManager.LevelType LevelType => LevelManager.LevelType.EndlessLevel;

        protected override ChunkManager MakeTrack() => new()
        {
            useDynamicChunk = makesLate, useNewRandomMode = hasGroups,
            levelConfig = ChunkLibrary.Instance.MakeConfig([Style]), currentActiveStyle = [Style],
            chunkConfigs = [.. ChunkLibrary.Instance.Drawings.Where(static drawing => drawing.Group == "GroupElude")
                .Select(drawing => new ChunkManager.ChunkConfig { template = ChunkLibrary.Instance.Piece(drawing, Style), preloadNumber = 1 })],
        };
    }
}
