namespace Tallowen.Run.Hud;

/// <summary>A gain that pops up beside the road.</summary>
public sealed class ScoreAddItem : BindableObject
{
    /// <summary>Seconds that it stays.</summary>
    internal float timer;

    public int Score { get; set => SetProperty(ref field, value); }

    /// <summary>Stands behind the score.</summary>
    public string ScoreExtra { get; set => SetProperty(ref field, value); } = "";

    public bool EnableIcon { get; set => SetProperty(ref field, value); }

    public string IconName { get; set => SetProperty(ref field, value); } = "";

    /// <summary>Its lower left and upper right corner, in canvas units.</summary>
    public Vector2 ItemOffsetMin { get; set => SetProperty(ref field, value); }

    public Vector2 ItemOffsetMax { get; set => SetProperty(ref field, value); }
}
