namespace Tallowen.Engine.Binding.Controls;

/// <summary>Moves its widget each time the view model gives the cue: it jumps up unless it has another motion.</summary>
public sealed class PopBinder : Binder
{
    public required SourcePath path;

    protected override void OnBind() =>
        Bind(path, Owner.Get<CueMotion>() ?? Owner.Add(new Pop()), nameof(CueMotion.Cue), Binding.ControlFlags.ResetTargetValue);
}
