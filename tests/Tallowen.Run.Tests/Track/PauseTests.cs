namespace Tallowen.Run.Tests.Track;

public sealed class PauseTests
{
    [Fact]
    public void The_run_waits_while_it_is_paused_and_goes_on_where_it_was()
    {
        using var run = HeadlessRun.On();
        run.Until(metres: 10);
        run.Press(Key.Escape);
        var place = run.Place;
        run.Seconds(2);
        Assert.Equal(place, run.Place);
        run.Click("Resume");
        run.Seconds(2.9f);
        Assert.Equal(place, run.Place);
        run.Seconds(1.1f);
        Assert.Equal(12, run.Place.Z - place.Z, 1f);
        run.Click("Pause");
        run.Frames(1);
        Assert.Equal(0, Clock.Scale);
        run.Press(Key.Escape);
        run.Seconds(3.1f);
        Assert.Equal(1, Clock.Scale);
    }

    [Theory]
    [InlineData(nameof(EffectType.DrivingPlayerStateEffect))]
    [InlineData(nameof(EffectType.FlyingPlayerStateEffect))]
    [InlineData(nameof(EffectType.GaintPlayerStateEffect))]
    [InlineData(nameof(EffectType.BoostPlayerStateEffect))]
    [InlineData(nameof(EffectType.SpringPlayerStateEffect))]
    [InlineData("Skill")]
    [InlineData("Jump")]
    public void A_pause_changes_nothing_whatever_he_is_doing(string what)
    {
        using var run = HeadlessRun.On();
        run.Until(metres: 4);
        if (what == "Skill") run.Press(Key.E);
        else if (what == "Jump") run.Press(Key.Up);
        else Assert.NotNull(ItemEffectManager.Instance!.AddEffect(what, EffectDisplayType.Collected, force: false));
        run.Seconds(what == "Skill" ? 1.5f : 0.3f);
        run.Press(Key.Escape);
        var way = run.Place.Z;
        run.Seconds(1);
        Assert.Equal(way, run.Place.Z);
        run.Press(Key.Escape);
        run.Seconds(16);
        Assert.Equal(
            (PlayerControllerStateName.IdleState, 1, true, true),
            (run.State, Clock.Scale, GameInput.Instance!.EnableInput, GameGUIInstance.Instance!.pauseButton!.Active));
        Assert.Equal(12, run.Runner.MoveSpeed, 0.1f);
    }
}
