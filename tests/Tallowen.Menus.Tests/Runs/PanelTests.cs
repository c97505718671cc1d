/*
 * Checks what can come over a running episode: the offer after a fall, the pause, the help shop,
 * riddles, seals and rivals. The tests set a view model or send keys and clicks, let simulated
 * time pass with game.Seconds or game.Frames, and then read the shared singletons. Two commands
 * executed with no wait between them stand for a double click. The waits before a press are part
 * of what is tested, because the offer ignores input that comes too early.
 */
namespace Tallowen.Menus.Tests.Runs;

public sealed class PanelTests
{
    [Fact]
    public void Two_clicks_on_going_on_are_paid_once()
    {
        using var game = Run();
        var (offer, level) = (GamePropManager.Instance!, LevelStateMachine.GetInstance()!);
        offer.OverPropPanelEnable = true;
        game.Seconds(0.5f);
        Assert.True(level.IsPaused && ScreenManagerEx.Instance!.IsPanelOpened(nameof(OverPropPanel)));
        // ReviveCost is display text with an x in front of the number, so the x is cut off before
        // parsing. Both amounts are read before the clicks, as the balance changes with the first
        // one.
        var (before, price) = (offer.Diamond, int.Parse(offer.ReviveCost.TrimStart('x'), System.Globalization.CultureInfo.InvariantCulture));
        offer.ReviveCommand.Execute();
        offer.ReviveCommand.Execute();
        game.Seconds(1);
        Assert.Equal((before - price, false, false), (offer.Diamond, offer.OverPropPanelEnable, level.IsPaused));
    }

    /// <summary>
    /// The offer must turn up by itself after the crash, so the test waits for it frame by frame
    /// instead of opening it. HP is set to 0 before the state changes, which makes this crash a
    /// deadly one.
    /// </summary>
    [Fact]
    public void Enter_goes_on_after_a_fall_but_not_before_the_offer_was_seen()
    {
        using var game = Run();
        var (offer, runner) = (GamePropManager.Instance!, PlayerController.Instance!);
        runner.attributeConfig.HP = 0;
        runner.ForceChangeState(PlayerControllerStateName.CrashState);
        while (!offer.OverPropPanelEnable) game.Frames(1);
        game.Seconds(0.2f);
        // Space comes 0.2 seconds after the offer opened and must do nothing. Enter follows half a
        // second later, at about 0.7 seconds, and is accepted.
        game.Press(Key.Space);
        game.Seconds(0.5f);
        Assert.True(offer.OverPropPanelEnable);
        game.Press(Key.Enter);
        game.Seconds(0.5f);
        Assert.Equal((false, false), (offer.OverPropPanelEnable, runner.IsDead));
    }

    /// <summary>
    /// Presses 0.2 seconds apart keep the offer deaf for the whole two seconds of hammering, so its
    /// age alone doesn't open it to keys: there must also be a quiet time. The arrow in the third
    /// case must not lift this guard either.
    /// </summary>
    [Theory]
    [InlineData(Key.Space, false)]
    [InlineData(Key.Enter, false)]
    [InlineData(Key.Space, true)]
    public void Who_hammers_a_key_while_he_falls_pays_only_when_he_has_left_it_alone(Key key, bool choosesByArrow)
    {
        using var game = Run();
        var offer = GamePropManager.Instance!;
        // The second round opens a new offer in the same run, which must be guarded afresh
        // although the first one has already been paid.
        for (var fall = 0; fall < 2; fall++)
        {
            var before = offer.Diamond;
            offer.OverPropPanelEnable = true;
            for (var i = 0; i < 10; i++)
            {
                game.Press(key);
                game.Seconds(0.2f);
                if (choosesByArrow && i == 5) game.Press(Key.Right);
            }

            // Changing to the other key is no way round the guard: it comes 0.2 seconds after the
            // last press and is refused too. About 0.7 seconds after it, the first key pays.
            game.Press(key == Key.Space ? Key.Enter : Key.Space);
            game.Seconds(0.2f);
            Assert.Equal((true, before), (offer.OverPropPanelEnable, offer.Diamond));
            game.Seconds(0.5f);
            game.Press(key);
            game.Seconds(0.5f);
            Assert.False(offer.OverPropPanelEnable);
            Assert.True(offer.Diamond < before);
        }
    }

