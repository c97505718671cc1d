namespace Tallowen.Menus.Stage;

/// <summary>Shows the pet that runs in this place, while anybody looks.</summary>
public sealed class PetSlot : Component
{
    /// <summary>0 for the first pet, 1 for the second.</summary>
    public int index;
    public required SceneObject eye;

    private PetBuilder builder = null!;

    public bool IsSeen
    {
        get => eye.Active;
        set => eye.Active = value;
    }

    protected override void OnCreate() => builder = Owner.Get<PetBuilder>()!;

    protected override void OnUpdate(in FrameTime time)
    {
        if (!IsSeen) return;
        var bag = BagManager.Instance;
        if ((index == 0 ? bag.CurrentPetItem : bag.CurrentSecondPetItem) is { } pet) builder.Build(pet);
        else builder.RemoveModel();
    }
}
