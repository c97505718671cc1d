/*
 * Gathers the player's flat values and two nested messages into one composite. Flat values go
 * through Set, each under its own number from 0 to 25, while PaymentState and PlayerHeart have no
 * number and are handed over by Visit. Numbers count within their own class: 0 is UserID here, but
 * Amount in PlayerHeartMessage.
 */
namespace Tallowen.Data.Messages;

/// <summary>What the screens know of the player: name, money, choices, level and standing.</summary>
public sealed class PlayerMessage : CompositeMessage<PlayerMessage>
{
    public string? UserID { get; set => Set(ref field, value, 0); }
    public string? Username { get; set => Set(ref field, value, 1); }
    public string? UserIcon { get; set => Set(ref field, value, 2); }
    public long Gold { get; set => Set(ref field, value, 3); }
    public long Diamond { get; set => Set(ref field, value, 4); }
    public string? SelectedCharacter { get; set => Set(ref field, value, 5); }
    public string? SelectedPet { get; set => Set(ref field, value, 6); }
    public string? SecondSelectedPet { get; set => Set(ref field, value, 7); }
    public string? SecondSelectedCharacter { get; set => Set(ref field, value, 8); }
    public int Experience { get; set => Set(ref field, value, 9); }
    public int Level { get; set => Set(ref field, value, 10); }
    public int ActivityValue { get; set => Set(ref field, value, 11); }
    public int AchievementValue { get; set => Set(ref field, value, 12); }
    public DateTime LastSignTime { get; set => Set(ref field, value, 13); }
    public int SignDays { get; set => Set(ref field, value, 14); }
    public DailyRewardType SignStage { get; set => Set(ref field, value, 15); }
    public int VipLevel { get; set => Set(ref field, value, 16); }
    public int LevelTicketCount { get; set => Set(ref field, value, 17); }
    public int LevelChallengeResetMax { get; set => Set(ref field, value, 18); }
    public int DailyLevelChallengeResetCount { get; set => Set(ref field, value, 19); }
    public FeatureUnlockFlag FeatureUnlock { get; set => Set(ref field, value, 20); }
    public long EndlessScore { get; set => Set(ref field, value, 21); }
    public LadderTournamentGroup CurrentLadderGroup { get; set => Set(ref field, value, 22); }
    public long LadderScore { get; set => Set(ref field, value, 23); }
    public int GeneralUpgradeLevel { get; set => Set(ref field, value, 24); }
    /// <summary>
    /// The highest number in use here is 25, so a further flat value can take 26 without sharing
    /// one.
    /// </summary>
    public int CacheLevelID { get; set => Set(ref field, value, 25); }

    /// <summary>
    /// Stored without Set, unlike the values above; the initial object gives Visit a part to hand
    /// over before anything is assigned.
    /// </summary>
    public PaymentStateMessage PaymentState { get; set; } = new();
    public PlayerHeartMessage PlayerHeart { get; set; } = new();

    /// <summary>
    /// Reads both properties at the time of the call, so a part that was replaced is handed over in
    /// its new form.
    /// </summary>
    protected override void Visit(MessageParts parts)
    {
        parts.Message(PaymentState);
        parts.Message(PlayerHeart);
    }
}
