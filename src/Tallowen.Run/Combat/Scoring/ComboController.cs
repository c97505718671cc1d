namespace Tallowen.Run.Combat.Scoring;

/// <summary>Counts the runner's hits that follow each other quickly.</summary>
public sealed class ComboController : Component
{
    /// <summary>Seconds in which the next hit has to come.</summary>
    public float spanTime = 1;

    private Timer timer;

    public int ComboNumber { get; private set; }

    public void DamagedTarget(SceneObject target)
    {
        ComboNumber++;
        timer = new Timer(spanTime);
    }

    /// <summary>A skill has hit something that consists of several.</summary>
    public void DamagedGameElements(IDamageable? target)
    {
        if (target is IMultipleElement and Component element) DamagedTarget(element.Owner);
    }

    /// <summary>Ends the combo.</summary>
    public void InterrupteCombo() => ComboNumber = 0;

    protected override void OnUpdate(in FrameTime time)
    {
        if (ComboNumber == 0) return;
        timer.Update();
        if (timer.IsEnd) InterrupteCombo();
    }
}
