namespace Tallowen.Run.Track.Elements;

/// <summary>A thing that goes off when the runner is near enough.</summary>
internal readonly record struct TriggerItem(GameElementPoint ElementPoint, Ref<ITriggeredGameElement> TriggerElement);
