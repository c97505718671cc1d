/*
 * Builds the whole menu stage as one tree: a camera on a pivot, named groups of places for hero,
 * pets and weapons, particle effects, and on the root the managers that work with them. Objects
 * are made first, because many are used twice, as children in the tree and as fields of the
 * managers. Groups, effects and the camera are registered under names, which come from the
 * managers' constants. isAfterRun decides on the effects, on StatisticMode and on whether
 * MenuStage prepares the other heroes.
 */
namespace Tallowen.Menus.Stage;

/// <summary>Builds the round stage behind the menus, with its cameras, places and effects.</summary>
public sealed class StageSet : IMenuPart
{
    /// <summary>
    /// Five panels in groupConfigs each get a list of all these, so a new element type joins them
    /// without a change here.
    /// </summary>
    private static readonly CharacterElementType[] Everything = Enum.GetValues<CharacterElementType>();

    /// <summary>
    /// They become the names of sparkles, under which MainMenuEffectManager gets them; only the
    /// stage after a run has them.
    /// </summary>
    private static readonly string[] Stars = [MainMenuEffectManager.Star1, MainMenuEffectManager.Star2, MainMenuEffectManager.Star3];
    private static readonly string[] Targets = [MainMenuEffectManager.Target1, MainMenuEffectManager.Target2, MainMenuEffectManager.Target3];

    /// <summary>A weapon beside another turns only a little, or they would touch.</summary>
    private static readonly AnimatorController Swaying = new(new AnimatorLayer("Sway", new AnimatorState("Sway", new("5 loop\n. y 0:-16 .5:16", "Sway"))));

    public int Order => -10;

    public IEnumerable<SceneObject> Build() => [Build(isAfterRun: false)];

