namespace Tallowen.Menus.Toasts;

/// <summary>Short notes over the menus that go by themselves: a text, the player's new strength, a level reached.</summary>
public sealed class ToastViewModel : ScreenModel, IToast
{
    private int preAttack;
    private int? fightingPending;
    private bool enableFighting = true;

    public ToastViewModel() => FightingCommand = new RelayCommand(EndFightingPlay);

    public string GeneralText { get; private set => SetProperty(ref field, value); } = "";

    public AnimatorTrigger GeneralPopEvent { get; } = new();

    /// <summary>The new strength.</summary>
    public string AttackText { get; private set => SetProperty(ref field, value); } = "";

    /// <summary>How much it has changed, in colour.</summary>
    public string AttackDeltaText { get; private set => SetProperty(ref field, value); } = "";

    public bool IsUpArrow { get; private set => SetProperty(ref field, value); }

    public bool IsFightingToast => false;

    public AnimatorTrigger AttackPopEvent { get; } = new();

    public AnimatorTrigger LevelUpgradeEvent { get; } = new();

    /// <summary>The widget runs it when the note on strength has been seen.</summary>
    public ICommand FightingCommand { get; }

    public void ShowGeneralText(string text)
    {
        if (string.IsNullOrEmpty(text)) return;
        GeneralText = text;
        GeneralPopEvent.SetTrigger();
    }

    /// <summary>Shown as soon as the last change has been seen; of several changes only the newest counts.</summary>
    public void ShowFighting(int attack) => fightingPending = attack;

    public void ShowLevelUpgrade() => LevelUpgradeEvent.SetTrigger();

    public void EndFightingPlay() => enableFighting = true;

    protected override void OnStart() => BagManager.Instance.UpdateFighting();

    protected override void OnUpdate(in FrameTime time)
    {
        if (!enableFighting || fightingPending is not { } attack || attack == preAttack) return;
        var before = preAttack;
        preAttack = attack;
        if (before == 0) return;

        enableFighting = false;
        AttackPopEvent.ResetTrigger();
        IsUpArrow = attack > before;
        AttackDeltaText = $"<color={(IsUpArrow ? "#81FF70FF" : "#E8655CFF")}>{Math.Abs((long)attack - before)}</color>";
        AttackText = $"{attack}";
        AttackPopEvent.SetTrigger();
    }
}
