namespace Tallowen.Client.Mirrors;

/// <summary>The player as the menus show him: a copy of his document that follows each push.</summary>
public sealed class PlayerCharacter : BindableObject, IDataModifier
{
    /// <summary>The name under which screens bind to it.</summary>
    public const string BindingName = "PlayerInfo";

    /// <summary>Stands before a name that the player has not chosen himself.</summary>
    public const string Guest = "游客";
    public const string DefaultIcon = Server.Config.defaultIcon;

    private const string UnknownIcon = "bg_t";

    /// <summary>Screens hand the player's rank to each other here.</summary>
    public string ladderRank = "";
    public long ladderGroupRank;
    public long currentNodeRank;
    public PopupCondition needPopupCondition;

    /// <summary>Another endless run was begun straight from the results of the last.</summary>
    public bool disableEndlessgachaboxTipPop;

    private string recoveryTimeStr = "";
    private long rank;

    public static PlayerCharacter Instance => RunningGame.Get<PlayerCharacter>();

    /// <summary>Null before the first login.</summary>
    public PlayerMessage? PlayerMsg { get; private set; }

    public string PlayerName => DisplayName(PlayerMsg?.Username, PlayerMsg?.UserID);

    public string PlayerId => PlayerMsg?.UserID ?? "";

    public string PlayerIcon => IconOrDefault(PlayerMsg?.UserIcon);

    public LadderTournamentGroup PlayerLadderGroup => PlayerMsg?.CurrentLadderGroup ?? default;

    public string PlayerLadderIcon => GameDataSet.Instance.GetLadderGroupData(PlayerLadderGroup)?.IconName ?? "";

    public string PlayerLadderName => GameDataSet.Instance.GetLadderGroupData(PlayerLadderGroup)?.Name ?? "";

    public string PlayerLadderNumber => $"txt_ladder_{ConvertLadderTournamentGroupToNumber(PlayerLadderGroup)}";

    public int PlayerLevel => PlayerMsg?.Level ?? 0;

    public int Experience => PlayerMsg?.Experience ?? 0;

    public int Stamina => PlayerMsg?.PlayerHeart.Amount ?? 0;

    public string StaminaString => $"{Stamina}/{PlayerMsg?.PlayerHeart.Capacity ?? 0}";

    /// <summary>A heart is on its way back.</summary>
    public bool StartRecoverStamina => PlayerMsg is { PlayerHeart: var heart } && heart.Amount < heart.Capacity;

    public long Gold => PlayerMsg?.Gold ?? 0;

    public long Diamond => PlayerMsg?.Diamond ?? 0;

    public long BestScore => PlayerMsg?.EndlessScore ?? 0;

    public long LadderScore => PlayerMsg?.LadderScore ?? 0;

    public int LevelTicketCount => PlayerMsg?.LevelTicketCount ?? 0;

    public int StoryModelLevelChallengeResetCount => PlayerMsg?.DailyLevelChallengeResetCount ?? 0;

    public int VipLevel => PlayerMsg?.VipLevel ?? 0;

    /// <summary>Time until the next heart.</summary>
    public string RecoveryTimeStr
    {
        get => recoveryTimeStr;
        set => SetProperty(ref recoveryTimeStr, value);
    }

    /// <summary>When the next heart comes back, as the menu was told last.</summary>
    public DateTime? NextHeartTime { get; set; }

    public long Rank
    {
        get => rank;
        set => SetProperty(ref rank, value);
    }

    public bool IsPopSignInPanel { get; set; }

    /// <summary>As it was when the last endless run began.</summary>
    public LadderTournamentGroup LastLadderGroup { get; set; }

    public static string ConvertMoneyTypeToIconName(CurrencyType type) => type switch
    {
        CurrencyType.Gold => "Icon_jinbi",
        CurrencyType.Diamond => "Icon_zuanshi",
        CurrencyType.CNY => "￥",
        _ => UnknownIcon,
    };

    /// <summary>The grade as a picture on an item.</summary>
    public static string GetItemGradeIconName(WeaponSlot grade) => grade switch
    {
        WeaponSlot.SS => "ICON_class_ss2",
        WeaponSlot.S => "ICON_class_s2",
        WeaponSlot.A => "ICON_class_A2",
        WeaponSlot.B => "ICON_class_B2",
        WeaponSlot.C => "ICON_class_C2",
        _ => "",
    };

    /// <summary>The grade as a picture of its own.</summary>
    public static string GetGradeIconName(WeaponSlot grade) => grade switch
    {
        WeaponSlot.SS => "ICON_class_ss",
        WeaponSlot.S => "ICON_class_s",
        WeaponSlot.A => "ICON_class_a",
        WeaponSlot.B => "ICON_class_b",
        WeaponSlot.C => "ICON_class_c",
        _ => $"ICON_class_{(int)grade}",
    };

