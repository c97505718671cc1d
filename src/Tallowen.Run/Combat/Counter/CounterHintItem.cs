namespace Tallowen.Run.Combat.Counter;

/// <summary>One arrow of a row of swipes.</summary>
public sealed class CounterHintItem : Component
{
    private const float Due = 1.3f;

    /// <summary>One for each state.</summary>
    public Skin[] background = [Skin.Grey, Skin.Green, Skin.Pink];
    public required PlateGraphic button;

    /// <summary>Points the way.</summary>
    public required SceneObject rotationItem;

    public void Show(CounterHintController.HintState state)
    {
        button.Skin = background[(int)state];
        SetDue(false);
    }

    /// <summary>The one to be answered now is larger, and gold.</summary>
    public void SetDue(bool isDue)
    {
        if (isDue) button.Skin = Skin.Gold;
        Owner.Scale = new(isDue ? Due : 1);
    }
}
