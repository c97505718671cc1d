namespace Tallowen.Menus.Preview;

/// <summary>How one skill is performed.</summary>
public sealed class SkillPreviewConfig
{
    /// <summary>The name of its template.</summary>
    public string skillName = "";

    /// <summary>What the hero does.</summary>
    public string skillAnimationName = "";

    /// <summary>Seconds before it works, and while it does.</summary>
    public float prepareDuration = 0.6f;
    public float skillDuration = 2.6f;

    /// <summary>Takes one extra instead of all.</summary>
    public bool singleTarget;

    /// <summary>Seconds into its work when they go.</summary>
    public float damagePoint = 1;
    public TargetLockSkill.AttackPattern attackPattern;
    public float bulletShootHeight;
    public float initVelocity;

    /// <summary>Heard when it begins to work.</summary>
    public AudioName? audioName;

    /// <summary>What it shoots, if it does.</summary>
    public Template? bulletPrefab;
    public Template? targetLockPrefab;
    internal PreviewEnemy? target;
}
