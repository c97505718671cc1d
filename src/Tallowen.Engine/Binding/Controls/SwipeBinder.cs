/*
 * Turns four actions of a SwipePanel, left, right, begin and end of a drag, into commands. The
 * bindings fill the command properties, and the panel's actions run whatever command the matching
 * property holds.
 */
using Tallowen.Core.Binding;
using Tallowen.Engine.Widgets.Pages;

namespace Tallowen.Engine.Binding.Controls;

/// <summary>Runs commands of the view model while a finger swipes over a panel.</summary>
public sealed class SwipeBinder : Binder
{
    public SourcePath? beginDragPath;
    public SourcePath? sourcePathLeft;
    public SourcePath? sourcePathRight;
    public SourcePath? endDragPath;

    public ICommand? LeftCommand { get; set; }

    public ICommand? RightCommand { get; set; }

    public ICommand? BeginCommond { get; set; }

    public ICommand? EndCommond { get; set; }

    protected override void OnBind()
    {
        if (Require<SwipePanel>("Require SwipePanel Component") is not { } swipe) return;
        // The lambdas read the property when the action is raised, not here, so they can be tied
        // before the commands are bound and also follow a later replacement.
        swipe.LeftRoteAction += () => Run(LeftCommand);
        swipe.RightRoteAction += () => Run(RightCommand);
        swipe.BeginDragAction += () => Run(BeginCommond);
        swipe.EndDragAction += () => Run(EndCommond);
        Bind(sourcePathLeft, this, nameof(LeftCommand));
        Bind(sourcePathRight, this, nameof(RightCommand));
        Bind(beginDragPath, this, nameof(BeginCommond));
        Bind(endDragPath, this, nameof(EndCommond));
    }
}
