/*
 * Answers account requests itself, or passes them on while online, and follows what the online
 * service sends back. InitRemote subscribes to the session and the service: a session login makes
 * four fresh messages, asks for their contents and sets the mode to Online, while a successful
 * login reply begins the game. Pushes are read into those messages, whose changes are copied into
 * the player document. Mail and gift rewards are granted only against a count of open requests and
 * after a check of each entry.
 */
namespace Tallowen.Server;

// The account, and what the online service knows of the player.
public sealed partial class LocalServerService
{
    // Requests whose answer is still on its way.
    private int mailClaims;
    /// <summary>
    /// Goes up with each request and down with each answer taken, and is zeroed at logout, just
    /// like mailClaims. An answer that arrives at 0 is dropped.
    /// </summary>
    private int giftCodes;
    /// <summary>
    /// Set by the first push that can't be read and cleared by the next new login. While it is set,
    /// Receive lets a further fault through to its caller.
    /// </summary>
    private bool hasAskedAgain;

    // The last logins that were followed by the online documents and by the game's beginning.
    private int onlineLogin;
    /// <summary>
    /// Kept apart from onlineLogin because the session's event and the service's reply both
    /// announce the same login. With one shared number, whichever came first would make the other
    /// look old.
    /// </summary>
    private int begunLogin;

    /// <summary>Heard after each change between offline and online.</summary>
    public event Action? NetworkModeChanged;

    /// <summary>Heard when a login has brought fresh, still empty online messages.</summary>
    public event Action? MessageCreated;

    public NetworkMode Mode { get; private set; }

    /// <summary>The four online messages: none before the first login.</summary>
    public GameStateMessage? GameStateMessage { get; private set; }

    public AccountMessage? AccountMessage { get; private set; }

    public MailboxMessage? MailboxMessage { get; private set; }

    public SocialMessage? SocialMessage { get; private set; }

    public bool IsOnline => Mode == NetworkMode.Online;

    public void CreateAccount(string username, string password) => Client.RaiseReplyCreateAccountEvent(AccountResult.Success, "");

    /// <summary>
    /// Succeeds at once without looking at the name or password. The mode doesn't change here, only
    /// through the session's events.
    /// </summary>
    public void Login(string username, string password) => Client.RaiseReplyLoginEvent(LoginResult.Success, "");

    public void Logout() => Client.RaiseReplyLogoutEvent(LoginResult.Success);

    public void SetUsername(string username)
    {
        PostEvent(KPIType.ChangeUserNameCount);
        if (IsOnline) links.OnlineRequests?.SetUsername(username);
        else Client.RaiseReplySetUsernameEvent(AccountResult.NeedOnline);
    }

    public void SetUserIcon(string icon)
    {
        if (IsOnline) links.OnlineRequests?.SetUserIcon(icon);
        else Client.RaiseReplySetUserIconEvent(AccountResult.NeedOnline);
    }

    public void ClaimMailReward(int mailID)
    {
        if (!IsOnline) return;
        // Counted before the request goes out, so that an answer arriving during the call already
        // finds its claim.
        mailClaims++;
        links.OnlineRequests?.ClaimMailReward(mailID);
    }

    public void RedeemGift(string code)
    {
        if (!IsOnline)
        {
            Client.RaiseReplyRedeemGiftEvent(GiftResult.NeedOnline, null);
            return;
        }

        giftCodes++;
        links.OnlineRequests?.RedeemGift(code);
    }

