namespace Tallowen.Data.Tables;

/// <summary>How the menus describe the way a weapon attacks.</summary>
public sealed class AttackData
{
    public string Title { get; init; } = "";

    public string Description { get; init; } = "";

    public string IconName { get; init; } = "";
}
