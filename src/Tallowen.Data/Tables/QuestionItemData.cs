using Newtonsoft.Json;

namespace Tallowen.Data.Tables;

/// <summary>A quiz question.</summary>
public sealed class QuestionItemData : IWeighted
{
    /// <summary>One of the answers offered.</summary>
    public sealed class AnswerItemData
    {
        public Answer ItemFlag { get; init; }

        public string Text { get; init; } = "";

        /// <summary>The letter it is shown with, once the answers are shuffled.</summary>
        [JsonIgnore]
        public Answer SortFlag { get; set; }
    }

    public required string ItemID { get; init; }

    public int Weight { get; init; }

    /// <summary>Price of the rewards that were not turned over.</summary>
    public Payment GetAllPayment { get; init; } = new();

    public string QuestionDescription { get; init; } = "";

    public Answer RightAnswer { get; init; }

    public List<AnswerItemData> AnswerItems { get; init; } = [];

    public List<Reward> RewardItems { get; init; } = [];

    /// <summary>Weights up to this question, added up when the list is made ready for draws.</summary>
    [JsonIgnore]
    public int TotalWeight { get; set; }
}
