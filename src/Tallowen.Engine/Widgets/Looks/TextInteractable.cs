namespace Tallowen.Engine.Widgets.Looks;

/// <summary>Gives a button's label another colour while the button is off. It keeps its own until the first switch.</summary>
public sealed class TextInteractable : Component
{
    public Color NoramlColor = Color.White;
    public Color DisableColor = Color.White;
    public required Selectable targetButton;

    private TextGraphic? targetText;
    private TextColorState currentState;

    private enum TextColorState
    {
        Normal = 0,
        Disable = 1,
    }

    protected override void OnStart() => targetText = Owner.Get<TextGraphic>();

    protected override void OnUpdate(in FrameTime time)
    {
        var state = targetButton.Interactable ? TextColorState.Normal : TextColorState.Disable;
        if (state == currentState) return;
        currentState = state;
        if (targetText is not null) targetText.Color = state == TextColorState.Normal ? NoramlColor : DisableColor;
    }
}
