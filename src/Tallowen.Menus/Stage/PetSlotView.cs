namespace Tallowen.Menus.Stage;

/// <summary>Put beside a picture of <see cref="PetSlotSet.Pictures"/>, it lets the camera see for as long as the picture is shown.</summary>
public sealed class PetSlotView : Component
{
    /// <summary>0 for the first pet, 1 for the second.</summary>
    public int slot;

    private readonly List<PetSlot> slots = [];

    protected override void OnActivate() => See(true);

    protected override void OnDeactivate() => See(false);

    private void See(bool isSeen)
    {
        slots.Clear();
        Scene.FindAll(slots);
        foreach (var place in slots)
            if (place.index == slot) place.IsSeen = isSeen;
    }
}
