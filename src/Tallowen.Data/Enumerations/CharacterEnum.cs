/*
 * Numbers heroes 1 to 5, leaving the default 0 for None.
 */
namespace Tallowen.Data.Enumerations;

/// <summary>The five heroes.</summary>
public enum CharacterEnum
{
    None,
    MC_PAV,
    MC_REN,
    MC_OB,
    MC_MIL,
    MC_TUD,
}
