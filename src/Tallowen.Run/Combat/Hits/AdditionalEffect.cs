namespace Tallowen.Run.Combat.Hits;

/// <summary>What a hit does besides hurting.</summary>
public enum AdditionalEffect
{
    None,
    PerfectAttack,

    /// <summary>What it knocks away drops coins.</summary>
    DropCoinAttack,
    DizzyAttack,

    /// <summary>Throws the runner back instead of letting him sink down.</summary>
    BackCrash,
}