    /// <summary>
    /// Meant to run once: the handlers are not taken off again here, so a second call would have
    /// each reply handled twice.
    /// </summary>
    private void InitRemote()
    {
        if (links.Session is { } session)
        {
            session.LoggedIn += SessionController_LoggedIn;
            session.LoggedOut += SessionController_LoggedOut;
        }

        if (links.OnlineEvents is not { } online) return;
        online.ReplyLoginEvent += BeginOnline;
        online.ReplyLogoutEvent += _ => EndGame();
        // The lambda reads the property at each push, so it follows the message that
        // AskForOnlineDocuments has put in place last. A message captured here would still be
        // null.
        online.PushGameStateDataEvent += buffer => Receive(GameStateMessage, buffer);
        online.PushAccountDataEvent += buffer => Receive(AccountMessage, buffer);
        online.PushMailboxDataEvent += buffer => Receive(MailboxMessage, buffer);
        online.PushSocialDataEvent += buffer => Receive(SocialMessage, buffer);
        online.ReplySetUsernameEvent += result => Client.RaiseReplySetUsernameEvent(result);
        online.ReplySetUserIconEvent += result => Client.RaiseReplySetUserIconEvent(result);
        online.ReplyStartLadderTournamentEvent += (result, token) =>
        {
            // A refused start leaves the token as it was; an end reply clears it whatever its
            // result.
            if (result == LadderTournamentResult.Success) ladderTournamentToken = token;
        };
        online.ReplyEndLadderTournamentEvent += _ => ladderTournamentToken = "";
        online.ReplyClaimMailRewardEvent += ReceiveMailReward;
        online.ReplyRedeemGiftEvent += ReceiveGift;
    }

    private void BeginOnline(LoginResult result)
    {
        // The result is looked at first, so a failed reply doesn't use up the login's number and a
        // later success can still begin the game.
        if (result == LoginResult.Success && IsNewLogin(ref begunLogin)) BeginGame();
    }

    /// <summary>Each login counts once, however often the service says that it has succeeded.</summary>
    private bool IsNewLogin(ref int known)
    {
        // With a known number of 1 and a count of 2 the login is new and 2 is stored; the next
        // call finds them equal. Without a session the count is 0, the fields' starting value, so
        // nothing is new.
        var asked = links.Session?.LoginCount ?? 0;
        if (asked == known) return false;
        known = asked;
        return true;
    }

    /// <summary>A push that doesn't fit what is known here leaves a gap that would grow: all is asked for anew, but only once a login.</summary>
    private void Receive(IMessage? message, BitBuffer buffer)
    {
        try
        {
            // Before the first login there is no message, and the push is passed over.
            message?.Deserialize(buffer);
        }
        catch (Exception fault) when (!hasAskedAgain && fault is InvalidDataException or KeyNotFoundException or ArgumentException)
        {
            Log.Error("An online document can't be followed and is asked for anew", fault);
            // Set before asking, so that a fault in the new documents can't start another round.
            hasAskedAgain = true;
            AskForOnlineDocuments();
        }
    }

    private void SessionController_LoggedIn()
    {
        if (!IsNewLogin(ref onlineLogin)) return;
        hasAskedAgain = false;
        // Done before the mode changes, so whoever hears NetworkModeChanged finds the new messages
        // in place.
        AskForOnlineDocuments();
        Mode = NetworkMode.Online;
        NetworkModeChanged?.Invoke();
    }

    private void AskForOnlineDocuments()
    {
        GameStateMessage = new();
        AccountMessage = new();
        MailboxMessage = new();
        SocialMessage = new();
        // Raised before the requests are sent, so listeners can subscribe to the empty messages
        // and miss none of their contents.
        MessageCreated?.Invoke();

        GameStateMessage.PropertyChanged += (_, property) => HandleGameStateMessagePropertyChanged(property);
        AccountMessage.PropertyChanged += (_, property) => HandleAccountMessagePropertyChanged(property);
        var friends = SocialMessage.Friends;
        friends.CollectionChanged += (_, _) => HandleFriendsCollectionChanged(friends.Count);

        links.OnlineRequests?.GetGameStateData();
        links.OnlineRequests?.GetAccountData();
        links.OnlineRequests?.GetMailboxData();
        links.OnlineRequests?.GetSocialData();
    }

    private void SessionController_LoggedOut()
    {
        Mode = NetworkMode.Offline;
        // Answers still on their way count as unasked from here on. The four messages stay until
        // the next login replaces them.
        mailClaims = giftCodes = 0;
        state.EnableQuickPay = true;
        NetworkModeChanged?.Invoke();
    }

