namespace Tallowen.Menus.Costumes;

/// <summary>How much longer something met on the road lasts with what the hero wears, now and with the chosen piece.</summary>
public sealed record ExtraFigure(string Icon, string Name, string Now, string Next)
{
    public static readonly ExtraFigure None = new("", "", "", "");

    public static ExtraFigure Of(GamePickUpItemModel? pickUp, bool isWorn) => pickUp is null
        ? None
        : new(
            pickUp.IconName, pickUp.Name, $"{pickUp.CurrentValue:0.##}秒",
            isWorn || pickUp.CompareValueState == CompareState.Equal ? "" : $"{pickUp.NextValue:0.##}");
}
