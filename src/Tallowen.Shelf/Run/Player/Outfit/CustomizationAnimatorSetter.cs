using Tallowen.Engine.Art;

namespace Tallowen.Run.Player.Outfit;

/// <summary>A model's own movements for each place where it is shown.</summary>
public sealed class CustomizationAnimatorSetter : Component
{
    public IReadOnlyDictionary<string, Clip>? inGameAnimator;
    public IReadOnlyDictionary<string, Clip>? mainMenuAnimator;
    public IReadOnlyDictionary<string, Clip>? skillPreviewAnimator;
}
