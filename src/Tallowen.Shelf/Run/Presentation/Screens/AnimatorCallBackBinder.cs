/*
 * Ties three moments of an animation to three commands that a view model can supply. OnBind finds
 * the callback component, hands it one delegate for each moment and then binds the command
 * properties which those delegates read. Without a callback component nothing is bound at all.
 */
namespace Tallowen.Run.Presentation.Screens;

/// <summary>Runs commands of the view model at certain moments of an animation.</summary>
public sealed class AnimatorCallBackBinder : Binder
{
    public SourcePath? startEventSourcePath;
    public SourcePath? processEventSourcePath;
    public SourcePath? endEventSourcePath;

    /// <summary>The one beside this component when not set.</summary>
    public AnimationEventCallback? animatorCallBack;

    public ICommand? StartEventCommand { get; set; }

    public ICommand? ProcessEventCommand { get; set; }

    public ICommand? EndEventCommand { get; set; }

    protected override void OnBind()
    {
        animatorCallBack ??= Require<AnimationEventCallback>("Require AnimationEventCallback Component");
        if (animatorCallBack is null) return;
        // The lambda reads the property when the moment comes, not now, so the binding below may
        // fill or exchange the command later. Plain assignment replaces a handler that was set
        // here before.
        animatorCallBack.startEvent = () => Run(StartEventCommand);
        animatorCallBack.processEvent = () => Run(ProcessEventCommand);
        animatorCallBack.endEvent = () => Run(EndEventCommand);
        Bind(startEventSourcePath, this, nameof(StartEventCommand));
        Bind(processEventSourcePath, this, nameof(ProcessEventCommand));
        Bind(endEventSourcePath, this, nameof(EndEventCommand));
    }
}
