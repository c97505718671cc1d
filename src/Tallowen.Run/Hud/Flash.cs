namespace Tallowen.Run.Hud;

/// <summary>Shows a line for a moment: it pops up, stays, and fades.</summary>
public sealed class Flash : CueBinder
{
    /// <summary>Real seconds.</summary>
    public float duration = 1.6f;

    public bool grows = true;

    private const float PopUp = 0.2f;
    private const float Fade = 0.4f;

    private Group? group;
    private float timer;

    protected override void OnCreate()
    {
        group = Owner.Get<Group>() ?? Owner.Add(new Group());
        timer = duration;
        Show();
    }

    protected override void OnCue()
    {
        if (IsActive) timer = 0;
    }

    /// <summary>What was said before it was shown again is old.</summary>
    protected override void OnDeactivate()
    {
        timer = duration;
        if (group is not null) Show();
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (timer >= duration) return;
        timer += time.RealDelta;
        Show();
    }

    private void Show()
    {
        group!.Alpha = Maths.Clamp01((duration - timer) / Fade);
        if (grows) Owner.Scale = new(1 + (0.3f * MathF.Max(0, 1 - (timer / PopUp))));
    }
}
