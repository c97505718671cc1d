namespace Tallowen.Engine.Binding.Controls;

/// <summary>Ties a widget with pages to the view model, tells it when a page has come, and lets it ask for the current one.</summary>
public sealed class StoryModelPageBinder : Binder
{
    public SourcePath? childCountSourcePath;
    public SourcePath? pageSourcePath;
    public SourcePath? nodeSourcePath;
    public SourcePath? pageBgNameSourcePath;

    /// <summary>The command to run when a page has come.</summary>
    public SourcePath? rollDoneSourcePath;

    /// <summary>A <see cref="BoolEvent"/>: true moves to the current page.</summary>
    public SourcePath? scrollPageSourcePath;

    private IStoryModelPage? target;
    private BoolEvent? rollPageEvent;

    public ICommand? Command { get; set; }

    public BoolEvent? RollPageEvent
    {
        get => rollPageEvent;
        set
        {
            if (rollPageEvent is not null) rollPageEvent.Raised -= RollBackListener;
            rollPageEvent = value;
            if (rollPageEvent is not null) rollPageEvent.Raised += RollBackListener;
        }
    }

    protected override void OnBind()
    {
        target = Require<IStoryModelPage>("Require IStoryModelPage Component");
        if (target is null) return;
        target.RollDoneEvent += OnRollDone;
        Bind(childCountSourcePath, target, nameof(IStoryModelPage.ContentChildCount));
        Bind(pageSourcePath, target, nameof(IStoryModelPage.CurrentPage));
        Bind(nodeSourcePath, target, nameof(IStoryModelPage.CurrentNode));
        Bind(pageBgNameSourcePath, target, nameof(IStoryModelPage.BgPrefabName));
        Bind(rollDoneSourcePath, this, nameof(Command));
        Bind(scrollPageSourcePath, this, nameof(RollPageEvent));
    }

    protected override void OnDestroy()
    {
        if (target is not null) target.RollDoneEvent -= OnRollDone;
        RollPageEvent = null;
        base.OnDestroy();
    }

    private void OnRollDone() => Run(Command);

    private void RollBackListener(bool value)
    {
        if (value) target!.ScrollPage();
    }
}
