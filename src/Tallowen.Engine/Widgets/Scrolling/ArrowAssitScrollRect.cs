namespace Tallowen.Engine.Widgets.Scrolling;

/// <summary>Two arrows that move a view step by step; each is grey at its end.</summary>
public sealed class ArrowAssitScrollRect : Component
{
    private const float AtEnd = 0.001f;

    /// <summary>As a share of the way from one end to the other.</summary>
    public float moveStep;

    /// <summary>Seconds that a step takes.</summary>
    public float stepTime;

    /// <summary>The one beside this component when not set.</summary>
    public ScrollControl? scrollRect;

    /// <summary>Leads to 1: the right or upper end.</summary>
    public ButtonControl? positiveButton;
    public ButtonControl? negativeButton;

    private Timer timer;
    private MoveDirection direction;
    private float targetNormalPosition;

    private enum MoveDirection
    {
        None = 0,
        PositiveDirection = -1,
        NegativeDirection = 1,
    }

    private float Position
    {
        get => scrollRect!.horizontal ? scrollRect.NormalizedPosition.X : scrollRect.vertical ? scrollRect.NormalizedPosition.Y : 0;
        set
        {
            if (scrollRect!.horizontal) scrollRect.NormalizedPosition = scrollRect.NormalizedPosition with { X = value };
            else if (scrollRect.vertical) scrollRect.VerticalNormalizedPosition = value;
        }
    }

    public void PositiveDirectionMove() => Move(MoveDirection.PositiveDirection, end: 1, moveStep);

    public void NegativeDirectionMove() => Move(MoveDirection.NegativeDirection, end: 0, -moveStep);

    public void CheckMoveButtonState()
    {
        if (positiveButton is null || negativeButton is null) return;
        positiveButton.Interactable = MathF.Abs(Position - 1) >= AtEnd;
        negativeButton.Interactable = MathF.Abs(Position) >= AtEnd;
    }

    protected override void OnStart()
    {
        timer = new Timer(stepTime);
        scrollRect ??= Owner.Get<ScrollControl>()!;
        scrollRect.Changed += UpdateButtonState;
        if (positiveButton is not null) positiveButton.Clicked += PositiveDirectionMove;
        if (negativeButton is not null) negativeButton.Clicked += NegativeDirectionMove;
        CheckMoveButtonState();
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (direction == MoveDirection.None) return;
        timer.Update();
        Position = Maths.Lerp(Position, targetNormalPosition, timer.NormalizedTime);
        if (!timer.IsEnd) return;
        direction = MoveDirection.None;
        timer.Reset();
        TakeDrags(true);
    }

    protected override void OnDestroy()
    {
        if (scrollRect is not null) scrollRect.Changed -= UpdateButtonState;
        if (positiveButton is not null) positiveButton.Clicked -= PositiveDirectionMove;
        if (negativeButton is not null) negativeButton.Clicked -= NegativeDirectionMove;
    }

    private void Move(MoveDirection towards, float end, float step)
    {
        if (direction != MoveDirection.None || MathF.Abs(Position - end) < AtEnd) return;
        targetNormalPosition = Maths.Clamp01(Position + step);
        direction = towards;
        TakeDrags(false);
    }

    /// <summary>Nobody pulls at the view while it steps.</summary>
    private void TakeDrags(bool takes)
    {
        if (scrollRect!.Owner.Get<Graphic>() is { } surface) surface.takesPointer = takes;
    }

    private void UpdateButtonState(Vector2 position) => CheckMoveButtonState();
}
