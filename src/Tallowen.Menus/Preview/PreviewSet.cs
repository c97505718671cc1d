/*
 * Assembles the scene objects of the skill preview: a pool for particle bursts, then one root with
 * the controller, its camera, the floor, two hero figures, two muzzles and three extras. The parts
 * are made first as locals because the controller needs references to them while the root takes
 * them as children. From then on SkillPreviewController switches the camera, figures and extras on
 * and off.
 */
using Tallowen.Engine.Pooling;

namespace Tallowen.Menus.Preview;

/// <summary>Builds the little theatre, straight ahead of the menus' stage and far behind it.</summary>
public sealed class PreviewSet : IMenuPart
{
    private const float Ahead = 8;

    private static readonly Vector3 Place = new(0, 0, 400);

    public IEnumerable<SceneObject> Build()
    {
        // Shots and skills leave their bursts here.
        var pool = new ObjectPool();
        yield return new SceneObject("ParticlePool") { Components = [pool, new ParticlePool { fxPool = pool }] };

        // Draws into the same texture that the box shows as its View picture.
        var camera = new Camera { fieldOfView = 31, far = 60, target = SkillPreviewController.Picture, depth = -1, air = StageAir.Before(Backdrops.Theatre) };
        SceneObject male = Figure("Male", isFemale: false), female = Figure("Female", isFemale: true);
        var model = new SceneObject("Hero") { Children = [male, female] };
        var skill = new SceneObject("Skill");
        var free = new SceneObject("Shots");
        var left = new SceneObject("LeftMuzzle") { Position = new(-0.35f, 1, 0.6f) };
        var right = new SceneObject("RightMuzzle") { Position = new(0.35f, 1, 0.6f) };
        // The order matters. Lanes 0, 1 and 2 stand at -1, 0 and +1 lane widths, the controller
        // aims by enemyPoint[1] as the middle, and it casts the index to a road for its letters.
        PreviewEnemy[] extras =
        [
            .. new[] { Extras.Extra, Extras.SceneStealer, Extras.Heckler }.Select(static (extra, lane) => Extra(extra, (lane - 1) * Landscape.Lane)),
        ];
        yield return new SceneObject("SkillPreview")
        {
            Position = Place,
            Components =
            [
                new SkillPreviewController
                {
                    modelPoint = model, skillPoint = skill, previewCamera = camera, hurtFx = GameEffects.ShotHit,
                    enemyPoint = extras, characterBuilder = male.Get<CharacterBuilder>()!,
                    femaleBuilder = female.Get<CharacterBuilder>()!, shootPoints = [left, right], freeNode = free,
                    previewConfigs = [.. Enum.GetValues<SkillType>().Select(Performance)],
                },
            ],
            Children =
            [
                new SceneObject("PreviewEye")
                {
                    // Stays off until Open switches it on, and End switches it off again.
                    Active = false, Position = new(2.3f, 3.2f, -6), Rotation = Maths.LookRotation(new(-0.14f, -0.175f, 1)), Components = [camera],
                },
                new SceneObject("Boards") { Components = [new ModelRenderer { model = Stagecraft.Boards, surface = Surface.Scenery, detail = 1 }] },
                model, skill, free, left, right, .. extras.Select(static extra => extra.Owner),
            ],
        };
    }

    /// <summary>
    /// damagePoint counts from the start of skillDuration and must lie within it, or the phase ends
    /// before the extras fall. Here that is 0.5 of 1.7 seconds for the fire and 1 of 2.6 for the
    /// rest.
    /// </summary>
    private static SkillPreviewConfig Performance(SkillType skill) => new()
    {
        skillName = skill.ToString(),
        skillAnimationName = PreviewMoves.Skill,
        audioName = AudioName.PassivenSkill,

        // The fire runs away from a hero who stands still.
        skillDuration = skill == SkillType.FirestormSkill ? 1.7f : 2.6f,
        damagePoint = skill == SkillType.FirestormSkill ? 0.5f : 1,
    };

    private static SceneObject Figure(string name, bool isFemale)
    {
        var figure = FigureRig.Build(name, isFemale, CharacterBuilder.BuilderAnimatorType.SkillPreview, PreviewMoves.Controller, Layers.Player);
        // CreateModels wakes the one figure that fits the hero's sex.
        figure.Active = false;
        return figure;
    }

    private static PreviewEnemy Extra(Engine.Art.Model model, float x)
    {
        var body = EnemyParts.Figure(model, EnemyMoves.Make(CrowdMoves.Idle, CrowdMoves.Stroll), Vector3.One);
        // The box is 1.8 high and centred at 0.9, so it reaches from the floor up to 1.8.
        // PreviewEnemy switches this object off at death, which leaves the body visible for its
        // last movement.
        SceneObject sensor = new("Sensor")
        {
            Tag = Tags.Enemy, Layer = Layers.Enemy,
            Components = [new Collider { shape = Volume.Box(1.2f, 1.8f, 0.8f), center = new(0, 0.9f, 0), isTrigger = true }],
        };
        var extra = new SceneObject(model.Name)
        {
            Tag = Tags.Enemy, Layer = Layers.Enemy, Position = new(x, 0, Ahead), Components = [new Body()], Children = [body, sensor],
        };
        // Added last, because the hearts display is built on the extra itself and the component
        // needs it, the animator and the sensor.
        return extra.Add(new PreviewEnemy { enemyInfo = EnemyParts.Info(extra, 2.1f), animator = body.GetBelow<Animator>()!, sensor = sensor });
    }
}
