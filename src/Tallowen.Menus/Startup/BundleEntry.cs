namespace Tallowen.Menus.Startup;

/// <summary>A table that a content bundle brings.</summary>
public sealed class BundleEntry
{
    /// <summary>Below the bundles' folder.</summary>
    public string File { get; init; } = "";

    /// <summary>Hexadecimal; what doesn't match is not used.</summary>
    public string Sha256 { get; init; } = "";

    /// <summary>The class of the table.</summary>
    public string Type { get; init; } = "";
}
