/*
 * Hears messages on its own object and sends them on under the same name, with their text if they
 * have one. SendEvent differs: its text is itself the name of the message that goes out.
 */
namespace Tallowen.Run.Player.Outfit;

/// <summary>Passes on what the movements of a model tell to somebody else.</summary>
public sealed class EventRedirector : Component
{
    /// <summary>Who hears it; by default the object above.</summary>
    public SceneObject? target;

    /// <summary>
    /// Looked up at each call, so a new parent counts at once; with neither target nor parent the
    /// message is dropped.
    /// </summary>
    private SceneObject? Receiver => target ?? Owner.Parent;

    [Message]
    public void SendEvent(string eventName) => Receiver?.Send(eventName);

    [Message]
    public void EnableAttackBox() => SendEvent(nameof(EnableAttackBox));

    [Message]
    public void DisableAttackBox() => SendEvent(nameof(DisableAttackBox));

    [Message]
    public void FootTrample() => SendEvent(nameof(FootTrample));

    [Message]
    public void PlayFx(string message) => Receiver?.Send(nameof(PlayFx), message);

    [Message]
    public void OnCharacterAnimationEvent(string message) => Receiver?.Send(nameof(OnCharacterAnimationEvent), message);

    [Message]
    public void OnPlayFxEvent(string message) => Receiver?.Send(nameof(OnPlayFxEvent), message);

    [Message]
    public void NotifyAnimationEvent(string message) => Receiver?.Send(nameof(NotifyAnimationEvent), message);
}
