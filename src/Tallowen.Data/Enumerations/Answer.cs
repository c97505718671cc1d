namespace Tallowen.Data.Enumerations;

/// <summary>Letters of the answers to a quiz question.</summary>
public enum Answer
{
    A,
    B,
    C,
    D,
}
