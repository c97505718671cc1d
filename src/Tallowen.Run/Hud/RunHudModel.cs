namespace Tallowen.Run.Hud;

/// <summary>What the screen over a run shows, and how the run ended.</summary>
public sealed class RunHudModel : BindableComponent
{
    public const string SourceName = "RunHud";

    private int distance;
    private string result = "";

    public int Distance
    {
        get => distance;
        private set => SetProperty(ref distance, value);
    }

    /// <summary>The head that runs along the way.</summary>
    public string FaceIcon { get; private set => SetProperty(ref field, value); } = "Icon_juese_touxiang_1";

    /// <summary>Of the rank that the ladder's task belongs to.</summary>
    public string RankIcon { get; private set => SetProperty(ref field, value); } = "";

    /// <summary>Empty while he runs.</summary>
    public string Result
    {
        get => result;
        private set => SetProperty(ref result, value);
    }

    /// <summary>What he says at the end of the way.</summary>
    public string Farewell { get; private set => SetProperty(ref field, value); } = "";

    /// <summary>Of the run that has ended.</summary>
    public double Gold { get; private set => SetProperty(ref field, value); }

    public void ShowResult(bool hasWon)
    {
        Gold = GameData.Instance?.GoldNumber ?? 0;
        Result = !hasWon ? "谢幕" : TaskViewModel.Instance is { Missing: { Length: > 0 } missing } ? missing : "本集完！";
    }

    /// <summary>He has arrived, or beaten the boss.</summary>
    public void ShowFarewell()
    {
        var isBoss = BossBattleController.Instance is not null;
        Farewell = TaskViewModel.Instance is { Missing: { Length: > 0 } missing } ? $"{(isBoss ? "打赢了，就是" : "跑到了，可惜")}{missing}" : "到站啦，掌声在哪儿？";
    }

    /// <summary>Another hero runs on.</summary>
    public void ShowHero(CharacterEnum hero) => FaceIcon = $"Icon_juese_touxiang_{Math.Max(1, (int)hero)}";

    protected override void OnCreate()
    {
        ShowHero(BagManager.Instance.CurrentCharacterItem?.CharacterType ?? CharacterEnum.MC_PAV);
        if (Server.LocalServerService.Instance.IsOnline)
            RankIcon = GameDataSet.Instance.GetLadderGroupData(PlayerCharacter.Instance.PlayerLadderGroup)?.IconName ?? "";
        BindingManager.Instance.AddSource(this, SourceName);
    }

    protected override void OnDestroy() => BindingManager.Instance.RemoveSource(this);

    protected override void OnUpdate(in FrameTime time)
    {
        if (PlayerController.Instance is { } runner) Distance = (int)runner.Distance;
    }
}
