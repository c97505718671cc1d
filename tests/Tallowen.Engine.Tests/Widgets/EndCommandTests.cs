/*
 * Checks when a widget's EndCommand runs: once as the animation state named by EndState ends, or
 * at once if the widget is hidden during it. The command is bound by path to a Box whose counter
 * the test reads after each step, so the expected counts add up over the whole test.
 */
using Tallowen.Core.Binding;
using Tallowen.Engine.Art;
using Tallowen.Engine.Binding;
using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Widgets;

public sealed class EndCommandTests
{
    private static readonly Clip Fly = new("0.5 once");

    private readonly Box box = new();

    [Fact]
    public void The_command_runs_once_at_the_end_of_each_flight_or_when_the_widget_is_hidden()
    {
        using var screen = Open(out var animator);
        screen.Seconds(1);
        Assert.Equal(0, box.Runs);

        animator.Play("Fly");
        screen.Seconds(0.4f);
        Assert.Equal(0, box.Runs);
        screen.Seconds(1);
        Assert.Equal(1, box.Runs);

        // Hidden 0.2 seconds into the flight, the widget runs its command without waiting for a
        // frame. Showing it again and destroying it while idle must add nothing.
        animator.Play("Fly");
        screen.Seconds(0.2f);
        animator.Owner.Active = false;
        Assert.Equal(2, box.Runs);
        animator.Owner.Active = true;
        screen.Seconds(1);
        animator.Owner.Destroy();
        screen.Seconds(1);
        Assert.Equal(2, box.Runs);
    }

    private HeadlessScreen Open(out Animator animator)
    {
        var screen = new HeadlessScreen();
        BindingManager.Instance.AddSource(box, "Box");
        // Fly falls back to Idle at its end, so it can be played again for the second flight.
        var controller = new AnimatorController(new AnimatorLayer("Base", new("Idle"), new("Fly", Fly)).AtEnd("Fly", "Idle"));
        animator = new Animator { controller = controller };
        screen.Show(new Panel("Reward") { Components = [animator], EndState = "Fly", EndCommand = new SourcePath("Landed", "Box") });
        return screen;
    }

    private sealed class Box : BindableObject
    {
        public Box() => Landed = new RelayCommand(() => Runs++);

        public int Runs { get; private set; }

        public ICommand Landed { get; }
    }
}
