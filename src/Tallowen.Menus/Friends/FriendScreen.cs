namespace Tallowen.Menus.Friends;

/// <summary>A shared table: whoever sits at it on the paper, and the number under which the player is found.</summary>
public sealed class FriendScreen : ScreenDefinition<FriendViewModel>
{
    private const string Tabs = "friends";

    private static readonly StageShot Shot = new()
    {
        Backdrop = Backdrops.MoonWindow, Eye = new(1.5f, 1.22f, -6.7f), Lower = 0.124f, HeroTurn = 176, HeroPlace = new(-0.62f, 0, 0.05f), Greets = true,
        Thing = "Stage_Tea", ThingHeight = 0.22f,
    };

    private static readonly Source<GameStateManager> State = new(GameStateManager.GameStateManagerString);
    private static readonly Source<InviteViewModel> Invite = new(nameof(InviteViewModel));
    private static readonly Source<FriendItemModel> Friend = new();
    private static readonly Source<FriendNotificationItemModel> Request = new();

    public override string Name => ScreenStates.FriendPanel;

    /// <summary>With somebody at the table.</summary>
    public override void Try()
    {
        GameStateManager.Instance.FriendItemList.Add(new FriendItemModel(
            new() { UserID = "7", UserName = "走错门的旅客", Icon = "Icon_juese_touxiang_2", PlayerLevel = 24, LadderScore = 52_310 }) { Rank = 1 });
        base.Try();
    }

    public override Widget Build() => new Panel("Friends")
    {
        Components = [new StageView { shot = Shot }, new FriendOnStage()],
        Children =
        [
            Parts.ScreenHead("拼桌", Model.At(m => m.ExitPanelCommand)),
            Parts.TopBar(),
            new Panel("Me")
            {
                Skin = Skin.Dark,
                Radius = 40,
                Place = Place.UpperLeft(48, 866, 812, 172),
                Children =
                [
                    new Label("Caption") { Text = "我的茶牌号", Size = 34, Align = TextAlign.Left, Place = Place.UpperLeft(36, 20, 400, 50) },
                    new Label("Number")
                    {
                        Text = Model.At(m => m.SelfUserID).As(PlayerCharacter.NumberOrNone), Size = 62,
                        Ink = Ink.Gold, Align = TextAlign.Left, Place = Place.UpperLeft(36, 72, 510, 80),
                    },
                    Parts.Action("Copy", "抄下来", Skin.Blue, Invite.At(m => m.CopySelfCommand), Place.UpperLeft(560, 42, 220, 88)),
                ],
            },
            Parts.Paper(
                Parts.PaperPlace,
                People("Table", Model.At(m => m.EnableMyFriendTab), State.At(m => m.FriendItemList), FriendRow, Model.At(m => m.IsFriendEmpty), "这桌还空着"),
                People(
                    "Requests", Model.At(m => m.EnableAcceptFriendTab), State.At(m => m.NotificationItemList),
                    RequestRow, Model.At(m => m.IsFriendNotification), "没人递条子"),
                new Label("Refuse") { Text = "不收拼桌的条子", Size = 40, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.At(0, 0, 48, 36, 500, 78) },
                new Switch("RefuseSwitch") { IsOn = Model.At(m => m.RefuseFriendNotification), Place = Place.At(1, 0, -42, 36, 168, 78) },
                Parts.Tabs(
                    Parts.Tab("Friends", "同桌", Tabs, Model.At(m => m.EnableMyFriendTab)),
                    Parts.Tab("Notes", "递条子的", Tabs, Model.At(m => m.EnableAcceptFriendTab)))),
        ],
    };

    private static Panel People(string name, SourcePath isShown, SourcePath people, Func<Widget> row, SourcePath isEmpty, string emptyText) => new(name)
    {
        Visible = isShown,
        Children =
        [
            new ListView("People") { Items = people, Cell = row, CellSize = 126, Spacing = 14, Place = Place.Fill(36, 136, 36, 54) },
            new Panel("Nobody")
            {
                Visible = isEmpty,
                Place = Place.Fill(36, 136, 36, 54),
                Children =
                [
                    new Picture("Cup") { Sprite = "Icon_tili", Alpha = 0.5f, Place = Place.Center(240, 240, y: 50) },
                    new Label("Text") { Text = emptyText, Size = 48, Ink = Ink.Quiet, Place = Place.Center(800, 70, y: -120) },
                ],
            },
        ],
    };

    private static Panel FriendRow() => new("Friend")
    {
        Skin = Friend.At(m => m.Rank).As(static rank => rank == 1 ? Skin.Now : Skin.Pale),
        Radius = 28,
        Children =
        [
            new Label("Rank") { Text = Friend.At(m => m.Rank), Size = 54, Ink = Ink.Gold, Place = Place.At(0, 0.5f, 8, 0, 76, 70) },
            new Picture("Face") { Sprite = Friend.At(m => m.PlayerIcon), Place = Place.At(0, 0.5f, 82, 0, 112, 112) },
            new Label("Name")
            {
                Text = Friend.At(m => m.UserName), PlainText = true, Size = 40, Ink = Ink.Plain,
                Align = TextAlign.Left, Place = Place.UpperLeft(212, 12, 420, 54),
            },
            new Label("Level")
            {
                Text = Friend.At(m => m.PlayerLevel, "{0}级"), Size = 34, Ink = Ink.Quiet,
                Align = TextAlign.Left, Place = Place.UpperLeft(212, 66, 90, 46),
            },
            new Label("Group")
            {
                Text = Friend.At(m => m.LadderGroup), Size = 34, Ink = Ink.Quiet, Align = TextAlign.Left, Place = Place.UpperLeft(306, 66, 200, 46),
            },
            new Picture("Medal") { Sprite = Friend.At(m => m.LadderIcon), Place = Place.At(1, 0.5f, -290, 0, 92, 92) },
            new Label("Score")
            {
                Text = Friend.At(m => m.Score, "{0:#,0}"), Size = 42, Ink = Ink.Plain,
                Align = TextAlign.Right, Place = Place.At(1, 0.5f, -30, 0, 240, 66),
            },
        ],
    };

    private static Panel RequestRow() => new("Request")
    {
        Skin = Skin.Pale,
        Radius = 28,
        Children =
        [
            new Picture("Face") { Sprite = Request.At(m => m.UserIcon), Place = Place.At(0, 0.5f, 20, 0, 112, 112) },
            new Label("Name")
            {
                Text = Request.At(m => m.UserName), PlainText = true, Size = 40, Ink = Ink.Plain,
                Align = TextAlign.Left, Place = Place.At(0, 0.5f, 150, 0, 440, 54),
            },
            new Label("State")
            {
                Text = Request.At(m => m.State), Size = 38, Ink = Ink.Quiet, Align = TextAlign.Right, Place = Place.At(1, 0.5f, -30, 0, 280, 54),
            },
        ],
    };
}
