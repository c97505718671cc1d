namespace Tallowen.Run.Combat.Enemies.Looks;

/// <summary>Takes somebody along whom a hero's skill has beaten: round the whirl, up from the furnace, into the ice, or to the end of the song.</summary>
internal sealed class SkillFate(SceneObject figure)
{
    /// <summary>Metres before the runner where the whirl stands.</summary>
    private const float Whirl = 6.6f;

    /// <summary>Its width for those who go round it, and the seconds of one turn. Behind it nobody would see them.</summary>
    private const float Around = 2.9f, Nearer = 2.2f, Turn = 0.5f;
    private const float FireHeight = 4.2f, Spin = 640;
    private const int End = 2, Hurt = 3;

    private static readonly Color Frozen = Color.Hex("#8FE4FF") with { A = 0.55f };

    private readonly Animator? animator = figure.GetBelow<Animator>();
    private SkillType skill;
    private Vector3 from;
    private bool isHeld;

    /// <summary>What he looks like meanwhile; null is paper, as always.</summary>
    public Color? Tint => skill == SkillType.IceSkill ? Frozen : null;

    public void Reset()
    {
        skill = SkillType.None;
        if (isHeld && animator is not null) animator.Enabled = true;
        isHeld = false;
    }

    /// <summary>False if he was beaten in another way.</summary>
    public bool Begin()
    {
        if (SkillManager.Instance?.CharacterSkill is not { SkillStateProperty: BaseCharacterSkill.SkillState.TakingState } used
            || !Enum.TryParse(used.SkillName, out skill))
            return false;
        from = figure.WorldPosition;
        switch (skill)
        {
            case SkillType.TornadoSkill or SkillType.FirestormSkill:
                animator?.Play("Flung", End);
                return true;
            case SkillType.MusicSkill:
                animator?.Play("Amazed", Hurt);
                ParticlePool.Instance?.CreateFx(GameEffects.SeesStars, from + new Vector3(0, 2.1f, -0.3f), Quaternion.Identity);
                return true;
            case SkillType.IceSkill:
                if (animator is not null) animator.Enabled = false;
                isHeld = true;
                ParticlePool.Instance?.CreateFx(GameEffects.IceBlock, from, Quaternion.Identity);
                return true;
            default:
                return false;
        }
    }

    /// <param name="age">Seconds since he was beaten.</param>
    /// <param name="share">Of the time until he is gone.</param>
    public void Play(float age, float share)
    {
        if (PlayerController.Instance is not { } runner) return;
        if (skill == SkillType.TornadoSkill)
        {
            var angle = (MathF.Sign(from.X) * 0.8f) + (age / Turn * MathF.Tau);
            var whirled = new Vector3(
                MathF.Sin(angle) * Around, 0.4f + (3.4f * share), runner.Owner.WorldPosition.Z + Whirl - Nearer + (0.9f * MathF.Cos(angle)));
            figure.WorldPosition = Vector3.Lerp(from, whirled, Maths.Clamp01(age * 6));
            figure.Rotation = Maths.Rotation(20 * MathF.Sin(angle), 0, 50 * MathF.Cos(angle));
        }
        else if (skill == SkillType.FirestormSkill)
        {
            figure.WorldPosition = from + new Vector3(from.X * 0.25f * share, 4 * FireHeight * share * (1 - (0.8f * share)), runner.MoveSpeed * 0.8f * age);
            figure.Rotation = Maths.Rotation(0, 0, Spin * age);
        }
        else if (skill == SkillType.MusicSkill)
        {
            // Before the runner, or nobody would see him dance.
            figure.WorldPosition = from + new Vector3(0, 0, runner.MoveSpeed * 0.85f * age);
        }
    }
}
