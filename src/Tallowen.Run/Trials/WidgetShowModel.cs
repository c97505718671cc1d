/*
 * Holds the two slider values and derives whole numbers from Count, and is a binding source from
 * OnCreate to OnDestroy.
 */
namespace Tallowen.Run.Trials;

/// <summary>What the sliders of <see cref="WidgetShow"/> set.</summary>
public sealed class WidgetShowModel : BindableComponent
{
    public float Share { get; set => SetProperty(ref field, value); } = 0.35f;

    public float Count
    {
        get;
        set
        {
            // An unchanged value stops here; otherwise the derived properties need their own
            // notices, having no setter.
            if (!SetProperty(ref field, value)) return;
            NotifyPropertyChanged(nameof(Number));
            NotifyPropertyChanged(nameof(Next));
        }
    } = 2;

    public int Most => WidgetShow.Most;

    /// <summary>
    /// The cast drops the fraction: 2.7 gives 2.
    /// </summary>
    public int Number => (int)Count;

    public int Next => Math.Min(WidgetShow.Most, Number + 1);

    protected override void OnCreate() => BindingManager.Instance.AddSource(this, nameof(WidgetShowModel));

    protected override void OnDestroy() => BindingManager.Instance.RemoveSource(this);
}
