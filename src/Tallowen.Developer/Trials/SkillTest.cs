/*
 * Counts time up from zero until a skill may be taken, by calls of Update that add the frame's
 * time.
 */
namespace Tallowen.Developer.Trials;

/// <summary>The clock of one skill.</summary>
public sealed class SkillTest(string skillName, float cooldown, bool locked)
{
    public string SkillName => skillName;

    public float CurrentTimer { get; private set; }

    public bool Locked { get; set; } = locked;

    /// <summary>
    /// Strictly more: with a cooldown of 3, a timer of exactly 3 fills NormalizedCount to 1 but
    /// can't be taken yet.
    /// </summary>
    public bool SkillCanTake => CurrentTimer > cooldown;

    public float NormalizedCount => Math.Clamp(CurrentTimer / cooldown, 0, 1);

    public void Update()
    {
        if (!Locked) CurrentTimer += Clock.Delta;
    }

    public bool TakeSkill()
    {
        if (!SkillCanTake) return false;
        CurrentTimer = 0;
        return true;
    }
}
