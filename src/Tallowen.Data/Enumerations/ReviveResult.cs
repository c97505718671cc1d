namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of reviving a fallen runner.</summary>
public enum ReviveResult
{
    Success,
    NotEnoughGold,
    NotEnoughRuble,
    Fail,
}
