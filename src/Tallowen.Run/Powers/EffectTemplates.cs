using Tallowen.Engine.Art;
using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Powers;

/// <summary>All timed effects as they look and work around the runner.</summary>
public static class EffectTemplates
{
    /// <summary>Three lanes, from just behind him to where a thing still has time to come.</summary>
    private static readonly Volume Lanes = Volume.Box(9, 7, 14);
    private static readonly Vector3 LanesAhead = new(0, 1.5f, 5.5f);

    /// <summary>As far as he sees what grows there.</summary>
    private static readonly Volume Street = Volume.Box(9, 7, 34);
    private static readonly Vector3 StreetAhead = new(0, 1.5f, 16);

    public static readonly Template Magnet = Make(nameof(EffectType.MagnetEffect), static _ => new MagnetEffect { isDeadRemove = true, iconName = "Icon_PU_MAGNET" }, Lanes, LanesAhead, EffectLooks.Magnet, EffectLooks.Tails);

    public static readonly Template Shield = new($"Effects/{nameof(EffectType.ShieldEffect)}", static () =>
    {
        var figures = RunTuning.Instance.Effects.GetValueOrDefault(nameof(EffectType.ShieldEffect)) ?? new();
        SceneObject look = EffectLooks.Lids(), broken = EffectLooks.Shards();
        return new SceneObject(nameof(EffectType.ShieldEffect))
        {
            Layer = Layers.Player,
            Components =
            [
                new ShieldEffect
                {
                    isDeadRemove = true, iconName = "Icon_PU_SHIELD", effectDuration = figures.Duration, delayBrokenTime = figures.DelayBrokenTime, invicinbleTime = figures.InvicinbleTime,
                    effectFx = look.Get<ParticleEffect>(), glowFx = look.Find("Glow"), brokenFx = broken.Get<ParticleEffect>(),
                },
            ],
            Children = [look, broken],
        };
    });

    public static readonly Template[] All =
    [
        Magnet,
        Make(nameof(EffectType.DoubleCoinEffect), static _ => new DoubleCoinEffect { isDeadRemove = true, iconName = "Icon_PU_COIN" }, Street, StreetAhead, () => EffectLooks.Beside(Pickups.Packet, 0)),
        Make(nameof(EffectType.DoubleScoreEffect), static _ => new DoubleScoreEffect { isDeadRemove = true, iconName = "Icon_PU_SCORE" }, Street, StreetAhead, () => EffectLooks.Beside(Pickups.Bold, 60)),
        Make(nameof(EffectType.CoinUpgradeEffect), static f => new CoinUpgradeEffect { isDeadRemove = true, iconName = "Icon_jinbi", value = (int)f.Value, tint = Color.Hex("#FFC24E") }, Street, StreetAhead, () => EffectLooks.Beside(Pickups.CoinBigGold, 120)),
        Make(ScoreConvertEffect.Name, static _ => new ScoreConvertEffect { isDeadRemove = true, iconName = "Icon_PU_CONVERT", collectableTemplate = CollectableTemplates.CoinSilver, fx = GameEffects.PickUp }, Lanes, LanesAhead, () => EffectLooks.Beside(Pickups.CoinFly, 180)),
        Make(nameof(EffectType.DangerConvertEffect), static _ => new DangerConvertEffect { isDeadRemove = true, iconName = "Icon_PU_CONVERT", collectableTemplate = CollectableTemplates.CoinBigGold, fx = GameEffects.InkSplash, offset = new(0, 0.4f, 0) }, Lanes, LanesAhead, () => EffectLooks.Overhead(Pickups.Bell)),
        Make(nameof(EffectType.ScoreScaleModifyEffect), f => Modifier(ModifyDataType.ScoreScale, f, "Icon_PU_LOUD"), Street, StreetAhead, () => EffectLooks.Beside(Pickups.Loud, 240)),
        Make(nameof(EffectType.CoinScaleModifyEffect), f => Modifier(ModifyDataType.CoinScale, f, "Icon_PU_COIN"), Street, StreetAhead, () => EffectLooks.Beside(Pickups.Packet, 300)),
        Make(nameof(EffectType.AttackPointModifyEffect), f => Modifier(ModifyDataType.AttackPoint, f, "Icon_attack_1"), null, default, static () => EffectLooks.Sparks("#FFB04E")),
        Make(nameof(EffectType.HPModifyEffect), f => Modifier(ModifyDataType.Hp, f, "Icon_heart"), null, default, EffectLooks.Hearts),
        Make(nameof(EffectType.DecreaseMinionDifficultyEffect), static f => new DecreaseMinionDifficultyEffect { decreaseScale = f.DecreaseScale, iconName = "Ui_Star" }, null, default, null),
        Shield,
        Make(FireAttackEffect.Name, static _ => new FireAttackEffect { isDeadRemove = true, iconName = "Icon_skill_Fire" }, null, default, EffectLooks.Flames, static () => Blow(GenericAttackType.PlayerSkill, Volume.Box(7, 2.6f, 5), new(0, 1, 2), 3)),
        Make(nameof(EffectType.FuryAttackEffect), static _ => new FuryAttackEffect(), null, default, EffectLooks.Shock, static () => Blow(GenericAttackType.PlayerSpecialSkill, Volume.Box(9, 4, 14), new(0, 1.5f, 5), 10)),
        State(StateEffectType.Invincible, "Icon_PU_SHIELD", EffectLooks.Bubble),
        State(StateEffectType.Boost, "Icon_PU_BOOST", EffectLooks.AirBow, fov: 64),
        State(StateEffectType.Perfect, "Icon_PU_PERFECT", () => EffectLooks.Overhead(Pickups.Drum)),
        State(StateEffectType.Gaint, "Icon_PowerUp_5", null, fov: 56, seat: new(0, 5.6f, -7.4f), pitch: 14),
        State(StateEffectType.Driving, "Icon_ItemDriving", null),
        State(StateEffectType.Flying, "Icon_FlyKey", null, fov: 58, seat: new(0, 7, -5.4f), pitch: 17),
        State(StateEffectType.Spring, "Icon_Spring", null),
        State(StateEffectType.DeadBoost, "Icon_PU_BOOST", EffectLooks.AirBow),
    ];

