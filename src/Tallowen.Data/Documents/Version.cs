namespace Tallowen.Data.Documents;

/// <summary>The format in which a save was written.</summary>
public sealed class Version
{
    public const string CurrentVersion = "1.0.0";

    public string? saveVersion;
}
