namespace Tallowen.Client.Tests.Screens;

public sealed class ScreenStackTests : IDisposable
{
    private const string Place = "Test";

    private readonly HeadlessScene game = new();
    private readonly ScreenManagerEx screens;

    public ScreenStackTests()
    {
        game.Add(EventSystem.Build());
        game.Add(ScreenStack.Build(Place, nameof(Hall)));
        screens = ScreenManagerEx.Instance!;
        game.Frames(1);
    }

    private static string Stack => string.Join(' ', ScreenManagerEx.Instance!.GetStateMemento().stateList);

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("+Shop", "Hall Shop", "Shop Bar")]
    [InlineData("+Shop +Role", "Hall Shop Role", "Role Bar")]
    [InlineData("+Shop +Role +Shop", "Hall Role Shop", "Shop Bar")]
    [InlineData("+Gate +Role", "Hall Role", "Role Bar")]
    [InlineData("+Shop -", "Hall", "Hall Bar")]
    [InlineData("+Shop =Role", "Hall Role", "Role Bar")]
    [InlineData("+Nowhere", "Hall Nowhere", "Hall Bar")]
    [InlineData("+Nowhere -", "Hall", "Hall Bar")]
    [InlineData("-", "Hall", "Hall Bar")]
    [InlineData("*AskMessageBox +Shop", "Hall Shop", "Shop Bar")]
    public void The_stack_shows_its_top(string moves, string stack, string shown)
    {
        foreach (var move in moves.Split(' '))
        {
            var name = move[1..];
            if (move[0] == '+') screens.PushState(name);
            else if (move[0] == '=') screens.ChangeState(name);
            else if (move[0] == '*') screens.OpenPanel(name);
            else screens.PopState();
        }

        Assert.Equal(stack, Stack);
        game.Frames(30);
        var open = screens.panels.Where(panel => panel.Active).OrderBy(panel => panel.Index).ToArray();
        Assert.Equal(shown, string.Join(' ', open.Select(panel => panel.Name)));
        Assert.Equal(open.Select((_, index) => 10 * index), open.Select(panel => panel.Get<SortingGroup>()!.CurrentSortingOrder));
    }

    [Fact]
    public void A_panel_is_seen_to_close_and_can_come_back()
    {
        screens.OpenPanel("AskMessageBox");
        game.Frames(20);
        screens.ClosePanel("AskMessageBox");
        game.Frames(2);
        var panel = screens.GetPanel("AskMessageBox")!;
        Assert.True(panel.Active);
        screens.OpenPanel("AskMessageBox");
        game.Frames(30);
        Assert.True(panel.Active);
        screens.ClosePanel("AskMessageBox");
        game.Frames(30);
        Assert.False(panel.Active);
    }

    [Fact]
    public void A_model_hears_its_screen_and_events_only_while_it_is_open()
    {
        var model = Scene.Find<ShopModel>()!;
        model.Ring();
        screens.PushState("Shop");
        screens.PushState("Shop");
        model.Ring();
        screens.PopState();
        model.Ring();
        Assert.Equal("enter exit enter ring exit", string.Join(' ', model.Heard));
    }

    [Fact]
    public void The_way_through_the_menus_survives_a_run()
    {
        screens.PushState("Shop");
        GameDataManager.GetInstance().StateMementtoSave.SetData(new() { stateList = screens.GetStateMemento().stateList, messageBox = "AskMessageBox" });
        game.Add(new ScreenManagerInitState());
        screens.ChangeState("Role");
        game.Frames(2);
        Assert.Equal("Hall Shop", Stack);
        Assert.True(screens.IsPanelOpened("AskMessageBox"));
        Assert.Equal("restore", Scene.Find<ShopModel>()!.Heard[^1]);
    }

    [Fact]
    public void A_box_gives_one_answer()
    {
        var boxes = MessageBoxManager.Instance!;
        var answers = new List<MessageBoxResult>();
        boxes.Open("AskMessageBox", new() { titleText = "A", resultCallback = _ => Assert.Fail("replaced") });
        boxes.Open("AskMessageBox", new() { titleText = "B", resultCallback = answers.Add });
        game.Frames(15);
        Assert.Equal("B", game.See("Title"));
        game.Click("Yes");
        boxes.Close("AskMessageBox", isCallback: true);
        Assert.Equal([MessageBoxResult.Yes], answers);

        // One that closes itself from its own callback.
        boxes.Open("AskMessageBox", new() { resultCallback = answer => { answers.Add(answer); boxes.Close("AskMessageBox", isCallback: true); } });
        boxes.Close("AskMessageBox", isCallback: true);
        Assert.Equal([MessageBoxResult.Yes, MessageBoxResult.Cancel], answers);
    }

    [Fact]
    public void Boxes_wait_for_their_turn()
    {
        var boxes = MessageBoxManager.Instance!;
        game.Expect("Invalid message box name Nothing");
        boxes.PendingOpen("AskMessageBox", new(), 2);
        boxes.PendingOpen("Nothing", new(), 1);
        boxes.PendingOpen("TellMessageBox", new(), 0);
        game.Frames(1);
        Assert.Equal("TellMessageBox", boxes.CurrentOpenMSG);
        boxes.Close("TellMessageBox", isCallback: false);
        game.Frames(3);
        Assert.Equal("", boxes.CurrentOpenMSG);
        boxes.ClosePending("TellMessageBox", isCallback: false);
        game.Frames(3);
        Assert.Equal("AskMessageBox", boxes.CurrentOpenMSG);
        boxes.PendingOpen("TellMessageBox", new(), 0);

        // The next state closes it, and the queue goes on.
        screens.PushState("Shop");
        game.Frames(2);
        Assert.Equal("TellMessageBox", boxes.CurrentOpenMSG);
    }

    internal abstract class TestScreen : StackScreen
    {
        public override string Name => GetType().Name;

        public override IReadOnlyList<string> Scenes => [Place];

        public override IReadOnlyList<string> Panels => [Name, nameof(Bar)];

        public override Widget Build() => new Panel();
    }

    internal sealed class Hall : TestScreen;

    internal sealed class Role : TestScreen;

    internal sealed class Gate : TestScreen
    {
        public override ScreenManagerEx.ScreenStateTag Tag => ScreenManagerEx.ScreenStateTag.Temporary;
    }

    internal sealed class Bar : TestScreen
    {
        public override ScreenKind Kind => ScreenKind.Panel;
    }

    internal sealed class AskMessageBox : TestScreen
    {
        public override Widget Build() => new Panel
        {
            Children = [new Label("Title") { Text = Box.At(m => m.TitleText) }, new Button("Yes") { Caption = "Yes", Click = Box.At(m => m.YesCommand) }],
        };
    }

    internal sealed class TellMessageBox : TestScreen;

    internal sealed class Shop : ScreenDefinition<ShopModel>
    {
        public override string Name => nameof(Shop);

        public override IReadOnlyList<string> Scenes => [Place];

        public override IReadOnlyList<string> Panels => [Name, nameof(Bar)];

        public override Widget Build() => new Label { Text = Model.At(m => m.Title) };
    }

    internal sealed class ShopModel : ScreenModel
    {
        public event Action? Rang;

        public List<string> Heard { get; } = [];

        public string Title => "Shop";

        public void Ring() => Rang?.Invoke();

        protected override void OnEnter()
        {
            Heard.Add("enter");
            Follow(this, nameof(Rang), OnRang);
            Follow(this, nameof(Rang), OnRang);
        }

        protected override void OnExit() => Heard.Add("exit");

        protected override void OnRestore() => Heard.Add("restore");

        private void OnRang() => Heard.Add("ring");
    }
}
