/*
 * Sends three clicks to an input widget and counts the single and double ones it reports.
 */
namespace Tallowen.Shelf.Tests.Run;

public sealed class InputTests
{
    [Fact]
    public void A_widget_tells_double_clicks_within_half_a_second()
    {
        using var scene = new HeadlessScene();
        var clicks = new InputComponent();
        var (single, twice) = (0, 0);
        clicks.PointerClickHandler += () => single++;
        clicks.DoubleClickHandler += () => twice++;
        scene.Add(clicks);
        // The clicks come at 0, 0.4 and 1.0 s, so only the second makes a double.
        foreach (var pause in new[] { 0.4f, 0.6f, 0 })
        {
            clicks.OnPointerClick(new PointerEvent());
            scene.Seconds(pause);
        }

        Assert.Equal((3, 1), (single, twice));
    }
}
