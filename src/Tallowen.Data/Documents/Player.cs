/*
 * Holds a player's saved state in two places. The properties with a Mark call live in a
 * PlayerMessage, and their setters store a value only if Mark returns true; the plain properties
 * live in this object and, apart from the hearts, don't reach the message. GetMessageBuffer joins
 * the hearts to the message on its first call, then serializes it into a fresh buffer for the
 * screens. So Heart has to be in place before that first call.
 */
using Tallowen.Data.Messages;

namespace Tallowen.Data.Documents;

/// <summary>The saved player: what the screens know of him, and the counters and dates that only the rules keep.</summary>
public sealed class Player : MarkableObject
{
    private readonly PlayerMessage message = new();
    private bool messageAssembled;

    /// <summary>Normal pet draws since the last special one.</summary>
    public int SpecialNormalPetCounter { get; set; }

    public DateTime FreeNormalPetDateTime { get; set; }

    /// <summary>Advanced pet draws since the last special one.</summary>
    public int SpecialAdvancePetCounter { get; set; }

    public DateTime FreeAdvancePetDateTime { get; set; }

    /// <summary>Diamonds in his purse that he has bought: all others are paid out first.</summary>
    public long BoughtDiamonds { get; set; }

    /// <summary>
    /// A new player has the default DateTime here, the earliest there is, so with a day slot of 24
    /// hours TimeUtility.IsNewDay(LastLogin, now) is true for him.
    /// </summary>
    public DateTime LastLogin { get; set; }

    public int TutorialState { get; set; }

    public bool OpenTutorialPetGachabox { get; set; }

    public bool OpenTutorialNormalGachabox { get; set; }

    /// <summary>
    /// The wrapper whose Message becomes PlayerHeart. Replacing it after the first GetMessageBuffer
    /// leaves the message with the heart that was joined then.
    /// </summary>
    public PlayerHeart Heart { get; set; } = new();

    public long PlayerRank { get; set; }

    public PlayerLoginState LoginState { get; set; }

    public uint TriggerTutorialState { get; set; }

    public QuestionGroup LastGroup { get; set; }

    public int LevelTutorialState { get; set; }

    /// <summary>
    /// Mark gets the old value, the new one and a number, and only the number tells it which
    /// property is meant. No two setters here share one; 0 to 27 are taken, so a new property needs
    /// another.
    /// </summary>
    public string? UserID { get => message.UserID; set { if (Mark(message.UserID, value, 0)) message.UserID = value; } }
    public string? Username { get => message.Username; set { if (Mark(message.Username, value, 1)) message.Username = value; } }
    public string? UserIcon { get => message.UserIcon; set { if (Mark(message.UserIcon, value, 2)) message.UserIcon = value; } }
    /// <summary>
    /// With 100 in the purse, Gold += 20 reads 100 through the getter, calls Mark(100, 120, 3) and
    /// stores 120 if that returns true.
    /// </summary>
    public long Gold { get => message.Gold; set { if (Mark(message.Gold, value, 3)) message.Gold = value; } }
    /// <summary>
    /// BoughtDiamonds counts a part of this sum but is a separate property. Assigning one leaves
    /// the other as it was, so whoever adds or pays out diamonds has to keep both in step.
    /// </summary>
    public long Diamond { get => message.Diamond; set { if (Mark(message.Diamond, value, 4)) message.Diamond = value; } }

    public string? SelectedCharacter
    {
        get => message.SelectedCharacter;
        set { if (Mark(message.SelectedCharacter, value, 5)) message.SelectedCharacter = value; }
    }

    public string? SelectedPet { get => message.SelectedPet; set { if (Mark(message.SelectedPet, value, 6)) message.SelectedPet = value; } }

    public string? SecondSelectedPet
    {
        get => message.SecondSelectedPet;
        set { if (Mark(message.SecondSelectedPet, value, 7)) message.SecondSelectedPet = value; }
    }

    public string? SecondSelectedCharacter
    {
        get => message.SecondSelectedCharacter;
        set { if (Mark(message.SecondSelectedCharacter, value, 8)) message.SecondSelectedCharacter = value; }
    }

