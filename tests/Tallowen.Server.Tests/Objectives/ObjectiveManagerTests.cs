using Tallowen.Server.Objectives;

namespace Tallowen.Server.Tests.Objectives;

public sealed class ObjectiveManagerTests
{
    private readonly ObjectiveManager manager = new();
    private int changes;

    public ObjectiveManagerTests() => manager.ObjectiveStateChanged += () => changes++;

    [Theory]
    [InlineData(KPIValueOperation.Add, 15)]
    [InlineData(KPIValueOperation.Overwrite, 3)]
    [InlineData(KPIValueOperation.OverTop, 7)]
    public void A_statistic_adds_up_or_keeps_its_last_or_best_value(KPIValueOperation operation, int expected)
    {
        var record = Add(100, operation);
        foreach (var value in new[] { 5, 7, 3 }) manager.PostEvent(KPIType.Score, value);
        manager.PostEvent(KPIType.Coin, 50);
        Assert.Equal((expected, MissionState.Uncompleted), (record.CurrentValue, record.State));
    }

    [Fact]
    public void What_is_done_leaves_before_its_completion_is_counted()
    {
        var completed = new List<string>();
        Add(10, completed: () => completed.Add("first"));
        Add(10, completed: () =>
        {
            completed.Add("second");
            manager.PostEvent(KPIType.Score, 10);
        });
        var last = Add(30);

        manager.PostEvent(KPIType.Score, 10);
        Assert.Equal(["first", "second"], completed);
        Assert.Equal((20, 1), (last.CurrentValue, changes));
    }

    [Fact]
    public void What_was_reached_from_the_start_is_done_at_the_next_event_of_any_kind()
    {
        var record = Add(10);
        record.CurrentValue = 12;
        manager.PostEvent(KPIType.Coin, 1);
        Assert.Equal(MissionState.Completed, record.State);
        Assert.Null(manager.FindWithTag(record));
    }

    private MissionMessage Add(int target, KPIValueOperation operation = KPIValueOperation.Add, Action? completed = null)
    {
        var record = new MissionMessage();
        var mission = new Mission(record, new() { Type = KPIType.Score, Operation = operation, Function = KPICompleteFunction.GreaterEqual }, target);
        if (completed is not null) mission.MissionCompleted += completed;
        manager.AddObjective(mission);
        return record;
    }
}
