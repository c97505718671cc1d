namespace Tallowen.Menus.HeroMenu;

/// <summary>Short texts about what things cost and how they grow.</summary>
public static class ItemTexts
{
    /// <summary>Icon and number, as all prices are written.</summary>
    public static string Price(string icon, int price) => Format.Safe(GameDataSet.GetHintText("BtnBuyEmojiText"), icon, $"{price:#,0}");

    /// <summary>A figure now, and after the next step when there is one.</summary>
    public static string Growth(string caption, string now, string next) =>
        $"{caption} <color=#7A3FE0>{now}</color>" + (next.Length == 0 ? "" : $" <quad name=Ui_ToNext size=0.8 /> <color=#178A3C>{next}</color>");

    /// <summary>Says why a request was refused, unless it was for want of money: a box that offers some has said so.</summary>
    public static void TellRefusal(InventoryResult result)
    {
        if (result is not (InventoryResult.NotEnoughGold or InventoryResult.NotEnoughRuble)) Tell(result);
    }

    public static void Tell(InventoryResult result)
    {
        if (result != InventoryResult.Success) IToast.Instance?.ShowGeneralText(GameDataSet.Instance.GetInventoryResultHintText(result));
    }
}
