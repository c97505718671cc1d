namespace Tallowen.Run.Trials;

/// <summary>A key for everything that power-ups, enemies and the track can do to the hero.</summary>
public sealed class RehearsalKeys : Component
{
    private static readonly float[] Heights = [0, 3.4f, 4.6f, 3.4f, 0];

    private static readonly (Key Key, string Name, Action<PlayerController, RehearsalKeys> Play)[] All =
    [
        (Key.Digit1, "Spring", static (_, keys) => keys.Toggle(StateEffectType.Spring)),
        (Key.Digit2, "Fly", static (_, keys) => keys.Toggle(StateEffectType.Flying)),
        (Key.Digit3, "Drive", static (_, keys) => keys.Toggle(StateEffectType.Driving)),
        (Key.Digit4, "Giant", static (_, keys) => keys.Toggle(StateEffectType.Gaint)),
        (Key.Digit5, "Boost", static (_, keys) => keys.Toggle(StateEffectType.Boost)),
        (Key.Digit6, "Glide", static (hero, keys) => hero.OnEnterGlide(keys.gliding = !keys.gliding, 16, new CameraRotateEffect.RotateCameraArgs { disabled = true, targetPosition = new(0, 3.4f, -6.4f), targetRotation = new(12, 0, 0), duration = 0.6f })),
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
    ];

    /// <summary>Every key with what it does.</summary>
    public static string Help => string.Join('\n', All.Select(static one => $"{one.Key.ToString().Replace("Digit", "")}   {one.Name}"));

    private StateEffectType running;
    private Practice? effect;
    private bool gliding;
    private bool shooting;

    protected override void OnUpdate(in FrameTime time)
    {
        if (PlayerController.Instance is not { } hero) return;
        foreach (var (key, _, play) in All)
            if (Input.WasPressed(key)) play(hero, this);
    }

    private void Toggle(StateEffectType type)
    {
        var (hero, old) = (PlayerController.Instance!, running);
        effect ??= Owner.Add(new Practice());
        running = StateEffectType.None;
        effect.isGiant = old != type && type == StateEffectType.Gaint;
        if (old != StateEffectType.None) hero.EffectEndNotify(effect, old);
        if (old == type) return;
        hero.EffectStartNotify(effect, type);
        running = type;
    }

    private Spline Arc(PlayerController hero)
    {
        var arc = new SceneObject("Arc")
        {
            Position = hero.Owner.WorldPosition,
            Components = [new Spline()],
            Children = [.. Heights.Select(static (height, i) => new SceneObject("Point") { Position = new(0, height, i * 6.5f), Components = [new ControlPoint()] })],
        };
        Scene.Add(arc);
        return arc.Get<Spline>()!;
    }

    /// <summary>Lets the hero grow while he is a giant.</summary>
    private sealed class Practice : BaseEffect, IStateFade
    {
        private const float Size = 2.2f;

        public bool isGiant;

        private float size = 1;

        public override string EffectName => nameof(Practice);

        public bool IsHolding => size == Size;

        protected override void OnUpdate(in FrameTime time)
        {
            if (PlayerController.Instance is not { } hero) return;
            var goal = isGiant ? Size : 1;
            if (size == goal) return;
            size = Maths.MoveTowards(size, goal, time.Delta * 3);
            hero.customization.Body.Scale = new(size);
        }
    }
}
