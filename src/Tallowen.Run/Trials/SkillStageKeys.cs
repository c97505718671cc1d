/*
 * Gives every skill, ride, carried thing and charged power a key, in four tables that each have
 * their own way of being set off in OnUpdate. Character skills go through Use, which replaces the
 * current one; things are created as equipment skills; rides and powers go to their own managers.
 * No key stands in two tables, and since all four are checked in each frame, a shared key would
 * set off both entries.
 */
using static Tallowen.Run.Powers.PowerUpItemCreator;

namespace Tallowen.Run.Trials;

/// <summary>A key for every skill of the game: the hero learns it and uses it at once.</summary>
public sealed class SkillStageKeys : Component
{
    /// <summary>
    /// Value is passed on as para of the skill's config, beside the template name by which the
    /// skill is chosen.
    /// </summary>
    private static readonly (Key Key, string Template, float Value)[] All =
    [
        (Key.Digit1, nameof(SkillType.TornadoSkill), 1),
        (Key.Digit2, nameof(SkillType.ArrowstormSkill), 1),
        (Key.Digit3, nameof(SkillType.FirestormSkill), 1),
        (Key.Digit4, nameof(SkillType.MusicSkill), 1),
        (Key.Digit5, nameof(SkillType.IceSkill), 1),
        (Key.Digit6, "WhirlSkill", 5),
        (Key.Digit7, nameof(ShootAttackSkill), 1),
        (Key.Digit8, nameof(BoostCharacterSkill), 4),
        (Key.Digit9, nameof(BeamSkill), 4),
        (Key.Digit0, nameof(FurySkill), 5),
        (Key.R, nameof(RocketTubeSkill), 2.4f),
        (Key.T, nameof(TargetLockSkill), 1),
        (Key.Y, "DropSkill", 1),
    ];

    private static readonly (Key Key, EffectType Effect)[] Rides =
    [
        (Key.U, EffectType.DrivingPlayerStateEffect), (Key.I, EffectType.FlyingPlayerStateEffect),
        (Key.O, EffectType.GaintPlayerStateEffect), (Key.P, EffectType.BoostPlayerStateEffect),
    ];

    /// <summary>What things do that he carries.</summary>
    private static readonly (Key Key, string Template, float Value)[] Things =
    [
        (Key.Z, nameof(DoubleCoinSkill), 6), (Key.X, nameof(DoubleScoreSkill), 6), (Key.C, nameof(ResumeHPSkill), 1), (Key.V, nameof(RandomEffectSkill), 6),
    ];

    /// <summary>What weapons do once they are charged.</summary>
    private static readonly (Key Key, CreateTargetType Power)[] Powers =
    [
        (Key.F, CreateTargetType.FireAttackItem), (Key.G, CreateTargetType.ShiledItem),
        (Key.H, CreateTargetType.ShockWaveItem), (Key.J, CreateTargetType.AttackPointItem),
        (Key.K, CreateTargetType.DangerConvertItem), (Key.L, CreateTargetType.InvincibleItem),
        (Key.N, CreateTargetType.PerfectAttackItem), (Key.M, CreateTargetType.MagnetItem),
    ];

    /// <summary>
    /// Built once, when the type is initialised. Static initialisers run from top to bottom, so the
    /// four tables must stay above this line. Digit1 becomes "1   TornadoSkill"; the other tables
    /// hold letters and need no Replace.
    /// </summary>
    public static string Help { get; } = string.Join('\n', [
        .. All.Select(static one => $"{one.Key.ToString().Replace("Digit", "")}   {one.Template}"), .. Rides.Select(static one => $"{one.Key}   {one.Effect}"),
        .. Powers.Select(static one => $"{one.Key}   {one.Power}"), .. Things.Select(static one => $"{one.Key}   {one.Template}"),
    ]);

    protected override void OnUpdate(in FrameTime time)
    {
        // This guards all four tables: without a hero or his skill manager, rides and powers do
        // nothing either.
        if (PlayerController.Instance?.skillManager is not { } skills) return;
        foreach (var (key, template, value) in All)
            if (Input.WasPressed(key)) Use(skills, new() { templateName = template, para = value, coolDownTime = 1 });
        // The name of the enum value is the name of the effect, so renaming a value changes which
        // effect is asked for.
        foreach (var (key, effect) in Rides)
            if (Input.WasPressed(key)) ItemEffectManager.Instance?.AddEffect($"{effect}", EffectDisplayType.Collected, force: false);
        // The created skill is taken at once and does not pass through Use, so the character skill
        // is not cancelled here.
        foreach (var (key, template, value) in Things)
            if (Input.WasPressed(key)) skills.CreateSkill(new() { templateName = template, para = value }, equipmentSkill: true)?.TakeSkill();
        foreach (var (key, power) in Powers)
            if (Input.WasPressed(key)) PowerUpItemCreator.Instance?.CreateEffect(power, duration: 5, iconName: "Icon_attack_1", isPet: false);
    }

    private static void Use(SkillManager skills, SkillConfig config)
    {
        // Cancel first, while CharacterSkill still refers to the old skill; after the reload it is
        // read again for the new one.
        skills.CharacterSkill?.CancelSkill();
        skills.ReloadCharacterSkill(config);
        // A passive skill is loaded but not triggered. Null also passes this test, which is why
        // the call is still conditional.
        if (skills.CharacterSkill is not IPassiveSkill) skills.CharacterSkill?.TakeSkill();
    }
}
