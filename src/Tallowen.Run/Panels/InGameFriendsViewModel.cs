/*
 * Keeps the card of an endless run that names the next rival and the points still missing to pass
 * him. OnStart asks the server for the ladder, TakeRivals turns the reply into a list whose scores
 * depend on position, and SearchNextFriend walks that list as the run's score grows. The state
 * machine sets the pace: NormalState searches, MoveOutState and MoveInState swap the card,
 * EscapeState slides it away after the last rival, and DisableState hides it. The search rests
 * while a card moves.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Panels;

/// <summary>Names the next player to overtake in a run without end.</summary>
public sealed class InGameFriendsViewModel : BindableComponent
{
    public const string BindName = nameof(InGameFriendsViewModel);

    private const int InvalidFriendIndex = -1;
    private const int MostRivals = 30;

    /// <summary>Seconds in which the card slides out, and the next one in.</summary>
    public float moveOutDuration = 1;
    public float moveInDuration = 1;

    /// <summary>What the first rivals have, and how much each further one has more.</summary>
    public long[] friendsScoreConfigs = [1000, 3000, 6000, 10_000, 16_000, 25_000, 40_000];
    /// <summary>
    /// The search only walks forward and stops at the first score not yet reached, so scores must
    /// not fall from one rival to the next.
    /// </summary>
    public long increaseScore = 20_000;

    private readonly List<FriendItem> friendsList = [];
    private HierarchicalStateMachine hsm = null!;
    private bool registerServer;
    /// <summary>
    /// Place in friendsList of the rival to pass next. InvalidFriendIndex ends the search until
    /// another reply fills the list.
    /// </summary>
    private int currenFriendIndex;
    /// <summary>
    /// Rounded score at the last search that went through; it stands still while the card moves,
    /// because only NormalState searches during play.
    /// </summary>
    private long currentScore;

    public bool EnableView { get; private set => SetProperty(ref field, value); }

    /// <summary>
    /// Computed, so it raises no notice itself: SearchNextFriend announces it when the last rival
    /// is passed, ShowFriend along with everything else.
    /// </summary>
    public bool EnableScoreView => CurrentFriend is not null;

    public FriendItem? CurrentFriend { get; private set => SetProperty(ref field, value); }

    public string Name => CurrentFriend?.Name ?? "";

    public string Icon => CurrentFriend?.Icon ?? "";

    public long ScoreNeed
    {
        get;
        private set
        {
            // Score only mirrors this value, so whatever is bound to it hears of a change only
            // from here.
            if (SetProperty(ref field, value)) NotifyPropertyChanged(nameof(Score));
        }
    }

    public long Score => ScoreNeed;

    public AnimatorTrigger MoveOutAnimation { get; } = new();

    public AnimatorTrigger MoveInAnimation { get; } = new();

    public override IEnumerable<string> Problems()
    {
        // ScoreOf reads the last entry for rivals beyond the array, which would throw on an empty
        // one.
        if (friendsScoreConfigs.Length == 0) yield return "The first rival needs a score";
    }

    protected override void OnCreate()
    {
        hsm = new HierarchicalStateMachine(false, Owner);
        hsm.Init(
            [
                new DisableState(this, hsm), new NormalState(this, hsm), new MoveOutState(this, hsm), new MoveInState(this, hsm),
                new EscapeState(this, hsm),
            ],
            nameof(DisableState));
        BindingManager.Instance.AddSource(this, BindName);
    }

    protected override void OnStart()
    {
        if (GameData.Instance is not { HasPlayer: true } || LevelManager.Instance is not { levelType: LevelManager.LevelType.EndlessLevel }) return;
        registerServer = true;
        var service = ClientNetworkService.Instance;
        // Subscribed before the request goes out, so that the reply finds its listener.
        service.ReplyGetLadderLeaderboardEvent += TakeRivals;
        service.ServerService?.GetLadderLeaderboard(PlayerCharacter.Instance.PlayerLadderGroup, 0, MostRivals);
    }

    protected override void OnDestroy()
    {
        // Asks the flag instead of repeating the conditions of OnStart, which may no longer give
        // the same answer when the run is torn down.
        if (registerServer) ClientNetworkService.Instance.ReplyGetLadderLeaderboardEvent -= TakeRivals;
        BindingManager.Instance.RemoveSource(this);
    }

    protected override void OnUpdate(in FrameTime time) => hsm.Update();

    private void TakeRivals(RankResult result, LeaderboardReplyMessage reply)
    {
        if (result != RankResult.Success) return;
        friendsList.Clear();
        foreach (var entry in reply.entryList)
        {
            if (entry.userID == PlayerCharacter.Instance.PlayerMsg?.UserID) continue;
            // A name equal to the user's ID gets 游客 ("visitor") before it: ID 123 with name 123
            // reads 游客123.
            var name = entry.userName ?? "";
            friendsList.Add(new() { Name = name == entry.userID ? $"游客{name}" : name, Icon = entry.icon ?? "", Score = ScoreOf(friendsList.Count) });
        }

        currenFriendIndex = friendsList.Count > 0 ? 0 : InvalidFriendIndex;
        SearchNextFriend(init: true);
    }

    private long ScoreOf(int rival)
    {
        var known = friendsScoreConfigs.Length;
        // With the seven preset scores, rival 6 has 40,000, rival 7 has 40,000 + 20,000 * (7 + 1 -
        // 7) = 60,000, and rival 8 has 80,000.
        return rival < known ? friendsScoreConfigs[rival] : friendsScoreConfigs[^1] + (increaseScore * (rival + 1 - known));
    }

    /// <summary>Finds whom the score has not passed yet.</summary>
    private void SearchNextFriend(bool init)
    {
        if (currenFriendIndex == InvalidFriendIndex || GameData.Instance is not { } run) return;
        var score = (long)Math.Round(run.Score);
        // An unchanged score needs no work, but the first search must go on: at the start the
        // score and currentScore can both be 0.
        if (!init && score == currentScore) return;
        currentScore = score;
        var before = CurrentFriend;
        while (currenFriendIndex < friendsList.Count && friendsList[currenFriendIndex].Score <= score) currenFriendIndex++;
        // An equal score counts as passed, and one jump can pass several rivals; reaching Count
        // means nobody is left.
        if (currenFriendIndex == friendsList.Count)
        {
            currenFriendIndex = InvalidFriendIndex;
            hsm.ChangeState(nameof(EscapeState), overwriteFlag: false);
            CurrentFriend = null;
            NotifyPropertyChanged(nameof(EnableScoreView));
        }
        else if (friendsList[currenFriendIndex] is var next && next != before)
        {
            // Set before the card moves, yet Name and Icon are announced only by ShowFriend, so
            // the old card can leave with its own text.
            CurrentFriend = next;
            hsm.ChangeState(init ? nameof(NormalState) : nameof(MoveOutState), overwriteFlag: false);
            if (init) ShowFriend();
        }
        else
        {
            // Same rival, only nearer: at 1,200 points against 3,000 the card shows 1,800.
            ScoreNeed = next.Score - currentScore;
        }
    }

    private void ShowFriend()
    {
        if (CurrentFriend is { } rival) ScoreNeed = rival.Score - currentScore;
        NotifyAllPropertiesChanged();
    }

    private sealed class DisableState(InGameFriendsViewModel owner, HierarchicalStateMachine hsm) : State<InGameFriendsViewModel>(owner, hsm)
    {
        public override void OnEnter() => owner.EnableView = false;
    }

    private sealed class NormalState(InGameFriendsViewModel owner, HierarchicalStateMachine hsm) : State<InGameFriendsViewModel>(owner, hsm)
    {
        public override void OnEnter() => owner.EnableView = true;

        public override void Update() => owner.SearchNextFriend(init: false);
    }

    /// <summary>Waits for a movement of the card.</summary>
    private abstract class MoveState(InGameFriendsViewModel owner, HierarchicalStateMachine hsm, string next) : State<InGameFriendsViewModel>(owner, hsm)
    {
        private Timer timer;

        public override void Update()
        {
            timer.Update();
            if (timer.IsEnd) hsm.ChangeState(next, overwriteFlag: false);
        }

        protected void Begin(float seconds, AnimatorTrigger cue)
        {
            // Each entry starts a fresh timer, so a state derived from this one must call Begin in
            // OnEnter, before its first Update.
            timer = new(seconds);
            cue.SetTrigger();
        }
    }

    private sealed class MoveOutState(InGameFriendsViewModel owner, HierarchicalStateMachine hsm) : MoveState(owner, hsm, nameof(MoveInState))
    {
        public override void OnEnter()
        {
            Begin(owner.moveOutDuration, owner.MoveOutAnimation);
            owner.ScoreNeed = 0;
        }

        /// <summary>
        /// Runs between the two movements, while the old card is out, and puts the next rival's
        /// name, icon and distance on it.
        /// </summary>
        public override void OnExit() => owner.ShowFriend();
    }

    private sealed class MoveInState(InGameFriendsViewModel owner, HierarchicalStateMachine hsm) : MoveState(owner, hsm, nameof(NormalState))
    {
        public override void OnEnter() => Begin(owner.moveInDuration, owner.MoveInAnimation);
    }

    private sealed class EscapeState(InGameFriendsViewModel owner, HierarchicalStateMachine hsm) : MoveState(owner, hsm, nameof(DisableState))
    {
        public override void OnEnter() => Begin(owner.moveOutDuration, owner.MoveOutAnimation);
    }
}
