namespace Tallowen.Engine.Inputs;

/// <summary>Keys and touches; they stand still within a frame.</summary>
public static class Input
{
    /// <summary>Fingers on the screen: the mouse is the first, with Control held a mirrored second joins it.</summary>
    public static IReadOnlyList<Touch> Touches => InputState.Instance.Touches;

    /// <summary>Canvas units per inch; 96 when the screen doesn't say.</summary>
    public static float Dpi
    {
        get => InputState.Instance.Dpi;
        set => InputState.Instance.Dpi = value > 0 ? value : 96;
    }

    /// <summary>Where the mouse is, also with no button down.</summary>
    public static Vector2 Pointer => InputState.Instance.Now.Pointer;

    public static float Wheel => InputState.Instance.Now.Wheel;

    public static string Typed => InputState.Instance.Now.Typed;

    public static bool IsDown(Key key) => InputState.Instance.Now.IsDown(key);

    public static bool WasPressed(Key key) => InputState.Instance.Now.IsDown(key) && !InputState.Instance.Before.IsDown(key);

    public static bool WasReleased(Key key) => !InputState.Instance.Now.IsDown(key) && InputState.Instance.Before.IsDown(key);

    /// <summary>Real seconds since the player let go of it: how long it was left alone before it is pressed again.</summary>
    public static double RestOf(Key key) => InputState.Instance.RestOf(key);

    /// <summary>Any key, or the mouse, has gone down in this frame.</summary>
    public static bool WasAnythingPressed
    {
        get
        {
            var (now, before) = (InputState.Instance.Now, InputState.Instance.Before);
            return (now.Keys & ~before.Keys) != 0 || (now.IsPointerDown && !before.IsPointerDown);
        }
    }

    /// <summary>"Horizontal" and "Vertical" from -1 to 1, by arrows and WASD; "Mouse ScrollWheel".</summary>
    public static float Axis(string name) => name switch
    {
        "Horizontal" => Side(Key.Right, Key.D) - Side(Key.Left, Key.A),
        "Vertical" => Side(Key.Up, Key.W) - Side(Key.Down, Key.S),
        "Mouse ScrollWheel" => Wheel,
        _ => 0,
    };

    private static float Side(Key a, Key b) => IsDown(a) || IsDown(b) ? 1 : 0;
}
