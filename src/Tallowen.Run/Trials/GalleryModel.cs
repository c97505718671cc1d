/*
 * Offers ten thousand rows, all created along with the model, and a level that notifies on change,
 * as a binding source under its class name from OnCreate to OnDestroy.
 */
namespace Tallowen.Run.Trials;

/// <summary>What the gallery's widgets show.</summary>
public sealed class GalleryModel : BindableComponent
{
    private const int Rows = 10_000;

    private float level = 0.62f;

    public ObservableList<GalleryRow> RowList { get; } = [.. Enumerable.Range(1, Rows).Select(number => new GalleryRow(number))];

    public float Level
    {
        get => level;
        set => SetProperty(ref level, value);
    }

    protected override void OnCreate() => BindingManager.Instance.AddSource(this, nameof(GalleryModel));

    protected override void OnDestroy() => BindingManager.Instance.RemoveSource(this);
}