    /// <summary>
    /// The same guard for the mouse: ten clicks 0.2 seconds apart pay nothing, and one click after
    /// 0.6 quiet seconds pays. Hurry is exempt, because it only shortens the count and takes no
    /// diamonds.
    /// </summary>
    [Fact]
    public void Who_taps_on_and_on_while_he_falls_pays_only_after_a_pause()
    {
        using var game = Run();
        var offer = GamePropManager.Instance!;
        var before = offer.Diamond;
        offer.OverPropPanelEnable = true;
        game.Frames(5);
        for (var i = 0; i < 10; i++)
        {
            game.Click("Again");
            game.Seconds(0.2f);
        }

        // What costs nothing hears him all the same.
        var left = offer.DownCount;
        game.Click("Hurry");
        game.Frames(2);
        // The count is read just before the click and again two frames later, so that hardly any
        // of the drop can be passing time.
        Assert.True(offer.DownCount < left - 0.1f);
        Assert.Equal((true, before), (offer.OverPropPanelEnable, offer.Diamond));
        game.Seconds(0.6f);
        game.Click("Again");
        game.Seconds(0.5f);
        Assert.False(offer.OverPropPanelEnable);
        Assert.True(offer.Diamond < before);
    }

    /// <summary>
    /// Keys pressed in the moment of pausing still belong to the run. If the two arrows or the
    /// first Enter were heard, the panel would be left or another button chosen. After a second
    /// Enter must resume, and the scene name shows that it didn't lead out of the run.
    /// </summary>
    [Fact]
    public void Enter_leaves_the_pause_and_arrows_that_were_meant_for_the_run_choose_nothing_there()
    {
        using var game = Run();
        game.Press(Key.Escape);
        game.Press(Key.Left);
        game.Press(Key.Left);
        game.Press(Key.Enter);
        game.Seconds(1);
        Assert.True(GameResumeViewModel.Instance!.PausePanelEnable);
        game.Press(Key.Enter);
        // Four seconds leave room for the count that runs before the level goes on.
        game.Seconds(4);
        Assert.Equal(("Story01", false), (Scene.Name, LevelStateMachine.GetInstance()!.IsPaused));
    }

    [Fact]
    public void Who_lacks_diamonds_changes_money_over_the_paused_street_and_goes_on()
    {
        using var game = Run();
        var (offer, level, player) = (GamePropManager.Instance!, LevelStateMachine.GetInstance()!, Data.Saves.DatabaseService.Instance.FindPlayer());
        player.Diamond = 0;
        offer.OverPropPanelEnable = true;
        game.Seconds(1);
        game.Click("Again");

        // The offer waits meanwhile.
        game.Seconds(8);
        // An offer nobody answers ends the run within 6.5 seconds, as
        // Nobody_answers_the_offer_and_the_run_is_over shows. After eight seconds under the money
        // box it must still be open, with the level paused.
        Assert.Equal((ScreenStates.CurrencyMessagebox, true, true), (MessageBoxManager.Instance!.TopBox, offer.OverPropPanelEnable, level.IsPaused));
        game.Click("Buy");
        game.Seconds(1);
        Assert.Equal(("", true, true), (MessageBoxManager.Instance.TopBox, level.IsPaused, offer.CanPay));
        // About nine seconds have gone by since the click, yet 3 to 5 must be left, so the count
        // may not run down behind the box. The player needs that time to click Again.
        Assert.InRange(GameResumeViewModel.Instance!.DownCount, 3, 5);
        game.Click("Again");
        game.Seconds(1);
        Assert.Equal((false, false), (offer.OverPropPanelEnable, level.IsPaused));
        game.AssertClean();
    }

    /// <summary>
    /// Starting the scene directly, without AtMenu, makes the offer show AgainFree in place of the
    /// paid button. Each run goes on once for free and is given up at the second offer.
    /// </summary>
    [Fact]
    public void Who_began_without_the_menus_goes_on_for_nothing_however_often_he_has_lost()
    {
        using var game = HeadlessGame.Start(seed: 3, Saves.NewPlayer, "Story04");
        for (var run = 0; run < 2; run++)
        {
            while (PlayerController.Instance is not { Distance: > 1 }) game.Frames(1);
            GamePropManager.Instance!.OverPropPanelEnable = true;
            game.Seconds(0.7f);
            game.Click("AgainFree");
            game.Seconds(0.5f);
            Assert.False(GamePropManager.Instance.OverPropPanelEnable);
            GamePropManager.Instance.OverPropPanelEnable = true;
            game.Seconds(0.5f);
            game.Click("GiveUp");
            // Nothing here loads a scene: the next round waits for a new runner to get past 1. The
            // old one must be gone by then, or the wait would accept him at once.
            game.Seconds(3.5f);
        }
    }

