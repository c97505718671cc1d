namespace Tallowen.Client.Ui;

/// <summary>Opens the item's description beside the cell that was tapped; the cell's own command has filled it before.</summary>
public sealed class PopItemController : Component
{
    /// <summary>The button to listen to and the cell to stand beside; both are the widget itself when not set.</summary>
    public ButtonControl? popButton;
    public Rect? rootTransform;

    protected override void OnStart()
    {
        popButton ??= Owner.Get<ButtonControl>();
        rootTransform ??= Owner.Rect;
        if (popButton is not null) popButton.Clicked += PopInfoMessageBox;
    }

    private void PopInfoMessageBox()
    {
        if (rootTransform is not null) IItemInfoBox.Instance?.PopItemInfoMessageBox(rootTransform);
    }
}
