using Tallowen.Engine.Art;

namespace Tallowen.Engine.Desktop;

/// <summary>How the window opens.</summary>
public sealed record WindowSettings
{
    public string Title { get; init; } = "再跑一回";

    public int Width { get; init; } = 1280;

    public int Height { get; init; } = 720;

    /// <summary>Null lets the game find out what the machine can do.</summary>
    public Quality? Quality { get; init; }

    /// <summary>Frames of play in the time of one.</summary>
    public float Speed { get; init; } = 1;

    /// <summary>The file of the picture that is shown while a scene is made.</summary>
    public string Cover { get; init; } = Path.Combine(Application.ContentFolder, "pictures", "Title.jpg");

    /// <summary>What of that picture is never cut off at the sides.</summary>
    public Focus? CoverFocus { get; init; }

    /// <summary>The painting of who rides on the bar meanwhile.</summary>
    public string Rider { get; init; } = "Icon_PET_Kettle";

    /// <summary>Where the last picture is saved, or null.</summary>
    public string? Screenshot { get; init; }
}
