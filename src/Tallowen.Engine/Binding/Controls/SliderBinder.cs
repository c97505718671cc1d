namespace Tallowen.Engine.Binding.Controls;

/// <summary>Ties a slider to a number of the view model, both ways, and its range to others.</summary>
public sealed class SliderBinder : Binder
{
    public required SourcePath valuePath;
    public SourcePath? minValuePath;
    public SourcePath? maxValuePath;

    private SliderControl? target;
    private Binding? valueBinding;

    protected override void OnBind()
    {
        target = Require<SliderControl>("Require Slider Component");
        if (target is null) return;
        // The range first, or it would clamp the value.
        Bind(minValuePath, target, nameof(SliderControl.MinValue));
        Bind(maxValuePath, target, nameof(SliderControl.MaxValue));
        valueBinding = Bind(valuePath, target, nameof(SliderControl.Value));
        target.Changed += OnChanged;
    }

    protected override void OnDestroy()
    {
        if (target is not null) target.Changed -= OnChanged;
        base.OnDestroy();
    }

    private void OnChanged(float value) => WriteBack(valueBinding);
}
