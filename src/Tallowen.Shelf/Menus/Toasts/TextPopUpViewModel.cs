namespace Tallowen.Menus.Toasts;

/// <summary>One text that a screen lets pop up.</summary>
public sealed class TextPopUpViewModel : ScreenModel
{
    public BoolEvent PopUpEvent { get; } = new();

    public string TextContent { get; private set => SetProperty(ref field, value); } = "";

    public void TextPopUp(string text)
    {
        PopUpEvent.Invoke(true);
        TextContent = text;
    }
}
