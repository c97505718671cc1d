namespace Tallowen.Run.Presentation.Screens;

/// <summary>Plays effects over places of a screen when its animation says so.</summary>
public sealed class ViewAnimationEventReceiver : Component
{
    // Before the camera that draws over the screen.
    private const float Distance = 10;

    public ParticleSystemEventConfig[] fxConfig = [];

    [Message]
    public void PlayFx(string eventName)
    {
        foreach (var config in fxConfig)
        {
            if (config.EventName != eventName) continue;
            if (GameElementSplineMove.Instance?.TrailCamera is { } eye)
            {
                var place = config.FxAnchor.Owner.WorldPosition;
                config.Fx.Owner.WorldPosition = eye.ToWorld(new Vector2(place.X, place.Y), Distance);
            }

            ParticleSystemPlayHelper.PlayFx(config.Fx, true);
        }
    }

    /// <summary>An event, the effect it plays and the widget that this covers.</summary>
    public sealed record ParticleSystemEventConfig(string EventName, ParticleEffect Fx, Rect FxAnchor);
}
