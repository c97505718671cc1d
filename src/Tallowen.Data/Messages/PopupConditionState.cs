namespace Tallowen.Data.Messages;

/// <summary>How often one trigger of offers fired today.</summary>
public sealed class PopupConditionState : Message<PopupConditionState>
{
    public PopupCondition Condition { get; set => Set(ref field, value, 0); }
    public int Count { get; set => Set(ref field, value, 1); }
}
