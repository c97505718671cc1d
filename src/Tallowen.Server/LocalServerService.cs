using Tallowen.Server.Objectives;
using State = Tallowen.Data.Documents.State;

namespace Tallowen.Server;

/// <summary>
/// The game's rules: the only writer of the player's documents. A request tests everything before its first change;
/// then it changes the documents, saves and pushes those that changed, and raises its one reply.
/// </summary>
public sealed partial class LocalServerService : IServerService
{
    private static readonly ClassLogger Logger = new(typeof(LocalServerService));
    private static readonly Log Log = new(typeof(LocalServerService));

    private readonly ObjectiveManager objectiveManager = new();
    private readonly HashSet<DocumentKind> unsaved = [];
    private ServerLinks links = null!;
    private DatabaseService database = null!;
    private GameDataSet gameData = null!;
    private Player player = null!;
    private Inventory inventory = null!;
    private State state = null!;
    private bool isNewPlayer;
    private bool isPlaying;

    public static LocalServerService Instance => RunningGame.Get<LocalServerService>();

    private static RandomStream Random => Rng.Server;

    private static DateTime Now => Clock.Now;

    private IClientService Client => links.Client;

    private IGameAnalytics? Analytics => links.Analytics;

    /// <summary>Loads the tables and the player's documents; the game begins later.</summary>
    public void Init(ServerLinks serverLinks)
    {
        links = serverLinks;
        objectiveManager.ObjectiveStateChanged += SyncState;
        gameData = GameDataSet.Instance;
        gameData.Init();
        database = DatabaseService.Instance;
        isNewPlayer = database.Load();
        player = database.FindPlayer();
        inventory = database.FindInventory();
        state = database.FindState();
        if (isNewPlayer) ResetDailyMission();
        state.EnableQuickPay = true;
        InitRemote();
    }

    /// <summary>Begins to play, or begins again after an online login.</summary>
    public void BeginGame()
    {
        var now = Now;
        lastLook = now;
        ForgetFuture(now);
        if (TimeUtility.IsNewDay(player.LastLogin, now)) DailyReset();
        player.LoginState = player.LoginState == PlayerLoginState.None ? PlayerLoginState.FirstLogin : PlayerLoginState.NormalLogin;

        RestoreHearts(now);
        BeginMission();
        BeginLevel();
        BeginInitAd();
        VerifyDailyReward();
        BeginTimeGachabox();
        CheckStarAmountLevelItems();

        if (isNewPlayer) Analytics?.RegisterUser(links.AnalyticsUserID);
        Analytics?.UserLogin(links.AnalyticsUserID);
        if (now > player.LastLogin) player.LastLogin = now;
        lastLadderGroup = player.CurrentLadderGroup;
        player.GeneralUpgradeLevel = Math.Max(player.GeneralUpgradeLevel, 1);
        isPlaying = true;
        Tell(Client.RaiseNotifyBeginGameEvent);
        SaveAndPush(DocumentKind.Player, DocumentKind.State, DocumentKind.Inventory);
    }

    public void EndGame()
    {
        isPlaying = false;
        EndMission();
        SavePlayer();
        SaveInventory();
        SaveState();
    }

    /// <summary>Does what happens by itself as time goes by.</summary>
    public void Update()
    {
        if (!isPlaying) return;
        var now = Now;
        FollowClock(now);
        if (TimeUtility.IsNewDay(player.LastLogin, now)) OnDailyReset(now);
        RefillHearts(now);
    }

    /// <summary>Hands the documents that have changed in this frame to the save store.</summary>
    public void WriteChanges()
    {
        if (unsaved.Count == 0) return;
        using var together = database.Together();
        if (unsaved.Contains(DocumentKind.Player)) database.Update(player);
        if (unsaved.Contains(DocumentKind.Inventory)) database.Update(inventory);
        if (unsaved.Contains(DocumentKind.State)) database.Update(state);
        unsaved.Clear();
    }

    /// <summary>Ends when the last change is on disk.</summary>
    public Task Shutdown()
    {
        WriteChanges();
        return database.Shutdown();
    }

    public void GetPlayerData() => SyncPlayer();

    public void GetInventoryData() => SyncInventory();

    public void GetStateData() => SyncState();

    private void SaveAndPush(params ReadOnlySpan<DocumentKind> documents)
    {
        foreach (var document in documents) unsaved.Add(document);
        foreach (var document in documents)
        {
            if (document == DocumentKind.Player) SyncPlayer();
            else if (document == DocumentKind.Inventory) SyncInventory();
            else SyncState();
        }
    }

    private void SavePlayer() => unsaved.Add(DocumentKind.Player);

    private void SaveInventory() => unsaved.Add(DocumentKind.Inventory);

    private void SaveState() => unsaved.Add(DocumentKind.State);

    private void SyncPlayer() => Tell(() => Client.RaisePushPlayerDataEvent(player.GetMessageBuffer()));

    private void SyncInventory() => Tell(() => Client.RaisePushInventoryDataEvent(inventory.GetMessageBuffer()));

    private void SyncState() => Tell(() => Client.RaisePushStateDataEvent(state.GetMessageBuffer()));

    /// <summary>A listener that fails must not stop a rule halfway, after the price and before the goods.</summary>
    private static void Tell(Action raise)
    {
        try
        {
            raise();
        }
        catch (Exception exception)
        {
            Log.Error("A listener failed while a rule went on", exception);
        }
    }

    private void PostEvent(KPIType type, int value = 1) => objectiveManager.PostEvent(type, value);
}
