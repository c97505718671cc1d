using Tallowen.Core;
using Tallowen.Engine.Inputs;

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
}
