namespace Tallowen.Menus.Guide;

/// <summary>What every new player is led through, one after the other.</summary>
public enum GuideStageType
{
    None,
    ChallengeLevel1,
    CharacterPanel,
    WeaponPanel,
    ChallengeLevel2,

    /// <summary>He has been shown everything.</summary>
    MaxCount,
}
