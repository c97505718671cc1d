namespace Tallowen.Engine.Widgets.Controls;

/// <summary>A widget that can be used; switched off, or below a <see cref="Group"/> that is off, it is grey and deaf.</summary>
public class Selectable : Component, IPointerDown, IPointerUp
{
    private bool interactable = true;

    public bool Interactable
    {
        get => interactable;
        set
        {
            if (interactable == value) return;
            interactable = value;
            Redraw();
        }
    }

    /// <summary>Switched on together with all groups above.</summary>
    public bool CanUse => interactable && IsActive && Group.Allows(Owner);

    /// <summary>Held down right now.</summary>
    public bool IsPressed { get; private set; }

    /// <summary>The mouse is over it.</summary>
    public bool IsHovered { get; private set; }

    /// <summary>Enter would press it.</summary>
    public bool IsAimedAt { get; private set; }

    /// <summary>When it was last touched or left, in real time, for the looks.</summary>
    internal double LookChangedAt { get; private set; } = -1;

    public virtual void OnPointerDown(PointerEvent pointer) => SetLook(CanUse, IsHovered);

    public virtual void OnPointerUp(PointerEvent pointer) => SetLook(false, IsHovered);

    internal void LetGo() => SetLook(false, IsHovered);

    internal void Hover(bool isOver) => SetLook(IsPressed, isOver);

    internal void AimAt(bool isAimedAt)
    {
        IsAimedAt = isAimedAt;
        if (Owner.GetAbove<Canvas>() is { } canvas) canvas.chosen = isAimedAt ? Owner : null;
        Redraw();
    }

    protected override void OnDeactivate()
    {
        SetLook(false, false);
        if (IsAimedAt) AimAt(false);
    }

    protected void Redraw() => Owner?.GetAbove<Canvas>()?.Touch();

    private void SetLook(bool isPressed, bool isHovered)
    {
        if (IsPressed == isPressed && IsHovered == isHovered) return;
        (IsPressed, IsHovered) = (isPressed, isHovered);
        LookChangedAt = Clock.RealTime;
        Redraw();
    }
}
