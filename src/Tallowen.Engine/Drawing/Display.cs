namespace Tallowen.Engine.Drawing;

/// <summary>The size of the picture: at least 1920 x 1080 canvas units, growing on the longer side; headless exactly that.</summary>
public static class Display
{
    public static Vector2 CanvasSize => State.Canvas;

    /// <summary>Pixels of the window per canvas unit.</summary>
    public static float Scale => State.Scale;

    /// <summary>Grows with each new size, so that layouts know when to look again.</summary>
    public static int Version => State.Version;

    private static DisplayState State => RunningGame.Get<DisplayState>();

    /// <summary>The window tells its new size in pixels.</summary>
    public static void Resize(int width, int height) => State.Resize(width, height);

    private sealed class DisplayState
    {
        private static readonly Vector2 Least = new(1920, 1080);

        public Vector2 Canvas { get; private set; } = Least;

        public float Scale { get; private set; } = 1;

        public int Version { get; private set; }

        public void Resize(int width, int height)
        {
            Scale = MathF.Min(width / Least.X, height / Least.Y);
            Canvas = new Vector2(width, height) / Scale;
            Version++;
        }
    }
}
