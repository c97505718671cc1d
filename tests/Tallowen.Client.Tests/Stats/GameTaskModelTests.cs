namespace Tallowen.Client.Tests.Stats;

public sealed class GameTaskModelTests
{
    [Theory]
    [InlineData(KPIType.TimeTicks, KPICompleteFunction.LessEqual, 2.5f, "Run <color=white>2</color>/300", 1)]
    [InlineData(KPIType.KillEnemy, KPICompleteFunction.GreaterEqual, 300f, "Run <color=#00ff36ff>300/300</color>", 1)]
    [InlineData(KPIType.KillEnemy, KPICompleteFunction.GreaterEqual, 299f, "Run <color=red>299</color>/300", 0)]
    [InlineData(KPIType.GoalZone, KPICompleteFunction.GreaterEqual, 1f, "Run 300", 0)]
    public void A_task_says_how_far_it_has_come(KPIType type, KPICompleteFunction function, float value, string text, int cues)
    {
        var task = new GameTaskModel(new KPIConfig { Type = type, Function = function }, 300);
        task.UpdateDescIconName("Run {0}", "icon");
        var given = 0;
        task.FxPlayEvent.SetEvent += () => given++;
        task.DataUpdateNotify(value, onlyApplyMax: true);
        task.DataUpdateNotify(0.5f, onlyApplyMax: true);
        Assert.Equal((text, cues, cues > 0), (task.ProgressDesc, given, task.IsDone));
    }
}