    /// <summary>
    /// Stores the points only; Level doesn't follow from them and is assigned on its own.
    /// </summary>
    public int Experience { get => message.Experience; set { if (Mark(message.Experience, value, 9)) message.Experience = value; } }
    public int Level { get => message.Level; set { if (Mark(message.Level, value, 10)) message.Level = value; } }
    public int ActivityValue { get => message.ActivityValue; set { if (Mark(message.ActivityValue, value, 11)) message.ActivityValue = value; } }
    public int AchievementValue { get => message.AchievementValue; set { if (Mark(message.AchievementValue, value, 12)) message.AchievementValue = value; } }
    public DateTime LastSignTime { get => message.LastSignTime; set { if (Mark(message.LastSignTime, value, 13)) message.LastSignTime = value; } }
    public int SignDays { get => message.SignDays; set { if (Mark(message.SignDays, value, 14)) message.SignDays = value; } }
    public DailyRewardType SignStage { get => message.SignStage; set { if (Mark(message.SignStage, value, 15)) message.SignStage = value; } }
    public int VipLevel { get => message.VipLevel; set { if (Mark(message.VipLevel, value, 16)) message.VipLevel = value; } }
    public int LevelTicketCount { get => message.LevelTicketCount; set { if (Mark(message.LevelTicketCount, value, 17)) message.LevelTicketCount = value; } }

    public int LevelChallengeResetMax
    {
        get => message.LevelChallengeResetMax;
        set { if (Mark(message.LevelChallengeResetMax, value, 18)) message.LevelChallengeResetMax = value; }
    }

    public int DailyLevelChallengeResetCount
    {
        get => message.DailyLevelChallengeResetCount;
        set { if (Mark(message.DailyLevelChallengeResetCount, value, 19)) message.DailyLevelChallengeResetCount = value; }
    }

    public FeatureUnlockFlag FeatureUnlock { get => message.FeatureUnlock; set { if (Mark(message.FeatureUnlock, value, 20)) message.FeatureUnlock = value; } }
    public long EndlessScore { get => message.EndlessScore; set { if (Mark(message.EndlessScore, value, 21)) message.EndlessScore = value; } }

    public LadderTournamentGroup CurrentLadderGroup
    {
        get => message.CurrentLadderGroup;
        set { if (Mark(message.CurrentLadderGroup, value, 22)) message.CurrentLadderGroup = value; }
    }

    public long LadderScore { get => message.LadderScore; set { if (Mark(message.LadderScore, value, 23)) message.LadderScore = value; } }

    public int GeneralUpgradeLevel
    {
        get => message.GeneralUpgradeLevel;
        set { if (Mark(message.GeneralUpgradeLevel, value, 24)) message.GeneralUpgradeLevel = value; }
    }

    /// <summary>
    /// Number 27 stands ahead of 25 and 26: the numbers belong to the properties, not to the order
    /// of the lines, so moving a line must not change its number.
    /// </summary>
    public int CacheLevelID { get => message.CacheLevelID; set { if (Mark(message.CacheLevelID, value, 27)) message.CacheLevelID = value; } }
    public PaymentStateMessage PaymentState { get => message.PaymentState; set { if (Mark(message.PaymentState, value, 25)) message.PaymentState = value; } }
    public PlayerHeartMessage PlayerHeart { get => message.PlayerHeart; set { if (Mark(message.PlayerHeart, value, 26)) message.PlayerHeart = value; } }

    /// <summary>What has changed since the last push to the screens.</summary>
    public BitBuffer GetMessageBuffer()
    {
        // Has to come before Serialize, or the first buffer would carry the heart the message
        // already had and not the one in Heart.
        AssembleMessage();
        var buffer = new BitBuffer();
        message.Serialize(buffer);
        return buffer;
    }

    // A loaded document has a new heart wrapper, so the rules' hearts are joined to the message only now.
    private void AssembleMessage()
    {
        if (messageAssembled) return;
        messageAssembled = true;
        // Written straight to the message, past the PlayerHeart setter and its Mark call with 26.
        // A value assigned to PlayerHeart before this point is replaced.
        message.PlayerHeart = Heart.Message;
    }
}
