/*
 * Keeps each quiz group in its own list. A QuestionGachabox built on one adds up the weights once,
 * so rows added to the list later are missing from its total.
 */
namespace Tallowen.Data.Tables;

/// <summary>Quiz questions, one list a group.</summary>
public sealed class QuestionContainer
{
    public List<QuestionItemData> QuestionItemA { get; init; } = [];

    public List<QuestionItemData> QuestionItemB { get; init; } = [];

    public List<QuestionItemData> QuestionItemC { get; init; } = [];

    public List<QuestionItemData> QuestionItemD { get; init; } = [];

    public List<QuestionItemData> QuestionItemE { get; init; } = [];
}
