namespace Tallowen.Engine.Binding.Controls;

/// <summary>Switches controls on and off with a property.</summary>
public sealed class InteractableBinder : Binder
{
    public required SourcePath path;

    /// <summary>By default the control beside this binder.</summary>
    public Selectable[] targets = [];

    public bool Interactable
    {
        set
        {
            foreach (var target in targets) target.Interactable = value;
        }
    }

    protected override void OnBind()
    {
        if (targets.Length == 0 && Owner.Get<Selectable>() is { } own) targets = [own];
        Bind(path, this, nameof(Interactable));
    }
}
