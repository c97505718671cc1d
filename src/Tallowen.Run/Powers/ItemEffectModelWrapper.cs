/*
 * Lets a view stay bound to one object while the effect behind it changes. The properties read
 * through to SourceModel, whose change notices are passed on under the same names, and an empty
 * private model stands in when there is no effect.
 */
namespace Tallowen.Run.Powers;

/// <summary>A place on the screen that shows one effect after the other, or none.</summary>
public sealed class ItemEffectModelWrapper : BindableObject
{
    private readonly ItemEffectModel none = new();
    /// <summary>
    /// Kept in a field because a lambda can only be unsubscribed through the same delegate
    /// instance.
    /// </summary>
    private readonly Action<object, string?> relay;

    public ItemEffectModelWrapper(ItemEffectModel? source = null)
    {
        relay = (_, property) => NotifyPropertyChanged(property);
        // ReplaceSource first unsubscribes from the current model, so there must already be one.
        SourceModel = none;
        ReplaceSource(source);
    }

    public ItemEffectModel SourceModel { get; private set; }

    /// <summary>It shows an effect.</summary>
    public bool ValidSource => SourceModel != none;

    public AnimatorTrigger HintAnimation => SourceModel.HintAnimation;

    public Color DownCountColor => SourceModel.DownCountColor;

    public Area IconPosition => SourceModel.IconPosition;

    public bool DisableIconView => SourceModel.DisableIconView;

    public string IconName => SourceModel.IconName;

    public float EffectDuration => SourceModel.EffectDuration;

    public bool IsTimeEnd => SourceModel.IsTimeEnd;

    public float CurrentTimer => SourceModel.CurrentTimer;

    public float DownCountRatio => SourceModel.DownCountRatio;

    public int DownCount => SourceModel.DownCount;

    public bool DisplayCount => SourceModel.DisplayCount;

    public void ReplaceSource(ItemEffectModel? source)
    {
        SourceModel.PropertyChanged -= relay;
        SourceModel = source ?? none;
        SourceModel.PropertyChanged += relay;
        // The new model raises nothing by being swapped in, so bound views are told to read
        // everything again.
        NotifyAllPropertiesChanged();
    }
}
