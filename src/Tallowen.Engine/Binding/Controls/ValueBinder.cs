namespace Tallowen.Engine.Binding.Controls;

/// <summary>Base of the binders that tie the value of a control to the view model, both ways.</summary>
/// <param name="widget">Named in the error when the control is missing.</param>
/// <param name="property">Where the control keeps its value.</param>
/// <typeparam name="TControl">The control beside the binder.</typeparam>
/// <typeparam name="TValue">What its value is.</typeparam>
public abstract class ValueBinder<TControl, TValue>(string widget, string property) : Binder
    where TControl : class, IValueControl<TValue>
{
    private Binding? binding;

    protected TControl? Target { get; private set; }

    protected abstract SourcePath ValuePath { get; }

    protected sealed override void OnBind()
    {
        Target = Require<TControl>($"Require {widget} Component");
        if (Target is null) return;
        BindRange(Target);
        binding = Bind(ValuePath, Target, property);
        Target.Changed += OnChanged;
    }

    protected override void OnDestroy()
    {
        Target?.Changed -= OnChanged;
        base.OnDestroy();
    }

    /// <summary>Ties what limits the value; it comes first, or it would change the value.</summary>
    protected virtual void BindRange(TControl target)
    {
    }

    /// <summary>Shows the value of the view model again, after the control has lost it.</summary>
    protected void ShowValue()
    {
        if (binding is { IsCurrent: true }) binding.UpdateTarget();
    }

    private void OnChanged(TValue value) => WriteBack(binding);
}
