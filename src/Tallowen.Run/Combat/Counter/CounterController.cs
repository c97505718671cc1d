namespace Tallowen.Run.Combat.Counter;

/// <summary>Leads the runner through an exchange of swipes and blows.</summary>
public sealed class CounterController : Component
{
    /// <summary>The hit that ends it.</summary>
    public DamageArgs args = new();
    public Vector2 animationSpeedRange = new(1, 2);
    public float delayExitBossCounterDuration = 4;
    public CameraRotateEffect.RotateCameraArgs? flyingCounterArgs;

    /// <summary>Taps belong to the counter.</summary>
    public bool disableSingleTap;

    public ISupportCounter? target;

    /// <summary>How many swipes were right, and how many it takes.</summary>
    public event Action<int, int>? OnCorrectInput;

    public void DamageTarget() => target?.DamageInstance.Damage(args.Clone());

    /// <summary>Counts a right answer.</summary>
    public void AcceptCorrectInput(int count, int most) => OnCorrectInput?.Invoke(count, most);
}
