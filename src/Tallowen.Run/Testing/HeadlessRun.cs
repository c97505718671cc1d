using Tallowen.Engine.Testing;
using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Testing;

/// <summary>A runner on a drawn piece of road, without a window: played by buttons, judged by what the player would notice.</summary>
public sealed class HeadlessRun : HeadlessScene
{
    private const int Pieces = 20;

    private HeadlessRun(ChunkDrawing drawing, int seed)
        : base(seed)
    {
        foreach (var root in new DrawnRoad(drawing, Pieces).Build()) Add(root);

        // What follows a death is up to the test.
        Scene.Find<RunEnd>()?.Destroy();
        GamePropManager.Instance?.Destroy();
        Frames(1);
        Until(0);
    }

    /// <summary>Metres of road from the start of the drawing.</summary>
    public static float Length => (Pieces - 1) * Landscape.Length;

    public PlayerController Runner => PlayerController.Instance!;

    public float Hp => Runner.attributeConfig.HP;

    public float FullHp => Runner.attributeConfig.HPConfig;

    /// <summary>What he is doing, with the part of it.</summary>
    public string State => Runner.Hsm.CurrentStateName;

    /// <summary>Where he is; z counts from the start of the drawing.</summary>
    public Vector3 Place => Runner.Owner.WorldPosition - new Vector3(0, 0, Landscape.Length);

    /// <summary>-1 left, 0 middle, 1 right; in between while he changes.</summary>
    public float Lane => Place.X / Landscape.Lane;

    /// <summary>
    /// A row a lane, a character for two metres, as in the game's own track: <c>middle  ....H.....</c>. He comes running in the middle.
    /// </summary>
    public static HeadlessRun On(string drawing = "", int seed = 1) => new(DrawnRoad.Read(drawing), seed);

    /// <summary>For what rows alone can't say.</summary>
    public static HeadlessRun On(ChunkDrawing drawing) => new(drawing, seed: 1);

    /// <summary>Runs on until he has come so far.</summary>
    public HeadlessRun At(float metres)
    {
        Until(metres);
        return this;
    }

    public void Until(float metres)
    {
        const int mostFrames = 60 * 600;
        for (var i = 0; Place.Z < metres; i++)
        {
            if (i == mostFrames) throw new TimeoutException($"He stands at {Place.Z:0.0} m in {State} and doesn't come to {metres} m");
            Frames(1);
        }
    }

    /// <summary>Runs on until he does this, or fails.</summary>
    public void UntilState(string state, float seconds = 10)
    {
        for (var left = seconds * Clock.FramesPerSecond; State != state; left--)
        {
            if (left < 0) throw new TimeoutException($"He is still in {State}, not in {state}");
            Frames(1);
        }
    }

    public void Press(VirtualButton button) => Press(button switch
    {
        VirtualButton.Left => Key.Left,
        VirtualButton.Right => Key.Right,
        VirtualButton.Up => Key.Up,
        VirtualButton.Down => Key.Down,
        VirtualButton.Bomb => Key.B,
        VirtualButton.SingleTap => Key.Space,
        _ => throw new ArgumentOutOfRangeException(nameof(button)),
    });
}
