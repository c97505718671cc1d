namespace Tallowen.Run.Track;

/// <summary>Moments at the begin of a level that nothing answers yet.</summary>
public sealed class GamePlayManager : Component
{
    public static GamePlayManager? Instance => Scene.Find<GamePlayManager>();

    public static void GameBeginPropUse()
    {
    }

    public static void GameBeginPropUseOver()
    {
    }

    public static void GameBeginAnimation()
    {
    }

    public static void OnGameBeginAnimationOver()
    {
    }
}
