namespace Tallowen.Run.Tests.Boss;

/// <summary>A fight with one boss, from his entrance on.</summary>
internal sealed class Arena : HeadlessScene
{
    public Arena(string boss, int seed = 1, float? life = null)
        : base(seed)
    {
        foreach (var root in SceneDefinition.Named("Boss" + boss)!.Build()) Add(root);
        Scene.Find<RunEnd>()?.Destroy();
        for (var i = 0; Director is not { BossBattleStart: true }; i++)
        {
            if (i > 60 * 40) throw new TimeoutException("The battle doesn't begin");
            Frames(1);
        }

        if (life is not { } hp) return;
        Boss!.HP = hp;
    }

    public static BossBattleController Director => BossBattleController.Instance!;

    public static BossFighter? Boss => Scene.Find<BossFighter>();

    public static PlayerController Runner => PlayerController.Instance!;

    public static float Hearts => Runner.attributeConfig.HP;

    /// <summary>Plays on, and gives back each lost heart; the list says what the boss was doing.</summary>
    public List<string> HitsWithin(float seconds, IBot? bot)
    {
        List<string> hits = [];
        for (var left = seconds * Clock.FramesPerSecond; left > 0; left--)
        {
            var before = Hearts;
            if (bot is null) Frames(1);
            else Play(bot);
            if (Hearts >= before) continue;
            hits.Add(Boss!.Hsm.CurrentState!.Name);
            Runner.attributeConfig.Reset();
        }

        return hits;
    }
}
