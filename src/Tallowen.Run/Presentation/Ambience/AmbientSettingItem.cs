namespace Tallowen.Run.Presentation.Ambience;

/// <summary>How one place looks: its air, and what falls or flies in it.</summary>
public sealed class AmbientSettingItem
{
    /// <summary>The name that levels and track pieces use.</summary>
    public required string style;
    public required Air air;

    /// <summary>What the air has become at the goal; null: it stays.</summary>
    public Air? laterAir;

    /// <summary>A screen effect of the camera, may be empty.</summary>
    public string sceneEffectName = "";

    /// <summary>The one that follows it half-way to the goal, may be empty.</summary>
    public string laterEffectName = "";
}
