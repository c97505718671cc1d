namespace Tallowen.Engine.Widgets.Descriptions;

/// <summary>Holds other widgets, with a plate behind them or without.</summary>
public sealed class Panel(string name = "Panel") : Widget(name)
{
    /// <summary>The plate; null shows nothing.</summary>
    public Skin? Skin { get; init; }

    /// <summary>Of the plate's corners.</summary>
    public float Radius { get; init; } = 45;

    /// <summary>Cuts off what reaches out.</summary>
    public bool Masks { get; init; }

    protected override void Make(SceneObject owner)
    {
        if (Skin is not null) owner.Add(new PlateGraphic { Skin = Skin, Radius = Radius });
        if (Masks) owner.Add(new Mask());
    }
}
