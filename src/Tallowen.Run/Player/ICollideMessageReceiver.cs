namespace Tallowen.Run.Player;

/// <summary>Hears from cars that hunt the runner, and from what lets them loose.</summary>
public interface ICollideMessageReceiver
{
    enum Message
    {
        None,
        Hunting,
        ExitHunting,
    }

    void HandleMessage(Message message, SceneObject sender);
}
