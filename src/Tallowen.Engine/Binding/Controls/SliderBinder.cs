namespace Tallowen.Engine.Binding.Controls;

/// <summary>Ties a slider to a number of the view model, both ways, and its range to others.</summary>
public sealed class SliderBinder() : ValueBinder<SliderControl, float>("Slider", nameof(SliderControl.Value))
{
    public required SourcePath valuePath;
    public SourcePath? minValuePath;
    public SourcePath? maxValuePath;

    protected override SourcePath ValuePath => valuePath;

    protected override void BindRange(SliderControl target)
    {
        Bind(minValuePath, target, nameof(SliderControl.MinValue));
        Bind(maxValuePath, target, nameof(SliderControl.MaxValue));
    }
}
