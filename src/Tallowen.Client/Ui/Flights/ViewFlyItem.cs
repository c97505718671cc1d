namespace Tallowen.Client.Ui.Flights;

/// <summary>An icon that waits, then flies along a bow to its counter.</summary>
public sealed class ViewFlyItem : Component
{
    /// <summary>Seconds of the flight.</summary>
    public float duration;

    /// <summary>How far the bow may bend to the sides, and how far upwards.</summary>
    public Vector2 handleInRange = new(-1, 1);
    public float constValue;

    /// <summary>Destroyed on arrival; otherwise only hidden.</summary>
    public bool isDestroy;
    public ImageGraphic? icon;
    public string valueConverterName = nameof(Engine.Binding.Controls.SpriteNameConverter);

    /// <summary>Seconds in which it can be seen at rest, and seconds that it waits for those before it.</summary>
    public float holdTime;
    public float delayTime;
    public bool enableScale;
    public Vector3 targetScale = Vector3.One;

    /// <summary>What each one of a burst is smaller than the one before.</summary>
    public Vector3 scaleOffset;
    public bool enableRotation;
    public Quaternion targetRotation = Quaternion.Identity;
    public bool ignoreTimeScale;

    /// <summary>Its number in the burst.</summary>
    public float indexOffset;

    private Timer timer;
    private Vector3 startPosition;
    private Vector3 targetPosition;
    private Vector3 currentHandleIn;
    private Action? completeAction;
    private FlyStateType flyState;

    private enum FlyStateType
    {
        None,
        Prepare,
        Flying,
        Delay,
    }

    /// <summary>Starts it from one place of the canvas to another.</summary>
    /// <param name="scrPosition">Where it begins.</param>
    /// <param name="destPosition">Where it lands.</param>
    /// <param name="action">Runs when it has landed.</param>
    /// <param name="enablePrepare">Lets it hold and wait first.</param>
    public void StartFlyingFromUI2UI(Vector3 scrPosition, Vector3 destPosition, Action? action, bool enablePrepare)
    {
        (startPosition, targetPosition, completeAction) = (scrPosition, destPosition, action);
        currentHandleIn = new Vector3(Rng.Looks.Between(handleInRange.X, handleInRange.Y), constValue, 0);
        Owner.WorldPosition = scrPosition;
        Enter(enablePrepare ? FlyStateType.Prepare : FlyStateType.Flying);
    }

    public void SetIcon(string iconName)
    {
        if (icon is not null) icon.Sprite = ValueConverterProvider.Instance.GetValueConverter(valueConverterName)?.Convert(iconName, typeof(Sprite)) as Sprite;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (flyState == FlyStateType.None) return;
        timer.Update(ignoreTimeScale || flyState == FlyStateType.Delay ? time.RealDelta : time.Delta);
        if (flyState == FlyStateType.Flying) Fly();
        else if (timer.IsEnd) Enter(flyState == FlyStateType.Prepare ? FlyStateType.Delay : FlyStateType.Flying);
    }

    private void Enter(FlyStateType state)
    {
        flyState = state;
        timer = new Timer(state switch { FlyStateType.Prepare => holdTime, FlyStateType.Delay => delayTime, _ => duration });
        if (state == FlyStateType.Flying) Owner.Scale = Vector3.One - (scaleOffset * indexOffset);
    }

    private void Fly()
    {
        var share = timer.NormalizedTime;
        Owner.WorldPosition = CubicBezier.Bezier(startPosition + currentHandleIn, startPosition, targetPosition, targetPosition, share);
        if (enableScale) Owner.Scale = Maths.Lerp(Vector3.One, targetScale, share);
        if (enableRotation) Owner.Rotation = Quaternion.Lerp(Owner.Rotation, targetRotation, share);
        if (!timer.IsEnd) return;

        flyState = FlyStateType.None;
        completeAction?.Invoke();
        if (isDestroy) Owner.Destroy();
        else Owner.Active = false;
    }
}
