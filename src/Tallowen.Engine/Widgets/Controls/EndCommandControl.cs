using Tallowen.Core.Binding;
using Tallowen.Engine.Binding;

namespace Tallowen.Engine.Widgets.Controls;

/// <summary>Runs a command once for each time an animator state was played: at its end, or when the widget is hidden before.</summary>
public sealed class EndCommandControl : Binder
{
    public required string state;
    public required SourcePath path;

    private Animator? animator;
    private bool isPlaying;
    private float lastTime = float.MaxValue;

    public ICommand? Command { get; set; }

    protected override void OnBind()
    {
        animator = Require<Animator>("Require Animator Component");
        Bind(path, this, nameof(Command));
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (animator is null) return;
        var now = PlayedShare();
        if (isPlaying && (now >= 1 || now < lastTime)) End();
        isPlaying |= now < 1 && now < lastTime;
        lastTime = now;
    }

    protected override void OnDeactivate()
    {
        if (isPlaying) End();
        lastTime = float.MaxValue;
    }

    /// <summary>How much of the state was played; endlessly much while the animator is in another.</summary>
    private float PlayedShare()
    {
        for (var i = 0; i < animator!.LayerCount; i++)
            if (animator.StateOf(i) == state) return animator.NormalizedTime(i);
        return float.MaxValue;
    }

    private void End()
    {
        isPlaying = false;
        Run(Command);
    }
}
