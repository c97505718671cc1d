namespace Tallowen.Data.Tables;

/// <summary>What a special item does, in figures.</summary>
public sealed class ExtraValue
{
    public int IntValue { get; set; }

    public float FloatValue { get; set; }
}
