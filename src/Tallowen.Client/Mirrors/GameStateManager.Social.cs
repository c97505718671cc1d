/*
 * Mirrors the mailbox, friends and friend notifications of the online service in models that the
 * screens can list. FollowOnlineMessages runs whenever the local server service creates new
 * messages: it lets go of the old ones, empties the lists and subscribes to the new collections.
 * From then on the three change handlers turn added and removed records into models, with a
 * dictionary by key beside each list. LeaveOnlineMessages undoes all this and is also called when
 * the manager is cleaned up.
 */
using Tallowen.Server;

namespace Tallowen.Client.Mirrors;

// Mails and friends, which only the online service brings.
public sealed partial class GameStateManager
{
    private readonly Dictionary<int, FriendItemModel> friendItemDic = [];
    private readonly Dictionary<int, FriendNotificationItemModel> notificationItemDic = [];
    /// <summary>
    /// Kept so that the handlers can be detached from the very objects they were attached to, even
    /// after the service has moved on to new ones.
    /// </summary>
    private MailboxMessage? mailbox;
    private SocialMessage? social;

    public Dictionary<int, MailItemModel> MailItemDic { get; } = [];

    /// <summary>The newest first.</summary>
    public ObservableList<MailItemModel> SystemMailItemList { get; } = [];

    /// <summary>The newest first.</summary>
    public ObservableList<MailItemModel> UserMailItemList { get; } = [];

    /// <summary>The mail being read.</summary>
    public MailItemModel? SelectedMailItem { get; private set; }

    public ObservableList<RewardItemModel> SelectedMailAwardList { get; } = [];

    /// <summary>The best first.</summary>
    public ObservableList<FriendItemModel> FriendItemList { get; } = [];

    public ObservableList<FriendNotificationItemModel> NotificationItemList { get; } = [];

    public void ReadMailItem(MailItemModel mail)
    {
        // Opening the same mail again does not refill the award list, but ReadMail below is called
        // each time.
        if (mail != SelectedMailItem)
        {
            SelectedMailAwardList.Clear();
            foreach (var reward in mail.RewardItemList) SelectedMailAwardList.Add(reward);
        }

        SelectedMailItem = mail;
        mail.ReadMail();
    }

    /// <summary>
    /// Every type but System counts as user mail. Adding and removing both ask here, so the type of
    /// a mail must not change while it is listed.
    /// </summary>
    private ObservableList<MailItemModel> ListOf(MailItemModel mail) => mail.NestMailMsg.Type == MailType.System ? SystemMailItemList : UserMailItemList;

    /// <summary>Each online login brings new messages, empty at first.</summary>
    private void FollowOnlineMessages()
    {
        // Has to come before the fields are overwritten, or the old messages could no longer be
        // detached and their mails and friends would mix with the new.
        LeaveOnlineMessages();
        mailbox = LocalServerService.Instance.MailboxMessage;
        social = LocalServerService.Instance.SocialMessage;
        if (mailbox is not null) mailbox.Inbox.CollectionChanged += OnInboxChanged;
        if (social is null) return;
        social.Friends.CollectionChanged += OnFriendsChanged;
        social.FriendNotifications.CollectionChanged += OnNotificationsChanged;
    }

    private void LeaveOnlineMessages()
    {
        if (mailbox is not null) mailbox.Inbox.CollectionChanged -= OnInboxChanged;
        if (social is not null)
        {
            social.Friends.CollectionChanged -= OnFriendsChanged;
            social.FriendNotifications.CollectionChanged -= OnNotificationsChanged;
        }

        // Mails go one by one because each model has to be told through RemoveMailItem; friends
        // and notifications are simply dropped.
        RemoveMails();
        friendItemDic.Clear();
        FriendItemList.Clear();
        notificationItemDic.Clear();
        NotificationItemList.Clear();
    }

    private void RemoveMails()
    {
        // Walks a copy of the keys, since RemoveMail takes entries out of the dictionary
        // meanwhile.
        foreach (var key in MailItemDic.Keys.ToArray()) RemoveMail(key);
    }

    private void RemoveMail(int key)
    {
        // An unknown key does nothing. That matters for mails dropped for lack of room, whose
        // record may be removed from the inbox later.
        if (!MailItemDic.Remove(key, out var mail)) return;
        ListOf(mail).Remove(mail);
        mail.RemoveMailItem();
        if (SelectedMailItem == mail) SelectedMailItem = null;
    }

    private void OnInboxChanged(object sender, NotifyCollectionChangedEventArgs change)
    {
        // A reset does not name the items it removed, so all mails go.
        if (change.Action == NotifyCollectionChangedAction.Reset) RemoveMails();
        // Old items go before new ones come. When a record is replaced under the same key, the
        // other order would find the key still taken and skip the new mail.
        foreach (var (key, _) in RecordChanges.Pairs<int, MailMessage>(change.OldItems)) RemoveMail(key);
        foreach (var (key, message) in RecordChanges.Pairs<int, MailMessage>(change.NewItems))
        {
            if (MailItemDic.ContainsKey(key)) continue;
            var mail = new MailItemModel(message, key);
            MailItemDic.Add(key, mail);
            Sort(mail, ListOf(mail));
            // Mails sort from new to old, so the greatest is the oldest across both lists. With
            // room for 50, the 51st pushes out the oldest, which may be the new one itself. Only
            // the model goes; the inbox is not touched.
            if (MailItemDic.Count > Config.MaxMailCapacity) RemoveMail(MailItemDic.Values.Max()!.InstanceID);
        }
    }

    /// <summary>Puts a new letter where it belongs.</summary>
    private static void Sort(MailItemModel mail, ObservableList<MailItemModel> letters)
    {
        // Searches from the end of a list that must already be in order. If only the last of three
        // mails belongs behind the new one, the place goes from 3 to 2 and the mail lands between
        // the second and the third. Equal mails keep their order, the new one coming last.
        var place = letters.Count;
        while (place > 0 && letters[place - 1].CompareTo(mail) > 0) place--;
        letters.Insert(place, mail);
    }

    private void OnFriendsChanged(object sender, NotifyCollectionChangedEventArgs change)
    {
        foreach (var (key, _) in RecordChanges.Pairs<int, Friend>(change.OldItems))
            if (friendItemDic.Remove(key, out var friend)) FriendItemList.Remove(friend);
        if (change.NewItems is null) return;

        foreach (var (key, message) in RecordChanges.Pairs<int, Friend>(change.NewItems))
        {
            if (friendItemDic.ContainsKey(key)) continue;
            var friend = new FriendItemModel(message);
            friendItemDic.Add(key, friend);
            FriendItemList.Add(friend);
        }

        // Sorted once after all additions; the ranks below come from the positions, so the first
        // friend gets rank 1.
        FriendItemList.Sort();
        for (var i = 0; i < FriendItemList.Count; i++) FriendItemList[i].Rank = i + 1;
    }

    private void OnNotificationsChanged(object sender, NotifyCollectionChangedEventArgs change)
    {
        foreach (var (key, _) in RecordChanges.Pairs<int, FriendNotification>(change.OldItems))
            if (notificationItemDic.Remove(key, out var notification)) NotificationItemList.Remove(notification);
        foreach (var (key, message) in RecordChanges.Pairs<int, FriendNotification>(change.NewItems))
        {
            // A key that is already known keeps its model, so a record reported twice is listed
            // once. New ones go to the end, in the order in which they come.
            if (notificationItemDic.ContainsKey(key)) continue;
            var notification = new FriendNotificationItemModel(message);
            notificationItemDic.Add(key, notification);
            NotificationItemList.Add(notification);
        }
    }
}
