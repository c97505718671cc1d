namespace Tallowen.Run.Powers;

/// <content>Which effects the screen shows: the newest first.</content>
public sealed partial class ItemEffectManager
{
    /// <summary>Started before the one that is shown, and still running; the oldest first.</summary>
    private readonly List<ItemEffectModel> pendingDisplayEffectList = new(16);

    public ItemEffectModelWrapper CurrentDisplayEffect { get; } = new();

    /// <summary>A place for what was bought; bought things are shown with the others.</summary>
    public ItemEffectModelWrapper BoughtEffect { get; } = new();

    /// <summary>One after the other of those that the screen counts down, in the order of their starts; null behind the last.</summary>
    public ItemEffectModel? GetDisplayEffect(int index)
    {
        foreach (var effect in updateList)
            if (effect is { isDisplayed: true, EffectDuration: > 0 } && index-- == 0) return effect.Model;
        return null;
    }

    private void UpdateView(EffectDisplayType type, BaseEffect effect)
    {
        if (type == EffectDisplayType.None) return;
        effect.isDisplayed = true;
        if (CurrentDisplayEffect is { ValidSource: true, IsTimeEnd: false, SourceModel: var shown })
        {
            if (shown == effect.Model) return;
            pendingDisplayEffectList.Add(shown);
        }

        CurrentDisplayEffect.ReplaceSource(effect.Model);
        pendingDisplayEffectList.Remove(effect.Model);
    }

    private void HideView(BaseEffect effect)
    {
        pendingDisplayEffectList.Remove(effect.Model);
        if (CurrentDisplayEffect.SourceModel == effect.Model) CurrentDisplayEffect.ReplaceSource(null);
        if (BoughtEffect.SourceModel == effect.Model) BoughtEffect.ReplaceSource(null);
    }

    private void ShowNext()
    {
        if (pendingDisplayEffectList.Count == 0 || CurrentDisplayEffect is { ValidSource: true, IsTimeEnd: false }) return;
        CurrentDisplayEffect.ReplaceSource(pendingDisplayEffectList[0]);
        pendingDisplayEffectList.RemoveAt(0);
    }
}
