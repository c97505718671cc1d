using Tallowen.Data.Enumerations;
using Tallowen.Engine.Testing;
using Tallowen.Game.Art;
using Tallowen.Game.Player;
using Tallowen.Game.Player.Controls;
using Tallowen.Game.Player.Locomotion;
using Tallowen.Game.Run;
using Tallowen.Game.Scenes;
using Tallowen.Game.Track.Flow;
using static Tallowen.Game.Player.Controls.GameInput;

namespace Tallowen.Game.Testing;

/// <summary>A runner on a drawn piece of road, without a window: played by buttons, judged by what the player would notice.</summary>
public sealed class HeadlessRun : HeadlessScene
{
    private const float Hearts = 3;

    private HeadlessRun(int seed)
        : base(seed)
    {
        var data = new GameData();
        data.DataSource.SetFloatParameter(Hearts, ModifyDataType.Hp);
        Add(new SceneObject("Run") { Components = [data, new TaskViewModel(), new TimeController()] });
        Add(RunControls.Build());
        var road = Add(StraightRoad.Build(Length));
        Add(Player.Runner.Build(StraightRoad.MiddleOf(road)));
        Add(Player.Runner.BuildCamera());
        Frames(1);
    }

    /// <summary>Metres of road.</summary>
    public static float Length => 1200;

    public PlayerController Runner => PlayerController.Instance!;

    public float Hp => Runner.attributeConfig.HP;

    public float FullHp => Runner.attributeConfig.HPConfig;

    /// <summary>What he is doing, with the part of it.</summary>
    public string State => Runner.Hsm.CurrentStateName;

    public Vector3 Place => Runner.Owner.WorldPosition;

    /// <summary>-1 left, 0 middle, 1 right; in between while he changes.</summary>
    public float Lane => Place.X / Art.Place.Lane;

    /// <summary>He stands at the start of a free road.</summary>
    public static HeadlessRun OnFreeRoad(int seed = 1) => new(seed);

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
