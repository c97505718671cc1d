namespace Tallowen.Menus.Tests.Social;

public sealed class LetterTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.AtMenu(Saves.Rich);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Offline_a_gift_stays_in_its_letter()
    {
        Receive(1).ClaimRewardCommand.Execute();
        game.Frames(5);
        Assert.False(IsOpen(ScreenStates.CollectRewardMessageBox));
    }

    [Fact]
    public void A_letter_opens_when_the_service_agrees_and_its_gift_is_what_the_service_says()
    {
        var mail = Receive(1);
        mail.ReadMailCommand!.Execute();
        Assert.False(IsOpen(ScreenStates.MailInfoMessageBox));
        ClientNetworkService.Instance.RaiseReplyReadMailEvent(MailResult.Success, 1);
        game.Frames(2);
        Assert.True(IsOpen(ScreenStates.MailInfoMessageBox));
        Assert.True(Scene.Find<MailBoxViewModel>()!.CanGetAward);

        ClientService.Instance.RaiseReplyClaimMailRewardEvent(MailResult.Success, Gift(9));
        game.Frames(2);
        Assert.False(IsOpen(ScreenStates.MailInfoMessageBox));
        Assert.Equal(9, Assert.Single(Scene.Find<CollectRewardViewModel>()!.RewardItemList).Count);
        game.AssertClean();
    }

    [Theory]
    [InlineData("<quad name=Icon_jinbi>a", "＜quad name=Icon_jinbi>a")]
    [InlineData("<qu<quad name=b>ad name=Icon_jinbi>a", "<qu＜quad name=b>ad name=Icon_jinbi>a")]
    [InlineData("<color=red>a</color>", "<color=red>a</color>")]
    [InlineData(null, "")]
    public void Letters_bring_colours_but_no_pictures(string? text, string shown) => Assert.Equal(shown, ForeignText.KeepColours(text));

    [Theory]
    [InlineData("LAMP26", 6)]
    [InlineData("<color=red>", 11)]
    [InlineData("A code that is much longer than any tray, because somebody has copied a whole page of a book", 64)]
    public void Offline_a_gift_code_stays_in_its_tray(string code, int length)
    {
        game.Click("Settings");
        game.Seconds(0.5f);
        game.Click("ExchangeCode");
        game.Seconds(0.5f);
        Application.Clipboard = code;
        game.Click("Paste");
        game.Click("Redeem");
        game.Seconds(1);
        Assert.True(IsOpen(ScreenStates.ExchangeCodeMessageBox));
        Assert.False(IsOpen(ScreenStates.CollectRewardMessageBox));
        Assert.Equal(length, Scene.Find<ExchangeCodeViewModel>()!.ExchangeCodeString.Length);
        game.AssertClean();
    }

    [Theory]
    [InlineData(NoticeboardContentType.RichText, true, true)]
    [InlineData(NoticeboardContentType.RichText, false, false)]
    [InlineData(NoticeboardContentType.URL, true, false)]
    public void Only_a_notice_that_can_be_read_is_pinned_up(NoticeboardContentType type, bool isEnabled, bool isShown)
    {
        ClientNetworkService.Instance.RaiseReplyGetNoticeboardEvent(new() { enabled = isEnabled, contentType = type, title = "A", content = "B" });
        game.Frames(5);
        Assert.Equal(isShown, IsOpen(ScreenStates.NoticeboardMessageBox));
        Assert.Equal(isShown ? "A" : "", Scene.Find<NoticeboardViewModel>()!.Title);
    }

    [Fact]
    public void Waiting_for_a_clip_ends_by_itself_and_can_begin_anew()
    {
        for (var i = 0; i < 2; i++)
        {
            IAdverts.Instance!.ViewAd(AdCategory.FreeGold);
            IAdverts.Instance.ViewAd(AdCategory.FreeHeart);
            game.Seconds(1);
            Assert.True(IsOpen(ScreenStates.MaskMessageBox));
            game.Seconds(10);
            Assert.False(IsOpen(ScreenStates.MaskMessageBox));
        }
    }

    private static bool IsOpen(string name) => ScreenManagerEx.Instance!.IsPanelOpened(name);

    private static RewardReplyMessage Gift(int amount)
    {
        var reply = new RewardReplyMessage();
        reply.Rewards.Add(new() { ItemType = ItemType.Currency, ItemID = "GoldOne", Amount = amount });
        return reply;
    }

    private static MailItemModel Receive(int id)
    {
        var message = new MailMessage { MailID = id, Title = "Hello" };
        foreach (var reward in Gift(5).Rewards) message.Rewards.Add(reward);
        var mail = new MailItemModel(message, id);
        GameStateManager.Instance.MailItemDic.Add(id, mail);
        GameStateManager.Instance.SystemMailItemList.Add(mail);
        return mail;
    }
}
