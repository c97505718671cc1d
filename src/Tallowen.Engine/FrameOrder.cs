namespace Tallowen.Engine;

/// <summary>The order of components within each step of a frame.</summary>
public static class FrameOrder
{
    public const int GameData = -1000;
    public const int LocalServer = -970;
    public const int LevelManager = -940;
    public const int RunData = -900;
    public const int Gestures = -800;
    public const int Buttons = -790;
    public const int AnimatorWatchers = -600;
    public const int Screens = -400;
    public const int Default = 0;
    public const int Spawners = 200;
    public const int FollowCamera = 500;
    public const int CameraEffects = 600;
    public const int Followers = 700;
    public const int HudFlights = 800;
    public const int ClearGestures = 1000;
}
