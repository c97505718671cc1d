/*
 * Makes a template for each art model whose name starts with PET_, and turns a finished pet into a
 * runner. The template's lambda puts together skeleton, animator, idle tricks, sparkle and a touch
 * area, which share the one animator and the one particle effect made at its top. MakeRunner works
 * on such a built pet and relies on the child names given here.
 */
namespace Tallowen.Run.Player.Outfit;

/// <summary>All pets as templates: "Pet/PET_Duck".</summary>
public static class PetFigures
{
    /// <summary>How a pet is found and placed when it is shown in menus.</summary>
    public const string Folder = "Pet/";

    /// <summary>
    /// Names the child with the collider in Of and finds it again in MakeRunner, so both must use
    /// this constant.
    /// </summary>
    private const string Touch = "Touch";

    public static readonly Template[] All = [.. Engine.Art.Model.Names.Where(static name => name.StartsWith("PET_", StringComparison.Ordinal)).Select(Of)];

    /// <summary>Lets it run with a hero: it doesn't play for itself any more.</summary>
    public static void MakeRunner(SceneObject pet)
    {
        // Switches off collider and click handler together, as both sit on this child.
        if (pet.Find(Touch) is { } touch) touch.Active = false;
        // Sets inGamePet too, so a later activation starts the run again instead of looking for
        // the menu stage.
        pet.Get<AutoAnimate>()?.RunAlong();
    }

    private static Template Of(string name)
    {
        // Made outside the lambda: pets built from one template share this controller, while each
        // gets its own Animator.
        var moves = StageAnimator.Pet(Pets.IdleOf(name), Pets.RunOf(name));
        return new Template(Folder + name, () =>
        {
            var animator = new Animator { controller = moves };
            // With a rate of 0 nothing trickles out; particles come as a burst of 16, below the
            // limit of 20.
            var sparkle = new ParticleEffect
            {
                rate = 0, burst = 16, life = new(0.4f, 0.8f), speed = new(1, 2.4f),
                spread = 180, size = new(0.12f, 0.3f), endSize = 0.2f, most = 20, adds = true,
                sprite = Sprite.Named(EffectPictures.Star.Name), startColor = Color.Hex("#FFF3A8"), endColor = Color.Hex("#FF9CD000"),
            };
            // The trick wait is 5 seconds plus 0 to 6 by chance. As changeModeltriggerName isn't
            // empty, ResetAutoAnimate only restarts that wait and plays no trick.
            return new SceneObject(name)
            {
                Layer = Layers.Player,
                Components =
                [
                    new Skeleton { rig = Pets.Bones }, animator, new PetSkillEffect { skillFx = sparkle },
                    new AutoAnimate
                    {
                        triggerNames = StageAnimator.PetTriggers, rate = 5,
                        randomRate = new(0, 6), changeModeltriggerName = StageAnimator.ChangeModel,
                    },
                ],
                Children =
                [
                    new SceneObject("Body")
                    {
                        Layer = Layers.Player, Components = [new SkinnedPart { model = Engine.Art.Model.Named(name), rig = Pets.Bones }],
                    },
                    FootShadow.Build(0.7f),
                    new SceneObject("SkillFx") { Active = false, Layer = Layers.Player, Position = new(0, 0.4f, 0), Components = [sparkle] },
                    new SceneObject(Touch)
                    {
                        Layer = Layers.Stage,
                        Components =
                        [
                            new Collider { shape = Volume.Box(0.7f, 0.9f, 0.7f), center = new(0, 0.4f, 0), isTrigger = true },
                            new ModelEventHandler { animator = animator, isRole = false },
                        ],
                    },
                ],
            };
        });
    }
}