    private void HandleGameStateMessagePropertyChanged(string? property)
    {
        // Only the ladder values are copied and saved; other properties leave before the save.
        if (property == nameof(GameStateMessage.LadderGroup)) player.CurrentLadderGroup = GameStateMessage!.LadderGroup;
        else if (property == nameof(GameStateMessage.LadderScore)) player.LadderScore = GameStateMessage!.LadderScore;
        else return;
        SaveAndPush(DocumentKind.Player);
    }

    private void HandleAccountMessagePropertyChanged(string? property)
    {
        if (property == nameof(AccountMessage.UserID)) player.UserID = AccountMessage!.UserID;
        else if (property == nameof(AccountMessage.Username)) player.Username = AccountMessage!.Username;
        else if (property == nameof(AccountMessage.Icon)) player.UserIcon = AccountMessage!.Icon;
        else return;
        SaveAndPush(DocumentKind.Player);
    }

    /// <summary>
    /// Posts the size of the whole list after each change, not the number of friends added.
    /// </summary>
    private void HandleFriendsCollectionChanged(int count) => PostEvent(KPIType.FriendCountTo, count);

    // Rewards from outside count only as the answer to a request.
    private void ReceiveMailReward(MailResult result, RewardReplyMessage? reply)
    {
        if (mailClaims == 0)
        {
            Log.Warning("A mail reward came that nobody has claimed");
            return;
        }

        mailClaims--;
        // When the grant is refused, the success becomes an error and the reply is dropped, so the
        // client isn't shown a reward that was not given. A failure from the service is passed on
        // as it is.
        if (result == MailResult.Success && !GrantFromOutside(reply)) (result, reply) = (MailResult.InvalidMailID, null);
        Client.RaiseReplyClaimMailRewardEvent(result, reply);
    }

    private void ReceiveGift(GiftResult result, RewardReplyMessage? reply)
    {
        if (giftCodes == 0)
        {
            Log.Warning("A gift came that nobody has asked for");
            return;
        }

        // Lowered whatever the result, so a refused code closes its request too.
        giftCodes--;
        if (result == GiftResult.Success && !GrantFromOutside(reply)) (result, reply) = (GiftResult.InvalidCode, null);
        Client.RaiseReplyRedeemGiftEvent(result, reply);
    }

    /// <summary>Grants all of a reply or, when one entry can't be true, nothing.</summary>
    private bool GrantFromOutside(RewardReplyMessage? reply)
    {
        // A success without a reply or list counts as an empty gift: it passes the check, grants
        // nothing and returns true.
        var rewards = reply?.Rewards ?? [];
        if (rewards.Count > Config.MaxGiftCount || !rewards.TrueForAll(IsPlausible))
        {
            Log.Error("A gift from outside holds what the game doesn't give, and is refused");
            return false;
        }

        // The converted list is written back, so the client is shown what is really granted. When
        // the reply is null the right side isn't evaluated and the list stays empty.
        reply?.Rewards = rewards = rewards.ConvertAll(ToGive);
        AddItems(rewards);
        SaveAndPush(DocumentKind.Player, DocumentKind.Inventory, DocumentKind.State);
        return true;
    }

    /// <summary>
    /// The order matters: a null entry or bad amount fails first, and HasItem comes before the
    /// currency row is read. Currency is judged by its worth, so 3 of an item worth 500 count as
    /// 1500, multiplied as long to avoid an overflow.
    /// </summary>
    private bool IsPlausible(Reward? reward) =>
        reward is { Amount: > 0 and <= Config.MaxGiftMoney } && gameData.HasItem(reward.ItemType, reward.ItemID)
        && (reward.ItemType == ItemType.Currency
            ? (long)reward.Amount * gameData.GetCurrencyItemData(reward.ItemID)!.Amount <= Config.MaxGiftMoney
            : reward.Amount <= Config.MaxItemCount);
}
