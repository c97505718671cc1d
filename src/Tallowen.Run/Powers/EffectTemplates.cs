using Tallowen.Engine.Art;
using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Powers;

/// <summary>All timed effects as they look and work around the runner; how long and how strong says the table of figures.</summary>
public static class EffectTemplates
{
    /// <summary>Three lanes, from just behind him to where a thing still has time to come.</summary>
    private static readonly Reach Lanes = new(Volume.Box(9, 7, 14), new(0, 1.5f, 5.5f));

    /// <summary>As far as he sees what grows there.</summary>
    private static readonly Reach Street = new(Volume.Box(9, 7, 34), new(0, 1.5f, 16));

    public static readonly Template[] All =
    [
        Make(nameof(EffectType.MagnetEffect), Magnet, "Icon_PU_MAGNET", EffectLooks.Magnet, Lanes),
        Make(nameof(EffectType.DoubleCoinEffect), static _ => new DoubleCoinEffect(), "Icon_PU_COIN", Beside(Pickups.Packet, 0), Street),
        Make(nameof(EffectType.DoubleScoreEffect), static _ => new DoubleScoreEffect(), "Icon_PU_SCORE", Beside(Pickups.Bold, 60), Street),
        Make(nameof(EffectType.CoinUpgradeEffect), BetterCoins, "Icon_jinbi", Beside(Pickups.CoinBigGold, 120), Street),
        Make(ScoreConvertEffect.Name, SnacksToCoins, "Icon_PU_CONVERT", Beside(Pickups.CoinFly, 180), Lanes),
        Make(nameof(EffectType.DangerConvertEffect), ExtrasToCoins, "Icon_PU_CONVERT", Overhead(Pickups.Bell), Lanes),
        Make(nameof(EffectType.ScoreScaleModifyEffect), Modifier(ModifyDataType.ScoreScale), "Icon_PU_LOUD", Beside(Pickups.Loud, 240), Street),
        Make(nameof(EffectType.CoinScaleModifyEffect), Modifier(ModifyDataType.CoinScale), "Icon_PU_COIN", Beside(Pickups.Packet, 300), Street),
        Make(nameof(EffectType.AttackPointModifyEffect), Modifier(ModifyDataType.AttackPoint), "Icon_attack_1", static () => EffectLooks.Sparks("#FFB04E")),
        Make(nameof(EffectType.HPModifyEffect), Modifier(ModifyDataType.Hp), "Icon_heart", EffectLooks.Hearts),
        Make(nameof(EffectType.DecreaseMinionDifficultyEffect), EasierTasks, "Ui_Star"),
        Make(nameof(EffectType.ShieldEffect), Shield, "Icon_PU_SHIELD", EffectLooks.Lids),
        Make(FireAttackEffect.Name, Fire, "Icon_skill_Fire", EffectLooks.Flames),
        Make(nameof(EffectType.FuryAttackEffect), Fury, "Icon_skill_Fire", EffectLooks.Shock),
        State(StateEffectType.Invincible, "Icon_PU_SHIELD", EffectLooks.Bubble),
        State(StateEffectType.Boost, "Icon_PU_BOOST", EffectLooks.AirBow, fov: 64),
        State(StateEffectType.Perfect, "Icon_PU_PERFECT", Overhead(Pickups.Drum)),
        State(StateEffectType.Gaint, "Icon_PowerUp_5", fov: 56, seat: new(0, 5.6f, -7.4f), pitch: 14),
        State(StateEffectType.Driving, "Icon_ItemDriving"),
        State(StateEffectType.Flying, "Icon_FlyKey", Airborne, fov: 58, seat: new(0, 4.2f, -5.4f), pitch: 3),
        State(StateEffectType.Spring, "Icon_Spring"),
        State(StateEffectType.DeadBoost, "Icon_PU_BOOST", EffectLooks.AirBow),
    ];

