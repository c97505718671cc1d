namespace Tallowen.Run.Panels;

/// <summary>Sends what is on a card to its counter, where it is paid; the card may be gone by then.</summary>
public sealed class RewardFlight : CueBinder
{
    protected override void OnCue()
    {
        if (Owner.GetAbove<IDataContext>()?.Source is not RewardItemModel { FlyFinishCommand: { } arrive }) return;
        var middle = Owner.Rect!.Area.Center;
        if (GameElementSplineMove.Instance is { } flights && flights.CanFlying() && GameGUIInstance.Instance?.goldTarget is { } gold)
            flights.CreateSplineMoveItemInGUISpace(CollectableTemplates.FlyingCoin, new(middle, 5), gold, arrive.Execute, null);
        else arrive.Execute();
    }
}
