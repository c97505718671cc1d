/*
 * Decides whether a counted value has met its target by the relation that the KPICompleteFunction
 * names; Mission.Reaches asks it for the final target and for the target of a single step.
 */
namespace Tallowen.Server.Objectives;

/// <summary>Compares a counted value with its target in the way that the statistic asks for.</summary>
internal static class Comparison
{
    private static readonly ClassLogger Logger = new(typeof(Comparison));

    /// <summary>
    /// The value stands left of the operator: for value 5 and target 5, LessEqual holds and Less
    /// doesn't.
    /// </summary>
    public static bool Holds(this KPICompleteFunction function, long value, long target)
    {
        switch (function)
        {
            case KPICompleteFunction.Never: return false;
            case KPICompleteFunction.Less: return value < target;
            case KPICompleteFunction.LessEqual: return value <= target;
            case KPICompleteFunction.Greater: return value > target;
            case KPICompleteFunction.GreaterEqual: return value >= target;
            case KPICompleteFunction.Equal: return value == target;
            case KPICompleteFunction.NotEqual: return value != target;
            case KPICompleteFunction.Always: return true;
            default:
                // A function without a case counts as not reached, so the objective stays open and
                // gives no reward by mistake.
                Logger.Error("Unsupported function {0}", function);
                return false;
        }
    }
}