    public static string ConvertFragmentTypeToIconName(FragmentType type) => type switch
    {
        FragmentType.Metal => "icon_seal_gold",
        FragmentType.Wood => "icon_seal_wood",
        FragmentType.Water => "icon_seal_water",
        FragmentType.Fire => "icon_seal_fire",
        FragmentType.Soil => "icon_seal_soil",
        _ => UnknownIcon,
    };

    /// <summary>The step within a rank: 4 for the fifth and lowest, 0 for the first and for the top.</summary>
    public static int ConvertLadderTournamentGroupToNumber(LadderTournamentGroup group) =>
        group is >= LadderTournamentGroup.Bronze5 and <= LadderTournamentGroup.Master1 ? 4 - ((int)group % 5) : 0;

    /// <summary>How a player is called: a guest still bears his id.</summary>
    public static string DisplayName(string? name, string? userID) => name == userID ? Guest + name : name ?? "";

    /// <summary>Only the online service hands numbers out.</summary>
    public static string NumberOrNone(string number) => number.Length == 0 ? "连上网才有" : number;

    /// <summary>The picture of a player, who may come from anywhere: only those that players can choose are shown.</summary>
    public static string IconOrDefault(string? icon) => GameDataSet.Instance.playerAvaterItemList.Find(row => row.iconName == icon)?.iconName ?? DefaultIcon;

    /// <summary>What he has of gold or diamonds.</summary>
    public long AmountOf(CurrencyType currency) => currency == CurrencyType.Gold ? Gold : Diamond;

    /// <summary>When so many hearts will have come back by themselves; null when they never will.</summary>
    public DateTime? TimeOfHearts(int amount)
    {
        if (NextHeartTime is not { } next || PlayerMsg is not { PlayerHeart: var heart } || amount > heart.Capacity) return null;

        // One may have come since the menu asked.
        if (next <= Clock.Now) next += Server.Config.HeartRefillTime;
        return next + ((amount - heart.Amount - 1) * Server.Config.HeartRefillTime);
    }

    public void InitInstance()
    {
        PlayerMsg = new PlayerMessage();
        PlayerMsg.PropertyChanged += FollowPlayer;
        PlayerMsg.PlayerHeart.PropertyChanged += FollowHeart;
        BagManager.Instance.CreateInstance();
        ClientService.Instance.PushPlayerDataEvent += Read;
        GameDataManager.Instance?.AddModifier(this);
    }

    public void ClearInstance()
    {
        GameDataManager.Instance?.RemoveModifier(this);
        BagManager.Instance.ClearInstance();
        ClientService.Instance.PushPlayerDataEvent -= Read;
    }

    /// <summary>The player himself changes no figure.</summary>
    public void Modify(GameDataSourceModel sourceModel)
    {
    }

    private void Read(BitBuffer buffer) => PlayerMsg!.Deserialize(buffer);

    private void FollowPlayer(object sender, string? property)
    {
        switch (property)
        {
            case nameof(PlayerMessage.Gold):
            case nameof(PlayerMessage.Diamond):
            case nameof(PlayerMessage.VipLevel):
                NotifyPropertyChanged(property);
                break;
            case nameof(PlayerMessage.Username):
                NotifyPropertyChanged(nameof(PlayerName));
                break;
            case nameof(PlayerMessage.UserIcon):
                NotifyPropertyChanged(nameof(PlayerIcon));
                break;
            case nameof(PlayerMessage.CurrentLadderGroup):
                NotifyPropertyChanged(nameof(PlayerLadderGroup));
                NotifyPropertyChanged(nameof(PlayerLadderIcon));
                NotifyPropertyChanged(nameof(PlayerLadderName));
                NotifyPropertyChanged(nameof(PlayerLadderNumber));
                break;
            case nameof(PlayerMessage.SelectedCharacter):
                BagManager.Instance.UpdateEquipedCharacterItem();
                break;
            case nameof(PlayerMessage.SecondSelectedCharacter):
                BagManager.Instance.UpdateRelayCharacterItem();
                break;
            case nameof(PlayerMessage.SelectedPet):
            case nameof(PlayerMessage.SecondSelectedPet):
                BagManager.Instance.UpdateEquipedPetItem();
                break;
        }
    }

    private void FollowHeart(object sender, string? property)
    {
        if (property is not (nameof(PlayerHeartMessage.Amount) or nameof(PlayerHeartMessage.Capacity))) return;
        NotifyPropertyChanged(nameof(StaminaString));
        NotifyPropertyChanged(nameof(StartRecoverStamina));
        NotifyPropertyChanged(nameof(Stamina));
    }
}
