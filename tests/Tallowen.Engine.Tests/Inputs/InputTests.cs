using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Inputs;

public sealed class InputTests
{
    [Fact]
    public void Control_adds_a_mirrored_finger_that_comes_and_goes_by_itself()
    {
        using var scene = new HeadlessScene();
        var frame = new InputFrame { Pointer = new(100, 50), IsPointerDown = true };
        Assert.Equal([(0, TouchPhase.Began)], Play());
        frame.Press(Key.Control);
        Assert.Equal([(0, TouchPhase.Stationary), (1, TouchPhase.Began)], Play());
        Assert.Equal(new Vector2(1820, 50), Input.Touches[1].Position);
        frame.Pointer = new(110, 50);
        Assert.Equal([(0, TouchPhase.Moved), (1, TouchPhase.Moved)], Play());
        Assert.Equal(new Vector2(-10, 0), Input.Touches[1].Delta);
        frame.IsPointerDown = false;
        Assert.Equal([(0, TouchPhase.Ended), (1, TouchPhase.Ended)], Play());
        Assert.Empty(Play());

        frame.IsPointerDown = true;
        Play();
        Application.Paused = true;
        Assert.Equal([(0, TouchPhase.Cancelled), (1, TouchPhase.Cancelled)], Play());
        Assert.Empty(Play());

        IEnumerable<(int, TouchPhase)> Play()
        {
            GameLoop.RunFrame(frame);
            return Input.Touches.Select(touch => (touch.Id, touch.Phase)).ToArray();
        }
    }
}