    /// <summary>The manager of a run with all its effects.</summary>
    /// <param name="runner">It travels with him.</param>
    public static SceneObject BuildManager(SceneObject runner)
    {
        var resting = new ObjectPool();
        var hands = new MagnetEffect { ignoreUpdateTimer = true };
        var powers = RunTuning.Instance.Powers;
        return new SceneObject("Effects")
        {
            Components =
            [
                new FollowPlayer { target = runner, onlyFollowPosition = true }, new ItemEffectManager { effectTemplates = All, pool = resting, moveToPlayerEffect = hands },
                new PowerUpItemCreator { configs = powers.Pet, weaponSkillConfigs = powers.Weapon, characterSkillConfigs = powers.Character, shockWaveTemplate = ShockWave.Template },
            ],
            Children =
            [
                new SceneObject("Resting") { Components = [resting] },

                // He needn't touch a coin to the millimetre.
                new SceneObject("Hands") { Layer = Layers.Player, Components = [hands, new Body(), new Collider { shape = Volume.Sphere(0.9f), center = new(0, 0.9f, 0), isTrigger = true }] },
            ],
        };
    }

    private static Template Make(string name, Func<EffectFigures, BaseEffect> effect, Volume? reach, Vector3 center, Func<SceneObject>? look, params Func<SceneObject>[] parts) => new($"Effects/{name}", () =>
    {
        var figures = RunTuning.Instance.Effects.GetValueOrDefault(name) ?? new();
        var made = effect(figures);
        made.effectDuration = figures.Duration;
        var shown = look?.Invoke();
        made.effectFx ??= shown?.Get<ParticleEffect>();
        var thing = new SceneObject(name) { Layer = Layers.Player, Components = [made], Children = [.. parts.Select(static part => part())] };
        if (shown is not null) thing.Hang(shown);
        if (made is MagnetEffect magnet) magnet.tails = [.. thing.Find("Tails")!.Components.OfType<LineRenderer>()];
        if (reach is { } volume)
        {
            thing.Add(new Body());
            thing.Add(new Collider { shape = volume, center = center, isTrigger = true });
        }

        return thing;
    });

    private static ScoreModifyEffect Modifier(ModifyDataType stat, EffectFigures figures, string icon) => new()
    {
        modifyType = stat, oprationType = figures.Operation, value = figures.Value, iconName = icon, isDeadRemove = true,
    };

    private static Template State(StateEffectType type, string icon, Func<SceneObject>? look, float fov = 0, Vector3? seat = null, float pitch = 0) => Make($"{type}PlayerStateEffect", figures => new PlayerStateEffect
    {
        effectType = type, iconName = icon, isDeadRemove = type != StateEffectType.DeadBoost, gaintScaleFadeTime = figures.Fade,
        fovArgs = new() { disabled = fov == 0, targetFov = fov, fadeInDuration = 0.25f, fadeOutDuration = 0.4f },
        rotateArgs = new() { disabled = seat is null, targetPosition = seat ?? default, targetRotation = new(pitch, 0, 0), disableHorizontalAlign = true, duration = 0.6f },
    }, null, default, look);

    private static SceneObject Blow(GenericAttackType type, Volume shape, Vector3 center, float strength) => new("Blow")
    {
        Layer = Layers.Player,
        Components =
        [
            new Body(), new Collider { shape = shape, center = center, isTrigger = true }, new OwnBlow { strength = strength },
            new AttackBox { targetTags = [Tags.Enemy, Tags.FlyingEnemy, Tags.Block], damage = new() { attackType = type } },
        ],
    };
}
