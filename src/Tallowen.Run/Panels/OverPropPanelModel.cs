namespace Tallowen.Run.Panels;

/// <summary>What speaks for going on, and what it costs.</summary>
public sealed class OverPropPanelModel : ScreenModel
{
    public string HeroPicture { get; private set => SetProperty(ref field, value); } = PanelPictures.BeatenHero(null);

    /// <summary>There is a goal.</summary>
    public bool HasWay { get; private set => SetProperty(ref field, value); }

    /// <summary>The offer ends by itself; it stays so while the panel fades.</summary>
    public bool IsCounting { get; private set => SetProperty(ref field, value); } = true;

    /// <summary>What is left to do.</summary>
    public string Rest { get; private set => SetProperty(ref field, value); } = "";

    /// <summary>Share of it that is done.</summary>
    public float Done { get; private set => SetProperty(ref field, value); }

    /// <summary>What waits at the end.</summary>
    public string GoalIcon { get; private set => SetProperty(ref field, value); } = "Ui_LastPage";

    public bool HasPrice { get; private set => SetProperty(ref field, value); }

    /// <summary>Pink when it is more than he has.</summary>
    public string Price { get; private set => SetProperty(ref field, value); } = "";

    public string FreeCaption { get; private set => SetProperty(ref field, value); } = "";

    protected override void OnBegin()
    {
        if (LevelStateMachine.GetInstance() is { } level) level.GameStarted += ShowHero;
    }

    protected override void OnEnter()
    {
        ShowHero();
        HasWay = !LevelManager.IsEndless;
        ShowWay();
        if (GamePropManager.Instance is not { } offer) return;
        IsCounting = !offer.EnableTutorialView;
        var cost = offer.ReviveCost;
        HasPrice = !offer.IsFreeRevive;
        FreeCaption = cost.Length > 0 ? cost : "接着跑";
        ShowPrice(offer, cost);
        Follow(offer, nameof(offer.PropertyChanged), (object _, string? name) =>
        {
            if (name == nameof(offer.Diamond)) ShowPrice(offer, offer.ReviveCost);
        });
    }

    private void ShowPrice(GamePropManager offer, string cost)
    {
        var price = cost.TrimStart('x');
        Price = offer.CanPay ? price : $"<color=#FF8AB4>{price}</color>";
    }

    private void ShowWay()
    {
        if (BossBattleController.Instance is { } boss) GoalIcon = boss.BossIcon;
        (Rest, Done) = RestOfWay.Now;
    }

    private void ShowHero() => HeroPicture = PanelPictures.BeatenHero(PlayerController.Instance?.skillManager?.CharacterSkill?.SkillName);
}
