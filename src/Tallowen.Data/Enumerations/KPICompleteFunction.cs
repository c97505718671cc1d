namespace Tallowen.Data.Enumerations;

/// <summary>How a counter is compared with its target: Less is done while the counter is below it.</summary>
public enum KPICompleteFunction
{
    Never,
    Less,
    LessEqual,
    Greater,
    GreaterEqual,
    Equal,
    NotEqual,
    Always,
}
