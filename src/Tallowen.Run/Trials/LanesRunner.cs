using Tallowen.Engine.Art;

namespace Tallowen.Run.Trials;

/// <summary>Runs on by himself; left and right change the lane, up jumps, down slides.</summary>
public sealed class LanesRunner : Component, IPoseSource, IResultSource
{
    private const float Speed = 11;
    private const float LaneSeconds = 0.18f;
    private const float JumpSpeed = 7.6f;
    private const float Gravity = -22;
    private const float SlideSeconds = 0.6f;
    private const float StumbleSeconds = 0.5f;

    private int lane;
    private float rise;
    private float slide;
    private float stumble;
    private float side;

    public int Gold { get; private set; }

    public int Stumbles { get; private set; }

    public bool IsSliding => slide > 0;

    public IEnumerable<(string Name, object Value)> Results => [("distance", (int)Owner.Position.Z), ("gold", Gold), ("stumbles", Stumbles)];

    public void Take(int gold)
    {
        Gold += gold;
        GameAudioManager.GetInstance()?.PlayMultipleAudio(AudioName.CollectCoin, this);
    }

    public void Stumble()
    {
        if (stumble > 0) return;
        stumble = StumbleSeconds;
        Stumbles++;
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Injured);
        Show(GameEffects.Hit, 1);
    }

    public void Write(Pose pose)
    {
        var seconds = (float)Clock.Time;
        if (stumble > 0) pose.Mix(Moves.Stumble, StumbleSeconds - stumble);
        else if (slide > 0) pose.Mix(Moves.Slide, SlideSeconds - slide);
        else if (Owner.Position.Y > 0.02f) pose.Mix(Moves.Jump, (JumpSpeed - rise) / -Gravity);
        else pose.Mix(Moves.Run, seconds);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (Input.WasPressed(Key.Left) && lane > -1) lane--;
        if (Input.WasPressed(Key.Right) && lane < 1) lane++;
        var at = Owner.Position;
        var isDown = at.Y <= 0 && rise <= 0;
        if (Input.WasPressed(Key.Up) && isDown)
        {
            (rise, slide) = (JumpSpeed, 0);
            Show(GameEffects.JumpPuff, 0);
        }

        if (Input.WasPressed(Key.Down)) (rise, slide) = (isDown ? 0 : -JumpSpeed * 1.5f, SlideSeconds);

        rise += Gravity * time.Delta;
        slide -= time.Delta;
        stumble -= time.Delta;
        var x = Maths.MoveTowards(at.X, lane * Landscape.Lane, Landscape.Lane / LaneSeconds * time.Delta);
        side = Maths.Lerp(side, (x - at.X) * 90, 0.25f);
        var y = MathF.Max(0, at.Y + (rise * time.Delta));
        if (y == 0 && at.Y > 0) Show(GameEffects.LandDust, 0);
        if (y == 0) rise = 0;
        Owner.Position = new Vector3(x, y, at.Z + (Speed * (stumble > 0 ? 0.45f : 1) * time.Delta));
        Owner.Angles = new Vector3(0, side, 0);
    }

    private void Show(Template effect, float height) =>
        ParticlePool.Instance?.CreateFx(effect, Owner.Position + new Vector3(0, height, 0.2f), Quaternion.Identity);
}
