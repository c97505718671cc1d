namespace Tallowen.Engine.Binding.Controls;

/// <summary>Shows one of several objects: the one whose number a property has.</summary>
public sealed class IntSingleValueBinder : Binder
{
    public required SourcePath sourcePath;
    public SceneObject?[] targets = [];

    /// <summary>Other numbers hide them all; without it they are an error.</summary>
    public bool ignoreOutOfRange;

    public int IntValue
    {
        set
        {
            if ((value < 0 || value >= targets.Length) && !ignoreOutOfRange)
            {
                BindingLog.Error($"value out of range {value}", this);
                return;
            }

            for (var i = 0; i < targets.Length; i++)
                if (targets[i] is { } target && i != value) target.Active = false;
            if (value >= 0 && value < targets.Length && targets[value] is { } shown) shown.Active = true;
        }
    }

    protected override void OnBind() => Bind(sourcePath, this, nameof(IntValue));
}