    /// <param name="isAfterRun">Only the player's own hero stands there, and stars burst around him.</param>
    internal static SceneObject Build(bool isAfterRun)
    {
        // MenuStage.MoveCamera stops and starts this effect by the same constant that names the
        // object here.
        var move = new SceneObject(CameraEffectManager.MoveToTargetEffect) { Active = false, Components = [new MoveToTargetEffect()] };
        var shake = new SceneObject(CameraEffectManager.ShakeEffect)
        {
            Active = false, Components = [new ShakeCameraController { duration = 0.35f, factor = 0.03f }],
        };
        // Picking is on for this camera, whose figures have Touch boxes; the pet slots and the
        // showcase leave it off.
        var camera = Eye(picks: true);
        var eye = new SceneObject(MainMenuCameraGroupManager.MainMenuCharacter) { Tag = Camera.MainTag, Components = [camera] };
        // MenuStage.MoveCamera places the pivot, never the eye. The eye has no offset of its own,
        // so the camera ends up exactly at the shot's Eye.
        var pivot = new SceneObject("CameraPivot") { Position = StageShots.Hub.Eye, Children = [eye] };

        SceneObject male = Figure("Male", isFemale: false), female = Figure("Female", isFemale: true);
        // From the outside in, the hero hangs below HeroPlace, Turntable and HeroPoint.
        // MenuStage.Set overwrites place, turn and size of HeroPlace for each new shot, while the
        // player's turning has the Turntable to itself. On one shared object, either would wipe
        // out the other.
        SceneObject heroPoint = Place("HeroPoint", default, male, female), petPoint = Place("ChosenPet", default);
        var heroTable = new SceneObject("Turntable") { Layer = Layers.Stage, Components = [new Turntable()], Children = [heroPoint] };
        var heroPlace = Place("HeroPlace", default, heroTable);

        // Food flies there.
        var mouth = new SceneObject("Mouth") { Tag = Tags.Player, Position = new(0, 0.5f, 0) };
        // The mouth is on the turntable beside the pet's point, so it keeps its place relative to
        // the pet when the table turns.
        var petTable = new SceneObject("PetTurntable") { Layer = Layers.Stage, Components = [new Turntable()], Children = [petPoint, mouth] };
        // The pets stand on both sides of the hero's default place at 0. Their turns, 200 and 166,
        // lie on either side of the 180 that looks straight at the onlooker.
        var leftPet = Place("LeftPet", new(-0.90f, 0, -0.22f));
        var rightPet = Place("RightPet", new(0.84f, 0, -0.30f));
        var petPlace = Place("PetPlace", default, petTable);
        (leftPet.Angles, rightPet.Angles, petPlace.Angles) = (new(0, 200, 0), new(0, 166, 0), new(0, 166, 0));
        // Each weapon place needs a pivot of its own. The same pivot is later given to
        // CharacterCustomManager as that weapon's rotate point.
        SceneObject oldPivot = Pivot(), newPivot = Pivot(), maxPivot = Pivot();
        // The two numbers are the final size of the little podium and the scale of the whole
        // place. WeaponPlace divides by the scale to undo it: the podium here lies at -0.72 / 0.95
        // = -0.758 inside the place, which scales back to -0.72 and so to height 0. Its scale of
        // 0.27 / 0.95 likewise comes out as 0.27.
        var oldWeapon = WeaponPlace("OldWeapon", new(-0.62f, 0.72f, 0.3f), 0.27f, 0.95f, oldPivot);
        var newWeapon = WeaponPlace("NewWeapon", new(0.5f, 0.84f, -0.3f), 0.36f, 1.15f, newPivot);
        var maxWeapon = WeaponPlace("MaxWeapon", new(0, 0.84f, -0.2f), 0.42f, 1.25f, maxPivot);

        // Materials fly there.
        oldWeapon.Hang(new SceneObject("Middle") { Tag = Tags.Player });
        // The scale holds only until MenuStage.Set writes the shot's PodiumSize, which is also 0.8
        // by default.
        var podium = new SceneObject("Podium")
        {
            Layer = Layers.Stage, Scale = new(0.8f), Components = [new ModelRenderer { model = Podium.Solo, surface = Surface.Scenery, detail = 1 }],
        };
        // A sibling of the podium, not its child: hiding or resizing the podium for a shot leaves
        // the thing as it is. MenuStage.ShowThing hangs the model here.
        var thingPoint = new SceneObject("Thing") { Layer = Layers.Stage, Components = [new WeaponRotateController { rotateSpeed = 24 }] };

        // The root's name becomes the ModelItem's name, by which MenuStage.Set switches groups on
        // and off. Running pets and the chosen pet share one group, so it has to be on for either.
        // The podium is in a group apart from the hero and stays when he is hidden. The last two
        // groups have no members but are registered all the same.
        SceneObject[] groups =
        [
            Group(GameMainMenuModelManager.MainMenuScene, podium, thingPoint), Group(GameMainMenuModelManager.CharacterModel, heroPlace),
            Group(GameMainMenuModelManager.PetModel, leftPet, rightPet, petPlace), Group(GameMainMenuModelManager.WeaponModel, oldWeapon, newWeapon, maxWeapon),
            Group(GameMainMenuModelManager.WeaponScene), Group(GameMainMenuModelManager.PreviewModel),
        ];
        // Kept in a variable because one instance serves both as a component of the root and as
        // the animatorController of CharacterCustomManager.
        var animators = new CharacterAnimatorController();
        // Seven effects after a run, two otherwise. The sets share no constant, so code that plays
        // an effect by name has to know which stage it is on.
        SceneObject[] effects = isAfterRun
            ?
            [
                .. Stars.Select(static name => Sparkle(name, "#FFE98A")),
                .. Targets.Select(static name => Sparkle(name, "#9CF0C0")),
                Sparkle(MainMenuEffectManager.FullStar, "#FFB0D0", 1.6f),
            ]
            : [Sparkle(MainMenuEffectManager.PetStarUp, "#FFE98A"), Sparkle(MainMenuEffectManager.RoleLevelUp, "#9CF0C0")];
        // An object named in a manager's field must also be reachable from Children, or it would
        // be no part of the tree. Places inside a group get there through the group; pivot, move
        // and shake are listed directly. In groupConfigs, PetPanel and WeaponEvolve have empty
        // lists, so they name no element of the hero.
        return new SceneObject("MenuStage")
        {
            Layer = Layers.Stage,
            Components =
            [
                new CameraEffectManager { cameraPivot = pivot, mainCamera = camera, originalFov = camera.fieldOfView, effectItems = [move, shake] },
                new MainMenuCameraGroupManager { cameraGroup = [new() { groupName = MainMenuCameraGroupManager.MainMenuCharacter, camera = camera }] },
                new GameMainMenuModelManager
                {
                    mainMenuModels = [.. groups.Select(static root => new GameMainMenuModelManager.ModelItem { name = root.Name, root = root })],
                },
                new MainMenuEffectManager
                {
                    effectItems = [.. effects.Select(static fx => new StageEffects.EffectItem
                    {
                        name = fx.Name, fx = fx, fxParticle = fx.Get<ParticleEffect>(),
                    })],
                },
                animators,
                new CharacterCustomManager
                {
                    StatisticMode = isAfterRun,
                    configs = [new() { position = CustomizationPosition.Weapon, prefabPath = "WeaponSR/" }],
                    groupConfigs =
                    [
                        .. new[]
                        {
                            CustomizationGroup.All, CustomizationGroup.RolePanel, CustomizationGroup.WeaponPanel,
                            CustomizationGroup.AccessoryPanel, CustomizationGroup.CollectionPanel,
                        }
                            .Select(static group => new CharacterCustomManager.GroupConfig(group, [.. Everything])),
                        new(CustomizationGroup.PetPanel, []), new(CustomizationGroup.WeaponEvolve, []),
                    ],
                    characterModelPoint = heroPoint, petModelPoint = petTable, animatorController = animators,
                    characterBuilder = male.Get<CharacterBuilder>()!, femaleCharacterBuilder = female.Get<CharacterBuilder>()!,
                    leftPetPoint = leftPet, rightPetPoint = rightPet, selectPetPoint = petPoint,
                    weaponOldPoint = oldWeapon, weaponNewPoint = newWeapon, weaponMaxPoint = maxWeapon,
                    weaponOldRotatePoint = oldPivot, weaponNewRotatePoint = newPivot, weaponMaxRotatePoint = maxPivot,
                },
                new MenuStage { camera = camera, podium = podium, thingPoint = thingPoint, heroPlace = heroPlace, preparesHeroes = !isAfterRun },
                new GameMainMenuContextMenu(),
            ],
            Children = [pivot, move, shake, .. groups, .. effects],
        };
    }

