using Tallowen.Core.Binding;
using Tallowen.Engine.Binding;

namespace Tallowen.Engine.Widgets.Controls;

/// <summary>Runs a command once for each time an animator state was played: at its end, or when the widget is hidden before.</summary>
public sealed class EndCommandControl : Binder
{
    public required string state;
    public required SourcePath path;

    private Animator? animator;
    private int layer = -1;
    private float lastTime;

    public ICommand? Command { get; set; }

    protected override void OnBind()
    {
        animator = Require<Animator>("Require Animator Component");
        Bind(path, this, nameof(Command));
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (animator is null) return;
        if (layer >= 0)
        {
            var now = animator.NormalizedTime(layer);
            var isOver = animator.StateOf(layer) != state || now < lastTime || (lastTime < 1 && now >= 1);
            lastTime = now;
            if (!isOver) return;
            Run();
            if (animator.StateOf(layer) == state && now >= 1) return;
        }

        Look();
    }

    protected override void OnDeactivate()
    {
        if (layer >= 0 && lastTime < 1) Run();
        layer = -1;
    }

    /// <summary>Notes that the state has begun.</summary>
    private void Look()
    {
        layer = -1;
        for (var i = 0; i < animator!.LayerCount; i++)
            if (animator.StateOf(i) == state) (layer, lastTime) = (i, animator.NormalizedTime(i));
    }

    private void Run()
    {
        if (Command?.CanExecute() == true) Command.Execute();
    }
}
