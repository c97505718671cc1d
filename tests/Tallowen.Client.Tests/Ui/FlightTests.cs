namespace Tallowen.Client.Tests.Ui;

public sealed class FlightTests
{
    private static readonly Template Icon = new("Tests/FlyingIcon", static () => new SceneObject
    {
        Components = [new Rect(), new ViewFlyItem { isDestroy = true, holdTime = 0.1f, icon = new ImageGraphic() }],
    });

    [Theory]
    [InlineData(false, 0, 0, 1)]
    [InlineData(true, 3, 3, 3)]
    public void What_is_won_flies_to_its_counter_one_after_another(bool isReverse, int least, int most, int expected)
    {
        using var screen = new HeadlessScreen(
            new Panel("Counter") { Place = Place.At(1, 1, 0, 0, 100, 100) },
            new Panel("Flying"),
            new Panel("Cell") { Place = Place.At(0, 0, 0, 0, 100, 100), Components = [new DataContext()] });
        screen.Add(new ItemFlyManager { coinTarget = Scene.Named("Counter"), flyItemParent = Scene.Named("Flying") });
        var landed = 0;
        var reward = new RewardItemModel { TargetType = TargetType.Coin, FlyFinishCommand = new RelayCommand(() => landed++) };
        var cell = Scene.Named("Cell")!;
        cell.Get<DataContext>()!.Source = reward;
        cell.Add(new ViewFlyItemBinder
        {
            sourcePath = nameof(reward.FlyEvent), callbackPath = nameof(reward.FlyFinishCommand), targetTypePath = nameof(reward.TargetType),
            prefab = Icon, spawnNumberMin = least, spawnNumberMax = most, holdSpan = 0.2f, moveSpeed = 1, reverseMove = isReverse,
        });

        reward.FlyEvent.SetTrigger();
        var flying = Scene.Named("Flying")!.Children;
        Assert.Equal(expected, flying.Count);
        Assert.Equal(isReverse ? 1870 : 50, flying[0].WorldPosition.X, 0);
        screen.Seconds(0.95f);
        Assert.Equal(0, landed);
        // However far it is, nothing flies longer than a second.
        screen.Seconds(0.2f + (0.2f * (expected - 1)));
        Assert.Equal((expected, 0), (landed, flying.Count));
    }
}
