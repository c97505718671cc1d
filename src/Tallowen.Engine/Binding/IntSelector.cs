/*
 * Picks scene objects by comparing each configured number with a bound integer. OnBind gathers the
 * targets of all configs into one state and then binds the path to IntValue. Each write to
 * IntValue clears that state, chooses the targets of the configs that pass Test, and applies the
 * result.
 */
namespace Tallowen.Engine.Binding;

/// <summary>Shows the objects of every configured number that compares with a property as wanted.</summary>
public sealed class IntSelector : Binder
{
    public required SourcePath path;
    public TestFunction testFunction;
    public Config[] configs = [];

    private SelectorTargets state = null!;

    /// <summary>How a configured number (left) is compared with the bound one (right).</summary>
    public enum TestFunction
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

    public int IntValue
    {
        set
        {
            // With GreaterEqual, configs 1, 2 and 3 and a bound value of 2, the targets of 2 and 3
            // are chosen.
            state.Clear();
            foreach (var config in configs)
                if (Test(config.Value, value)) state.Choose(config.Targets);
            state.Apply();
        }
    }

    protected override void OnBind()
    {
        // Must exist before Bind, since the IntValue setter uses it.
        state = new SelectorTargets(configs.SelectMany(static config => config.Targets));
        Bind(path, this, nameof(IntValue));
    }

    private bool Test(int configured, int bound)
    {
        switch (testFunction)
        {
            case TestFunction.Never: return false;
            case TestFunction.Less: return configured < bound;
            case TestFunction.LessEqual: return configured <= bound;
            case TestFunction.Greater: return configured > bound;
            case TestFunction.GreaterEqual: return configured >= bound;
            case TestFunction.Equal: return configured == bound;
            case TestFunction.NotEqual: return configured != bound;
            case TestFunction.Always: return true;
            // A number outside the enum matches nothing and is logged once for each config.
            default:
                BindingLog.Error($"Unsupported function {testFunction}", this);
                return false;
        }
    }

    /// <summary>A number and the objects shown for it.</summary>
    public sealed record Config(int Value, params SceneObject[] Targets);
}