    [Fact]
    public void A_help_that_is_used_up_says_so_once_its_package_is_sold()
    {
        using var game = Run();
        var help = Scene.Find<InGamePowerUpShop>()!.ItemList.First(static item => item.OwnCount == 0);
        Assert.True(help.CanBuy);
        // The flag is written to the stored player first and GetPlayerData is called after it, so
        // that its answer already carries the sold package. With nothing left to sell, the help
        // must answer with a toast and neither open a box nor pause the run.
        Data.Saves.DatabaseService.Instance.FindPlayer().PaymentState.PackageFlag |= PackageCategoryFlag.NewPlayerBundle;
        ClientService.Instance.ServerService.GetPlayerData();
        game.Frames(2);
        help.SelectCommand.Execute();
        game.Frames(5);
        Assert.Equal((false, "", false), (help.CanBuy, MessageBoxManager.Instance!.TopBox, LevelStateMachine.GetInstance()!.IsPaused));
        Assert.Contains(help.Name, game.See("GeneralToast"));
    }

    [Fact]
    public void The_screen_shows_the_face_of_who_runs()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var bag = BagManager.Instance;
        // The second hero has to be owned and different from the current one, or the two faces
        // couldn't be told apart. He is chosen before the scene loads, so that the run begins with
        // him in place.
        var second = bag.SecondaryCharacterItem = bag.CharacterItemDic.Values.Last(hero => hero.IsOwnItem && hero != bag.CurrentCharacterItem);
        game.LoadScene("Story01");
        game.Frames(2);
        var (hud, heroes) = (Scene.Find<RunHudModel>()!, Scene.Find<CustomizationController>()!);
        var first = hud.FaceIcon;
        heroes.ChangeRelayCharacter();
        // The icon name ends in the number of the character type, which ties the picture to the
        // hero without repeating the whole name here.
        Assert.EndsWith($"_{(int)second.CharacterType}", hud.FaceIcon);
        heroes.ChangeBack();
        Assert.Equal(first, hud.FaceIcon);
    }

    /// <summary>
    /// The offer has to stop counting while the application is paused. If the six paused seconds
    /// counted, the run would be over long before the first check. Unpaused, it lasts more than 4.5
    /// seconds and has led to the result by 6.5.
    /// </summary>
    [Fact]
    public void Nobody_answers_the_offer_and_the_run_is_over()
    {
        using var game = Run();
        GamePropManager.Instance!.OverPropPanelEnable = true;

        // In a minimised window nobody sees it.
        Application.Paused = true;
        game.Seconds(6);
        Application.Paused = false;
        game.Seconds(4.5f);
        Assert.Equal("Story01", Scene.Name);
        game.Seconds(2);
        Assert.Equal("Statistic", Scene.Name);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_riddle_lets_the_run_go_on_whatever_is_answered(bool isRight)
    {
        using var game = Run();
        var (board, exits) = (PutQuestionViewModel.Instance!, 0);
        board.EnterQuestionBoard(() => exits++);
        game.Seconds(0.5f);
        // The comparison reads from the left: whether the answer is the right one is compared with
        // isRight. So true picks the right answer and false the first wrong one.
        var answer = board.AnswerItems.First(answer => answer.ItemAnswer == board.RightAnswer == isRight);
        answer.SelectedCommand.Execute();
        answer.SelectedCommand.Execute();
        game.Seconds(1.2f);
        // A wrong answer closes the board by itself, so exits is already 1, and the double click
        // may not make it 2. A right one keeps the board open for the cards, and exits stays 0
        // until ExitCommand.
        Assert.Equal((isRight, isRight ? 0 : 1), (board.AnswerSuccess, exits));
        if (!isRight) return;
        // Every card is clicked at once, but a single one may be turned for free. FlipRemainCount
        // must stop at 0 and not go below it.
        foreach (var card in board.RewardItemList) card.ClickCommand.Execute();
        game.Seconds(3);
        Assert.Equal((true, 0), (board.SelectFinish, board.FlipRemainCount));
        Assert.Single(board.RewardItemList, static card => card.RewardItemState == QuestionRewardModel.RewardState.FreeSelected);
        board.ExitCommand.Execute();
        board.ExitCommand.Execute();
        Assert.Equal(1, exits);
    }

    [Fact]
    public void A_help_is_used_once_even_when_it_is_clicked_twice()
    {
        using var game = Run();
        // More than 2 are needed because the test uses two of them and the help should not run out
        // on the way.
        var help = Scene.Find<InGamePowerUpShop>()!.ItemList.First(static item => item.OwnCount > 2);
        var before = help.OwnCount;
        Assert.True(Scene.Find<InGamePowerUpShop>()!.ShowsNames);
        var gains = ScoreAddController.Instance!;
        gains.AddScoreItem(20);
        var names = Scene.Named("Named")!.Rect!;
        // While the names of the helps are shown, a score gain must appear above them: its lower
        // edge has to lie higher than the position of the names plus their height.
        Assert.True(Assert.Single(gains.ScoreAddItemlist).ItemOffsetMin.Y > names.AnchoredPosition.Y + names.SizeDelta.Y);
        help.SelectCommand.Execute();
        help.SelectCommand.Execute();
        game.Seconds(0.5f);
        Assert.Equal(before - 1, help.OwnCount);
        // The digit follows the place in the list, so the help at index 0 is used by Digit1. Half
        // a second after the double click a new use has to count again.
        game.Press(Key.Digit1 + Scene.Find<InGamePowerUpShop>()!.ItemList.IndexOf(help));
        game.Frames(5);
        Assert.Equal(before - 2, help.OwnCount);
        game.Seconds(6);
        Assert.False(Scene.Find<InGamePowerUpShop>()!.ShowsNames);
    }

    /// <summary>
    /// Key.None stands for the click on Collect. Whichever way the reward is left, no box may
    /// remain and the level has to return to its normal state by itself.
    /// </summary>
    [Theory]
    [InlineData(Key.None)]
    [InlineData(Key.Escape)]
    [InlineData(Key.Enter)]
    public void Whoever_buys_a_package_in_a_run_runs_on(Key key)
    {
        using var game = Run();
        Scene.Find<InGamePowerUpShop>()!.ItemList.First(static help => help.OwnCount == 0).SelectCommand.Execute();
        game.Seconds(1);
        game.Click("BuyPackage");
        game.Seconds(1);
        if (key != Key.None) game.Press(key);
        else game.Click("Collect");
        game.Seconds(4);
        Assert.Equal((LevelStateMachine.Normal, ""), (LevelStateMachine.GetInstance()!.CurrentStateName, MessageBoxManager.Instance!.TopBox));
    }

    /// <summary>
    /// Setting HP to 0 without changing the state gives the moment in which the runner is lost but
    /// no offer is open yet. A help that isn't owned would otherwise open its package box there, or
    /// over the pause.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nothing_is_offered_to_who_has_just_paused_or_fallen(bool hasFallen)
    {
        using var game = Run();
        if (hasFallen) PlayerController.Instance!.attributeConfig.HP = 0;
        else GameResumeViewModel.Instance!.PauseCommand.Execute();
        Scene.Find<InGamePowerUpShop>()!.ItemList.First(static help => help.OwnCount == 0).SelectCommand.Execute();
        game.Seconds(0.5f);
        Assert.Equal("", MessageBoxManager.Instance!.TopBox);
    }

    /// <summary>
    /// The loop stops in the first frame in which the level runs again, and the offer opens right
    /// there. It has to pause the level anew and end the count of the resume, or the two would
    /// overlap.
    /// </summary>
    [Fact]
    public void The_count_of_a_pause_ends_when_a_fall_is_asked_about()
    {
        using var game = Run();
        var (pause, level) = (GameResumeViewModel.Instance!, LevelStateMachine.GetInstance()!);
        pause.PauseCommand.Execute();
        pause.ResumeCommand.Execute();
        while (level.IsPaused) game.Frames(1);
        GamePropManager.Instance!.OverPropPanelEnable = true;
        game.Seconds(0.7f);
        Assert.Equal((true, false), (level.IsPaused, pause.EnableDownCount));
    }

    [Fact]
    public void Seals_lengthen_what_the_player_brings_along()
    {
        using var game = Run();
        var (magnet, seal) = (BagManager.Instance.PowerUpItemDic["PowerUp_4"], BagManager.Instance.ShopPickUpItemDic["PU_MAGNET"]);
        // The bonus is set before the magnet is used, and the timer is read right after, so it
        // must show the base value plus 3, give or take 0.1.
        seal.CurrentValue = 3;
        GamePropManager.Instance!.UseProp(magnet);
        Assert.Equal(magnet.NestPowerUpItemData.value + 3, ItemEffectManager.Instance!.GetDisplayEffect(0)!.CurrentTimer, 0.1f);
    }

    /// <summary>
    /// Follows the chain from road to seal: the drawings tell which items lie there, the item names
    /// its effect, and the effect names the stat that a seal can lengthen. A break anywhere leaves
    /// that seal out of lengthened, and the last check then reports its AbilityType.
    /// </summary>
    [Fact]
    public void Whatever_a_seal_lengthens_lies_on_a_road_and_lasts_longer_from_there()
    {
        using var game = Run();
        var finds = ChunkLibrary.Instance.Drawings
            .SelectMany(static drawing => drawing.Things(ChunkLibrary.Instance.Legend))
            .Select(static thing => thing.What.Item)
            .ToHashSet();
        var lengthened = new HashSet<string>();
        foreach (var (_, template) in CollectableTemplates.PowerUps.Where(item => finds.Contains(item.Type)))
        {
            var name = $"{template.Make(active: false).Get<CollectableEffectItem>()!.itemType}";
            var stat = $"{EffectTemplates.All.First(effect => effect.Name == name).Make(active: false).Get<BaseEffect>()!.ExtraDurationType}";
            // Effects without a seal are skipped, since not everything found on a road has to be
            // lengthened; it's the seals that must each find an effect.
            if (BagManager.Instance.ShopPickUpItemList.FirstOrDefault(seal => seal.AbilityType == stat) is not { } seal) continue;
            var usual = LastsFor(name, 0);
            Assert.Equal(usual + 3, LastsFor(name, 3), 0.1f);
            lengthened.Add(stat);

            float LastsFor(string effect, float bonus)
            {
                seal.CurrentValue = bonus;
                var started = ItemEffectManager.Instance!.AddEffect(effect, EffectDisplayType.Collected, force: false)!;
                var seconds = started.CurrentTimer;
                // The effect is removed after measuring, so that the next AddEffect starts a fresh
                // timer and the two durations can be compared.
                ItemEffectManager.Instance.RemoveEffect(started);
                return seconds;
            }
        }

        Assert.Empty(BagManager.Instance.ShopPickUpItemList.Select(static seal => seal.AbilityType).Except(lengthened));
    }

    [Fact]
    public void Rivals_are_overtaken_one_after_the_other()
    {
        using var game = Run(nameof(ForestScene));
        var (rivals, run) = (Scene.Find<InGameFriendsViewModel>()!, GameData.Instance!);
        // The ladder answer is raised by hand and holds no scores. The second entry has its ID as
        // its name, which must be shown as 游客8, while a real name stays as it is.
        ClientNetworkService.Instance.RaiseReplyGetLadderLeaderboardEvent(
            RankResult.Success, new() { entryList = [new() { userID = "7", userName = "讲道理的鹅" }, new() { userID = "8", userName = "8" }] });
        game.Frames(2);
        Assert.Equal(("讲道理的鹅", true), (rivals.Name, rivals.EnableView));
        // 1200 is enough to pass the first rival, and the next must then stand between 1500 and
        // 1800. At 3500 nobody is left ahead and both views close.
        run.Score = 1200;
        game.Seconds(1.2f);
        Assert.Equal("游客8", rivals.Name);
        Assert.InRange(rivals.Score, 1500, 1800);
        run.Score = 3500;
        game.Seconds(2.5f);
        Assert.False(rivals.EnableView || rivals.EnableScoreView);
    }

    /// <summary>
    /// Comes through the menu with the rich save and waits until the runner has covered a distance
    /// of 1, so that tests don't act during the start. The caller owns the returned game and must
    /// dispose it.
    /// </summary>
    private static HeadlessGame Run(string scene = "Story01")
    {
        var game = HeadlessGame.AtMenu(Saves.Rich);
        game.LoadScene(scene);
        while (PlayerController.Instance!.Distance < 1) game.Frames(1);
        return game;
    }
}
