namespace Tallowen.Run.Combat.Scoring;

/// <summary>Knows which hits of the runner are perfect, and how many have followed each other.</summary>
public sealed class PerfectAttackController : Component
{
    /// <summary>Every hit is perfect.</summary>
    public bool mustPerfect;

    private bool perfectAttack;

    public int ComboNumber { get; private set; }

    /// <summary>The next hit is perfect.</summary>
    public void SetPerfectAttack() => perfectAttack = true;

    /// <summary>Whether a hit made now is perfect; uses up what <see cref="SetPerfectAttack"/> has promised.</summary>
    public bool PerfectAttackCheck()
    {
        if (mustPerfect) return true;
        var isPerfect = perfectAttack;
        perfectAttack = false;
        return isPerfect;
    }

    /// <summary>Reports a hit that was taken.</summary>
    public void ApplyPerfectAttack(bool isPerfect, bool targetIsDead)
    {
        if (isPerfect || mustPerfect) ComboNumber++;
        else InterruptePerfectCombo();
    }

    public void InterruptePerfectCombo() => ComboNumber = 0;
}