    /// <summary>What a surprise brings; in the serial there are no tasks that could become easier.</summary>
    public static EffectType Surprise()
    {
        EffectType drawn;
        do drawn = (EffectType)Rng.Run.Next(0, (int)EffectType.Random);
        while (drawn == EffectType.PlayerStateEffect || (drawn == EffectType.DecreaseMinionDifficultyEffect && LevelManager.IsEndless));
        return drawn;
    }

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
                new FollowPlayer { target = runner, onlyFollowPosition = true },
                new ItemEffectManager { effectTemplates = All, pool = resting, moveToPlayerEffect = hands },
                new PowerUpItemCreator
                {
                    configs = powers.Pet, weaponSkillConfigs = powers.Weapon, characterSkillConfigs = powers.Character, shockWaveTemplate = ShockWave.Template,
                },
            ],
            Children =
            [
                new SceneObject("Resting") { Components = [resting] },

                // He needn't touch a coin to the millimetre.
                new SceneObject("Hands")
                {
                    Layer = Layers.Player,
                    Components = [hands, new Body(), new Collider { shape = Volume.Sphere(0.9f), center = new(0, 0.9f, 0), isTrigger = true }],
                },
            ],
        };
    }

    private static SceneObject Airborne() => new("Coins") { Components = [new SkyCoins()] };

    private static Func<SceneObject> Beside(Model thing, float angle) => () => EffectLooks.Beside(thing, angle);

    private static Func<SceneObject> Overhead(Model thing) => () => EffectLooks.Overhead(thing);

    private static MagnetEffect Magnet(EffectFigures figures) => new() { tails = EffectLooks.Tails() };

    private static CoinUpgradeEffect BetterCoins(EffectFigures figures) => new() { value = (int)figures.Value, tint = Color.Hex("#FFC24E") };

    private static ScoreConvertEffect SnacksToCoins(EffectFigures figures) =>
        new() { collectableTemplate = CollectableTemplates.CoinSilver, fx = GameEffects.PickUp };

    private static DangerConvertEffect ExtrasToCoins(EffectFigures figures) => new()
    {
        collectableTemplate = CollectableTemplates.CoinBigGold, fx = GameEffects.InkSplash, offset = new(0, 0.4f, 0),
    };

    private static Func<EffectFigures, BaseEffect> Modifier(ModifyDataType stat) => figures => new ScoreModifyEffect
    {
        modifyType = stat, oprationType = figures.Operation, value = figures.Value,
    };

    private static DecreaseMinionDifficultyEffect EasierTasks(EffectFigures figures) => new() { decreaseScale = figures.DecreaseScale, isDeadRemove = false };

    private static ShieldEffect Shield(EffectFigures figures) => new()
    {
        delayBrokenTime = figures.DelayBrokenTime, invicinbleTime = figures.InvicinbleTime, brokenFx = EffectLooks.Shards().Get<ParticleEffect>(),
    };

    private static FireAttackEffect Fire(EffectFigures figures) => new()
    {
        attackBox = Blow(GenericAttackType.PlayerSkill, Volume.Box(7, 2.6f, 5), new(0, 1, 2), strength: 3),
    };

    private static FuryAttackEffect Fury(EffectFigures figures) => new()
    {
        attackBox = Blow(GenericAttackType.PlayerSpecialSkill, Volume.Box(9, 4, 14), new(0, 1.5f, 5), strength: 10), isDeadRemove = false,
    };

    private static AttackBox Blow(GenericAttackType type, Volume shape, Vector3 center, float strength)
    {
        var box = new AttackBox { targetTags = [Tags.Enemy, Tags.FlyingEnemy, Tags.Block], damage = new() { attackType = type } };
        _ = new SceneObject("Blow")
        {
            Layer = Layers.Player,
            Components = [new Body(), new Collider { shape = shape, center = center, isTrigger = true }, new OwnBlow { strength = strength }, box],
        };
        return box;
    }

    /// <param name="type">The runner's state.</param>
    /// <param name="icon">On the screen.</param>
    /// <param name="look">What is seen around him.</param>
    /// <param name="fov">Of the camera; 0 leaves it.</param>
    /// <param name="seat">Where the camera goes; null leaves it.</param>
    /// <param name="pitch">How far it looks down there.</param>
    private static Template State(
        StateEffectType type, string icon, Func<SceneObject>? look = null, float fov = 0, Vector3? seat = null, float pitch = 0) => Make(
        $"{type}PlayerStateEffect",
        figures => new PlayerStateEffect
        {
            effectType = type,
            gaintScaleFadeTime = figures.Fade,
            isDeadRemove = type != StateEffectType.DeadBoost,
            fovArgs = new() { disabled = fov == 0, targetFov = fov, fadeInDuration = 0.25f, fadeOutDuration = 0.4f },
            rotateArgs = new()
            {
                disabled = seat is null, targetPosition = seat ?? default, targetRotation = new(pitch, 0, 0), disableHorizontalAlign = true, duration = 0.6f,
            },
        },
        icon,
        look);

    private static Template Make(
        string name, Func<EffectFigures, BaseEffect> effect, string icon, Func<SceneObject>? look = null, Reach? reach = null) => new($"Effects/{name}", () =>
    {
        var figures = RunTuning.Instance.Effects.GetValueOrDefault(name) ?? new();
        var made = effect(figures);
        (made.effectDuration, made.iconName) = (figures.Duration, icon);
        var thing = new SceneObject(name) { Layer = Layers.Player, Components = [made] };
        if (look is not null) made.effectFx = thing.Hang(look()).Get<ParticleEffect>();
        foreach (var part in made.Parts()) thing.Hang(part);
        if (reach is null) return thing;
        thing.Add(new Body());
        thing.Add(new Collider { shape = reach.Shape, center = reach.Center, isTrigger = true });
        return thing;
    });

    /// <summary>Where an effect notices things.</summary>
    private sealed record Reach(Volume Shape, Vector3 Center);
}
