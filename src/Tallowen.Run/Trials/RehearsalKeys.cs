/*
 * Looks through one table of keys on every update and plays the action of each pressed key on the
 * current hero. An action calls the hero directly, switches an effect through ItemEffectManager,
 * or uses the fields here for what must be remembered between presses. The help text comes from
 * the same table, so a new row needs no second entry.
 */
namespace Tallowen.Run.Trials;

/// <summary>A key for everything that power-ups, enemies and the track can do to the hero.</summary>
public sealed class RehearsalKeys : Component
{
    /// <summary>
    /// Heights of the arc's control points, 6.5 apart along Z: the arc peaks at 4.6 for z = 13 and
    /// is back at 0 for z = 26.
    /// </summary>
    private static readonly float[] Heights = [0, 3.4f, 4.6f, 3.4f, 0];

    private static readonly (Key Key, string Name, Action<PlayerController, RehearsalKeys> Play)[] All =
    [
        (Key.Digit1, "Spring", static (_, _) => Toggle(nameof(EffectType.SpringPlayerStateEffect))),
        (Key.Digit2, "Fly", static (_, _) => Toggle(nameof(EffectType.FlyingPlayerStateEffect))),
        (Key.Digit3, "Drive", static (_, _) => Toggle(nameof(EffectType.DrivingPlayerStateEffect))),
        (Key.Digit4, "Giant", static (_, _) => Toggle(nameof(EffectType.GaintPlayerStateEffect))),
        (Key.Digit5, "Boost", static (_, _) => Toggle(nameof(EffectType.BoostPlayerStateEffect))),
        (Key.Digit6, "Glide", static (hero, keys) => hero.OnEnterGlide(keys.gliding = !keys.gliding, 16, new CameraRotateEffect.RotateCameraArgs
        {
            disabled = true, targetPosition = new(0, 3.4f, -6.4f), targetRotation = new(12, 0, 0), duration = 0.6f,
        })),
        (Key.Digit7, "Bumper", static (hero, keys) => hero.DoSplineMove(new SplineMoveData { splineData = keys.Arc(hero), enalbleRoll = true }, force: false)),
        (Key.Digit8, "Hit", static (hero, _) => hero.Damage(new DamageArgs { damagePoint = 1, attackType = GenericAttackType.GPENormalAttack })),
        (Key.Digit9, "Crash", static (hero, _) => hero.ForceChangeState(PlayerControllerStateName.CrashState)),
        (Key.Digit0, "Victory", static (hero, _) => hero.DoVictory(null)),
        (Key.B, "Bow", static (hero, keys) => hero.EnterFPS(keys.shooting = !keys.shooting)),
        (Key.V, "Shoot", static (hero, _) => hero.ShootArrow()),
        (Key.T, "Taunt", static (hero, _) => hero.TauntEnemy()),
        (Key.K, "Knocked back", static (hero, _) => hero.ForceChangeState(PlayerControllerStateName.KnockBackState)),
        (Key.C, "Countered", static (hero, _) => hero.ForceChangeState(PlayerControllerStateName.CounterDeadState)),
        (Key.H, "Happy", static (hero, _) => hero.PlayerHappy()),
        (Key.R, "Revive", static (hero, _) => hero.Revive()),
        (Key.E, "Next effect", static (_, keys) => keys.ShowNext()),
    ];

    /// <summary>Every key with what it does.</summary>
    public static string Help => string.Join('\n', All.Select(static one => $"{one.Key.ToString().Replace("Digit", "")}   {one.Name}"));

    /// <summary>
    /// Index of the effect shown last; -1 until the first press, so that the first step gives index
    /// 0.
    /// </summary>
    private int shown = -1;
    /// <summary>
    /// Last value sent to the hero: the first press sends true, the next one false.
    /// </summary>
    private bool gliding;
    private bool shooting;

    protected override void OnUpdate(in FrameTime time)
    {
        // Without a hero the presses of this frame are dropped.
        if (PlayerController.Instance is not { } hero) return;
        // The loop does not stop at a match, so two keys pressed in one frame both play, in table
        // order.
        foreach (var (key, _, play) in All)
            if (Input.WasPressed(key)) play(hero, this);
    }

    private static void Toggle(string effect)
    {
        if (ItemEffectManager.Instance is not { } effects) return;
        if (effects.HasEffect(effect)) effects.RemoveEffect(effect);
        else effects.AddEffect(effect, EffectDisplayType.Collected, force: false);
    }

    /// <summary>One timed effect after the other.</summary>
    private void ShowNext()
    {
        // The old effect has to go before the index moves on, because the index is the one record
        // of it kept here.
        if (shown >= 0) ItemEffectManager.Instance?.RemoveEffect(EffectTemplates.All[shown].Name);
        // The remainder leads from the last template back to index 0.
        shown = (shown + 1) % EffectTemplates.All.Length;
        Toggle(EffectTemplates.All[shown].Name);
    }

    private Spline Arc(PlayerController hero)
    {
        // The points are children of an object at the hero's place, so their positions are offsets
        // from where he stood at the press.
        var arc = new SceneObject("Arc")
        {
            Position = hero.Owner.WorldPosition,
            Components = [new Spline()],
            Children = [.. Heights.Select(static (height, i) => new SceneObject("Point")
            {
                Position = new(0, height, i * 6.5f), Components = [new ControlPoint()],
            })],
        };
        Scene.Add(arc);
        return arc.Get<Spline>()!;
    }
}
