namespace Tallowen.Engine.Binding.Controls;

/// <summary>Lets its widget jump up each time the view model gives the cue.</summary>
public sealed class PopBinder : Binder
{
    public required SourcePath path;

    protected override void OnBind() => Bind(path, Owner.Get<Pop>() ?? Owner.Add(new Pop()), nameof(Pop.Cue), Binding.ControlFlags.ResetTargetValue);
}