    /// <summary>A camera that sees nothing but stages.</summary>
    internal static Camera Eye(bool picks = false) => new() { fieldOfView = 27, far = 60, mask = 1 << Layers.Stage, picksModels = picks };

    /// <summary>
    /// Has no position or scale of its own, so members keep the places they were given around the
    /// middle of the stage.
    /// </summary>
    private static SceneObject Group(string name, params SceneObject[] members) => new(name) { Layer = Layers.Stage, Children = members };

    private static SceneObject Place(string name, Vector3 at, params SceneObject[] below) =>
        new(name) { Layer = Layers.Stage, Position = at, Children = below };

    private static SceneObject Pivot() => new("Pivot") { Layer = Layers.Stage };

    /// <summary>A little podium with a weapon over it.</summary>
    private static SceneObject WeaponPlace(string name, Vector3 at, float podium, float size, SceneObject pivot) => new(name)
    {
        Active = false, Layer = Layers.Stage, Position = at, Scale = new(size),
        Children =
        [
            new SceneObject("Turning") { Layer = Layers.Stage, Components = [new Animator { controller = Swaying }], Children = [pivot] },
            new SceneObject("Podium")
            {
                Layer = Layers.Stage, Position = new(0, -at.Y / size, 0), Scale = new(podium / size),
                Components = [new ModelRenderer { model = Podium.Plain, surface = Surface.Scenery, detail = 1 }],
            },
        ],
    };

    /// <summary>
    /// The hero for the menus: the rig from FigureRig.Build, with idle animation, a box to touch
    /// and a shine on the shoe. The two calls in Build give a male and a female one, and both go
    /// below HeroPoint.
    /// </summary>
    private static SceneObject Figure(string name, bool isFemale)
    {
        var figure = FigureRig.Build(name, isFemale, CharacterBuilder.BuilderAnimatorType.MainMenu, StageAnimator.Hero, Layers.Stage);
        figure.Add(new AutoAnimate { rate = 7, randomRate = new(0, 5), randomTrigger = true, changeModeltriggerName = StageAnimator.ChangeModel });
        // The box is centred at 0.87, about half its height of 1.75, so it reaches from the feet
        // to the top of the head. It sits on a child object, which is why the handler is handed
        // the figure's Animator.
        figure.Hang(new SceneObject("Touch")
        {
            Layer = Layers.Stage,
            Components =
            [
                new Collider { shape = Volume.Box(0.8f, 1.75f, 0.7f), center = new(0, 0.87f, 0), isTrigger = true },
                new ModelEventHandler { animator = figure.Get<Animator>() },
            ],
        });
        // Hang gives back the shine that it has just put on the figure, so the watcher holds the
        // same object. It starts inactive.
        figure.Add(new WatchShoesController { curShoes = figure.Hang(ShoeShine()) });
        return figure;
    }

    /// <summary>On the foot that he lifts.</summary>
    private static SceneObject ShoeShine() => new("ShoeShine")
    {
        Active = false,
        Layer = Layers.Stage,
        Position = Person.Bones["footR"],
        Components =
        [
            new BoneNode { bone = "footR" },
            new ParticleEffect
            {
                loop = true, rate = 5, life = new(0.3f, 0.5f), speed = new(0.1f, 0.4f),
                reach = new(0.08f, 0.06f, 0.1f), size = new(0.08f, 0.2f), endSize = 0.1f, most = 5, adds = true,
                sprite = Sprite.Named(EffectPictures.Star.Name), startColor = Color.White, endColor = Color.Hex("#FFE98A00"),
            },
        ],
    };

    /// <summary>
    /// The colour must be written with six digits: "00" is added for the transparent end, so
    /// "#FFE98A" fades to "#FFE98A00". Colours that already carry an alpha would come out too long.
    /// The object's name is also the effect's name in MainMenuEffectManager.
    /// </summary>
    internal static SceneObject Sparkle(string name, string color, float height = 0.2f) => new(name)
    {
        Active = false,
        Layer = Layers.Stage,
        Position = new(0, height, 0),
        Angles = new(-90, 0, 0),
        Components =
        [
            new ParticleEffect
            {
                // A rate of 50 over 0.8 seconds makes 40 sparks, and the burst adds 18. These 58
                // stay below the limit of 70; raise it along with rate, burst or duration, or
                // sparks may be missing.
                duration = 0.8f, rate = 50, burst = 18, life = new(0.6f, 1.1f), speed = new(0.8f, 2.2f),
                spread = 30, reach = new(0.5f, 0.3f, 0.1f), size = new(0.08f, 0.24f), endSize = 0.2f, most = 70,
                adds = true, sprite = Sprite.Named(EffectPictures.Star.Name), startColor = Color.Hex(color), endColor = Color.Hex(color + "00"),
            },
        ],
    };
}
