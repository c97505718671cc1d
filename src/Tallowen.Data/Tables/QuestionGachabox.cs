namespace Tallowen.Data.Tables;

/// <summary>The questions of one quiz group, ready for draws.</summary>
public sealed class QuestionGachabox(List<QuestionItemData> list)
{
    public List<QuestionItemData> EntryList => list;

    public int TotalWeight { get; } = WeightedDraw.AddUp(list);

    public QuestionItemData? DrawItem(int frequency) => WeightedDraw.Draw(list, frequency);
}
