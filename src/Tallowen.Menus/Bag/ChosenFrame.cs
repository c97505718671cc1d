namespace Tallowen.Menus.Bag;

/// <summary>Shows the golden frame of the cell whose entry is looked at.</summary>
public sealed class ChosenFrame : Component
{
    protected override void OnUpdate(in FrameTime time)
    {
        if (Owner.Find("Chosen") is { } frame && Owner.GetAbove<IDataContext>() is { Source: { } entry })
            frame.Active = entry == GameBag?.SelectedItem;
    }

    private static GameBagViewModel? GameBag => Scene.Find<GameBagViewModel>();
}
