namespace Tallowen.Client.Ui.Flights;

/// <summary>Lets icons fly from its widget to a counter when the view model gives the cue, and runs a command for each that lands.</summary>
public sealed class ViewFlyItemBinder : Binder
{
    public required SourcePath sourcePath;
    public SourcePath? callbackPath;
    public SourcePath? iconNamePath;
    public SourcePath? targetTypePath;

    /// <summary>They come from the counter to the widget.</summary>
    public bool reverseMove;

    /// <summary>Has a <see cref="ViewFlyItem"/>.</summary>
    public required Template prefab;

    /// <summary>How many there are: at least the first, fewer than the second.</summary>
    public int spawnNumberMin;
    public int spawnNumberMax;

    /// <summary>They fly over the screen, not in the world.</summary>
    public bool uiElement = true;

    /// <summary>How far they are scattered when they appear.</summary>
    public float positionRange;

    /// <summary>Seconds between two of them.</summary>
    public float holdSpan;

    /// <summary>Seconds between this widget and the one beside it.</summary>
    public float neighbourSpan;

    /// <summary>Units a second.</summary>
    public float moveSpeed = 10;
    public Vector3 offset;

    /// <summary>Played for each that lands.</summary>
    public ParticleEffect? endFx;

    private AnimatorTrigger? triggerEvent;

    public TargetType TargetType { get; set; }

    public string IconName { get; set; } = "";

    public ICommand? FlyDoneCommand { get; set; }

    public AnimatorTrigger? TriggerEvent
    {
        get => triggerEvent;
        set
        {
            if (triggerEvent is not null) triggerEvent.SetEvent -= DoFly;
            triggerEvent = value;
            if (triggerEvent is not null) triggerEvent.SetEvent += DoFly;
        }
    }

    public void DoFly()
    {
        // What isn't seen has nothing to let fly.
        if (!Owner.ActiveInScene || ItemFlyManager.Instance is not { } manager || manager.GetTarget(TargetType) is null) return;
        var count = Rng.Looks.Next(spawnNumberMin, spawnNumberMax);
        var target = manager.GetTargetPosition(TargetType);
        for (var i = 0; i < (count == 0 ? 1 : count); i++) Start(manager, target, i);
    }

    protected override void OnBind()
    {
        Bind(callbackPath, this, nameof(FlyDoneCommand));
        Bind(iconNamePath, this, nameof(IconName));
        Bind(targetTypePath, this, nameof(TargetType));
        Bind(sourcePath, this, nameof(TriggerEvent));
    }

    protected override void OnDestroy()
    {
        TriggerEvent = null;
        base.OnDestroy();
    }

    private void Start(ItemFlyManager manager, Vector3 target, int index)
    {
        var icon = prefab.Make(parent: uiElement ? manager.flyItemParent : null);
        if (uiElement) icon.Scale = Vector3.One;
        if (icon.Get<ViewFlyItem>() is not { } item) return;

        var home = ItemFlyManager.MiddleOf(Owner);
        icon.WorldPosition = home + (Rng.Looks.InSphere() * positionRange);
        item.delayTime = (index * holdSpan) + (Owner.Index * neighbourSpan);
        item.indexOffset = index;

        // Nobody would let it fly again.
        item.isDestroy = true;
        item.duration = Math.Clamp(Vector3.Distance(icon.WorldPosition, target) / moveSpeed, 0, manager.maxFlyDuration);
        if (iconNamePath is not null) item.SetIcon(IconName);
        if (reverseMove) item.StartFlyingFromUI2UI(target + offset, home + offset, Land, enablePrepare: true);
        else item.StartFlyingFromUI2UI(icon.WorldPosition + offset, target + offset, Land, enablePrepare: true);
    }

    private void Land()
    {
        // The widget may have gone while it flew; whoever waits for it is told all the same.
        if (endFx is { IsDestroyed: false })
        {
            endFx.Clear();
            endFx.Play();
        }

        Run(FlyDoneCommand);
    }
}
