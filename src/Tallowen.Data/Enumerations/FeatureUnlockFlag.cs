namespace Tallowen.Data.Enumerations;

/// <summary>Features of the game that are opened by playing.</summary>
[Flags]
public enum FeatureUnlockFlag
{
    None = 0,
    UnlockEndlessMode = 1,
}
