namespace Tallowen.Data.Messages;

/// <summary>The quiz question that was drawn, or the reward cell as the claim had named it.</summary>
public sealed class QuestionRewardReplyMessage
{
    public string? QuestionItemID;
    public QuestionGroup Group;
    public object? rewardItem;
}
