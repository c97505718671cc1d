/*
 * Binds the viewer's current and default index straight to paths, and writes the current one back
 * when the viewer raises Changed. A third path supplies a BoolEvent, whose cues go through
 * OnSwitch to the viewer's page handlers. The binding of the current index is kept in a field
 * because OnPageChanged needs it for the way back.
 */
using Tallowen.Engine.Widgets.Pages;

namespace Tallowen.Engine.Binding.Controls;

/// <summary>Ties the current page to the view model, both ways, and lets it turn pages.</summary>
public sealed class PageViewerBinder : Binder
{
    public required SourcePath sourcePath;
    public SourcePath? defaultSourcePath;

    private PageViewer? target;
    private Binding? currentIndexBinding;
    private BoolEvent? triggerEvent;

    /// <summary>A <see cref="BoolEvent"/>: true turns to the page before, false to the one after.</summary>
    public SourcePath? SwitchBoolSourcePath { get; set; }

    public BoolEvent? TriggerEvent
    {
        set
        {
            // Without this a replaced event would go on turning pages here.
            if (triggerEvent is not null) triggerEvent.Raised -= OnSwitch;
            triggerEvent = value;
            if (triggerEvent is not null) triggerEvent.Raised += OnSwitch;
        }
    }

    protected override void OnBind()
    {
        target = Require<PageViewer>("Require PageViewer Component");
        if (target is null) return;
        target.Changed += OnPageChanged;
        currentIndexBinding = Bind(sourcePath, target, nameof(PageViewer.CurrentIndex));
        Bind(SwitchBoolSourcePath, this, nameof(TriggerEvent), Binding.ControlFlags.ResetTargetValue);
        Bind(defaultSourcePath, target, nameof(PageViewer.DefaultIndex));
    }

    protected override void OnDestroy()
    {
        if (target is not null) target.Changed -= OnPageChanged;
        base.OnDestroy();
    }

    private void OnPageChanged() => WriteBack(currentIndexBinding);

    private void OnSwitch(bool isNext)
    {
        // True calls SwitchNextPageHandler and false SwitchPrePageHandler.
        if (isNext) target!.SwitchNextPageHandler();
        else target!.SwitchPrePageHandler();
    }
}
