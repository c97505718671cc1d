namespace Tallowen.Run.Combat.Weapon;

/// <summary>The runner's automatic weapon.</summary>
public sealed class AttackController : Component
{
    public DamageArgs damage = new();

    /// <summary>How fast he swings it.</summary>
    public float attackAnimationSpeed = 1;

    /// <summary>Seconds between two shots.</summary>
    public float attackFrequency = 0.35f;

    private bool isAttackValid;
    private Timer timer;

    /// <summary>He is shooting; a change moves his arm.</summary>
    public bool IsAttackValid
    {
        get => isAttackValid;
        set
        {
            if (isAttackValid == value) return;
            isAttackValid = value;
            PlayerController.Instance?.Attack(value);
        }
    }

    /// <summary>Brings the next shot forward, unless he is boosting.</summary>
    public void ForceRefreshAttack()
    {
        if (PlayerController.Instance is { IsBoostMoving: true }) IsAttackValid = false;
        else timer.IncreaseTimer(attackFrequency);
    }
}
