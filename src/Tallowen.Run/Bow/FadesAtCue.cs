namespace Tallowen.Run.Bow;

/// <summary>Fades its widget when the view model says so; it is back when it appears anew.</summary>
public sealed class FadesAtCue : CueBinder
{
    /// <summary>Seconds.</summary>
    public float duration = 0.4f;

    private Group? group;
    private bool isFading;

    protected override void OnCue() => isFading = true;

    protected override void OnActivate()
    {
        isFading = false;
        (group ??= Owner.Get<Group>() ?? Owner.Add(new Group())).Alpha = 1;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (isFading) group!.Alpha = Maths.MoveTowards(group.Alpha, 0, time.Delta / duration);
    }
}
