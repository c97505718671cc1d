namespace Tallowen.Client.Ui;

/// <summary>Tells what costs money by what the player sees, so that no offer has to be announced.</summary>
public static class Prices
{
    private static readonly string[] Money = [.. new[] { CurrencyType.Gold, CurrencyType.Diamond }.Select(PlayerCharacter.ConvertMoneyTypeToIconName)];

    /// <summary>A coin or a diamond lies on its plate, or stands in the question that it answers. Cards without a plate only show a price.</summary>
    public static bool IsOn(SceneObject button)
    {
        if (button.Get<PlateGraphic>() is null) return false;
        var shown = new List<Graphic>();
        (button.GetAbove<Question>()?.Owner ?? button).GetAllBelow(shown, activeOnly: true);
        return shown.Exists(static graphic => graphic is ImageGraphic { Sprite: { } icon } && IsMoney(icon) || graphic is TextGraphic text && NamesMoney(text));
    }

    private static bool IsMoney(Sprite icon) => Money.Contains(icon.Name);

    private static bool NamesMoney(TextGraphic text)
    {
        foreach (ref readonly var letter in text.Letters)
            if (letter.Icon is { } icon && IsMoney(icon)) return true;
        return false;
    }
}
