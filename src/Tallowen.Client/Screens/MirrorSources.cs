namespace Tallowen.Client.Screens;

/// <summary>Lets the widgets of a scene show the player himself, his belongings and his progress.</summary>
[Order(FrameOrder.Screens)]
public sealed class MirrorSources : Component
{
    private readonly List<object> added = [];

    protected override void OnCreate()
    {
        Offer(PlayerCharacter.Instance, PlayerCharacter.BindingName);
        Offer(BagManager.Instance, BagManager.GameBagManagerString);
        Offer(GameStateManager.Instance, GameStateManager.GameStateManagerString);
    }

    protected override void OnDestroy()
    {
        foreach (var mirror in added) BindUtility.RemoveSource(mirror);
    }

    private void Offer(object mirror, string name)
    {
        if (BindingManager.Instance.GetSource(name) is not null) return;
        BindUtility.AddSource(mirror, name);
        added.Add(mirror);
    }
}
