namespace Tallowen.Server;

// The quiz board, and offers that pop up.
public sealed partial class LocalServerService
{
    private QuestionItemData? question;
    private QuestionGroup questionGroup;

    /// <summary>The card that the player has turned over. It is the game's own: it goes back as it came.</summary>
    private object? rewardItem;

    /// <summary>Draws a question; each one comes from the next group.</summary>
    public void GetQuestionItem()
    {
        if (gameData.GetQuestionGachabox(player.LastGroup) is not { } box || box.DrawItem(Random.Next(box.TotalWeight)) is not { } drawn)
        {
            Client.RaiseReplyGetQuestionItemEvent(PutQuestionResult.NoQuestion, null);
            return;
        }

        (question, questionGroup) = (drawn, player.LastGroup);
        player.LastGroup = player.LastGroup == QuestionGroup.GroupE ? QuestionGroup.GroupA : player.LastGroup + 1;
        Client.RaiseReplyGetQuestionItemEvent(PutQuestionResult.Success, new() { QuestionItemID = drawn.ItemID, Group = questionGroup });
    }

    public void ClaimQuestionReward(object itemModel)
    {
        if (question is null)
        {
            Client.RaiseReplyClaimQuestionRewardEvent(PutQuestionResult.NoQuestion, null);
            return;
        }

        rewardItem = itemModel;
        SaveAndPush(DocumentKind.Player, DocumentKind.Inventory);
        Client.RaiseReplyClaimQuestionRewardEvent(PutQuestionResult.Success, AnswerFor(question));
    }

    /// <summary>Sells the cards that were not turned over.</summary>
    public void GetQuestionOtherRewards()
    {
        if (question is null || !CanAfford(question.GetAllPayment))
        {
            if (question is not null) NotifyPaymenError(question.GetAllPayment.Currency, question.GetAllPayment.Price);
            Client.RaiseReplyGetQuestionOtherRewardsEvent(PutQuestionResult.InvalidID, null);
            return;
        }

        Spend(question.GetAllPayment);
        SaveAndPush(DocumentKind.Player, DocumentKind.Inventory);
        Client.RaiseReplyGetQuestionOtherRewardsEvent(PutQuestionResult.Success, AnswerFor(question));
    }

    /// <summary>Offers would be set up by the online service, which has none.</summary>
    public void Popup(PopupCondition condition, PackageCategoryFlag packageType) =>
        Client.RaiseReplyPopupEvent(ReplyPopupResult.Failed, new() { Condition = condition, PackageType = packageType });

    public void VerifyPopupItem(PackageCategoryFlag popUpItem)
    {
        SaveState();
        Client.RaiseReplyVerifyPopupItemEvent(ReplyPopupResult.Success, null);
    }

    private QuestionRewardReplyMessage AnswerFor(QuestionItemData asked) =>
        new() { QuestionItemID = asked.ItemID, Group = questionGroup, rewardItem = rewardItem };
}
