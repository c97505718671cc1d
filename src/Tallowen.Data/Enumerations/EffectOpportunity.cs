namespace Tallowen.Data.Enumerations;

/// <summary>When a power-up takes effect.</summary>
public enum EffectOpportunity
{
    GameBegin,
    GameOver,
}
