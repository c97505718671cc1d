using Tallowen.Engine.Binding;

namespace Tallowen.Engine.Widgets.Descriptions;

/// <summary>Holds other widgets, with a plate behind them or without.</summary>
public sealed class Panel(string name = "Panel") : Widget(name)
{
    /// <summary>The plate; null shows nothing. It can follow a path, as rows do that change with their state.</summary>
    public Bound<Skin> Skin { get; init; }

    /// <summary>Of the plate's corners.</summary>
    public float Radius { get; init; } = 45;

    /// <summary>Cuts off what reaches out.</summary>
    public bool Masks { get; init; }

    protected override void Make(SceneObject owner)
    {
        if (Skin.IsPath || Skin.Value is not null) AddPlate(owner, Skin, Radius);
        if (Masks) owner.Add(new Mask());
    }
}
