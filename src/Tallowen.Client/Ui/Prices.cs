namespace Tallowen.Client.Ui;

/// <summary>Tells what costs money or tea by what the player sees, so that no offer has to be announced.</summary>
public static class Prices
{
    private static readonly string[] Money = [.. new[] { CurrencyType.Gold, CurrencyType.Diamond }.Select(PlayerCharacter.ConvertMoneyTypeToIconName)];
    private static readonly string[] Tea = [ItemText.HeartIcon];

    /// <summary>A coin or a diamond lies on its plate, or stands in the question that it answers. Cards without a plate only show a price.</summary>
    public static bool IsOn(SceneObject button) => Shows(button, Money);

    /// <summary>The same for a cup of tea.</summary>
    public static bool TakesTea(SceneObject button) => Shows(button, Tea);

    private static bool Shows(SceneObject button, string[] icons)
    {
        if (button.Get<PlateGraphic>() is null) return false;
        var shown = new List<Graphic>();
        (button.GetAbove<Question>()?.Owner ?? button).GetAllBelow(shown, activeOnly: true);
        return shown.Exists(
            graphic => graphic is ImageGraphic { Sprite: { } icon } && icons.Contains(icon.Name) || graphic is TextGraphic text && Names(text, icons));
    }

    private static bool Names(TextGraphic text, string[] icons)
    {
        foreach (ref readonly var letter in text.Letters)
            if (letter.Icon is { } icon && icons.Contains(icon.Name)) return true;
        return false;
    }
}
