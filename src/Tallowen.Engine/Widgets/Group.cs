namespace Tallowen.Engine.Widgets;

/// <summary>Fades or switches off a widget with all below it.</summary>
public sealed class Group : Component
{
    private float alpha = 1;
    private bool interactable = true;

    public float Alpha
    {
        get => alpha;
        set
        {
            if (alpha == value) return;
            alpha = value;
            Owner?.GetAbove<Canvas>()?.Touch();
        }
    }

    public bool Interactable
    {
        get => interactable;
        set
        {
            if (interactable == value) return;
            interactable = value;
            Owner?.GetAbove<Canvas>()?.Touch();
        }
    }

    /// <summary>While false, clicks and drags go to what lies behind.</summary>
    public bool TakesPointer { get; set; } = true;

    /// <summary>Whether no group here or above is off.</summary>
    public static bool Allows(SceneObject widget)
    {
        for (var at = widget; at is not null; at = at.Parent)
            if (at.Get<Group>() is { Interactable: false, Enabled: true }) return false;
        return true;
    }
}
