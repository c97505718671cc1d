namespace Tallowen.Client.Tests.Ui;

public sealed class PartsTests
{
    [Fact]
    public void A_tapped_reward_is_described_first_and_then_the_box_opens_beside_it()
    {
        using var screen = new HeadlessScreen(new Panel("Item")
        {
            Place = Place.Center(200, 200), Components = [new DataContext()], Children = [Parts.RewardCell(148)],
        });
        var box = screen.Add(new ItemBox());
        var reward = new RewardItemModel("gold", "Icon_jinbi", 5) { Name = "钱", BagDesc = "会响" };
        Scene.Named("Item")!.Get<DataContext>()!.Source = reward;
        screen.Frames(2);
        Assert.Equal("5", screen.See("RewardCell"));

        screen.Click("RewardCell");
        Assert.Equal(["钱: 会响", "opened at RewardCell"], box.Heard);

        reward.Count = 0;
        screen.Frames(1);
        Assert.False(screen.IsVisible("Amount"));
    }

    [Fact]
    public void A_held_plus_goes_on_counting_and_stops_where_its_command_does()
    {
        using var screen = new HeadlessScreen();
        var counter = screen.Add(new Counter());
        var source = new Source<Counter>(nameof(Counter));
        screen.Show(Parts.Stepper("Amount", source.At(m => m.Value), source.At(m => m.LessCommand), source.At(m => m.MoreCommand), Place.Center(330, 80)));
        screen.Frames(2);
        var plus = Scene.Named("More")!.Rect!.Area.Center;
        screen.Drag(plus, plus, frames: 120);
        Assert.Equal(9, counter.Value);
    }

    private sealed class ItemBox : Component, IItemInfoBox
    {
        public List<string> Heard { get; } = [];

        public void PopItemInfoMessageBox(string iconName, string iconBGName, string name, string desc, bool isShowBG) => Heard.Add($"{name}: {desc}");

        public void PopItemInfoMessageBox(Rect transform) => Heard.Add($"opened at {transform.Owner.Name}");
    }

    private sealed class Counter : BindableComponent
    {
        private int value;

        public int Value
        {
            get => value;
            set => SetProperty(ref this.value, value);
        }

        public ICommand MoreCommand { get; private set; } = null!;

        public ICommand LessCommand { get; private set; } = null!;

        protected override void OnCreate()
        {
            MoreCommand = new RelayCommand(() => Value++, () => Value < 9);
            LessCommand = new RelayCommand(() => Value--);
            BindingManager.Instance.AddSource(this, nameof(Counter));
        }
    }
}
