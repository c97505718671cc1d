/*
 * Builds a single tree with a camera, a podium, four figures and three points, and hands the same
 * objects to a PopCharacterController, which shows one item at a time on them. Camera and figures
 * start inactive; the controller's Enter and Dress switch them on. As an iterator it builds
 * nothing until it is enumerated, and a second enumeration would build a second showcase.
 */
namespace Tallowen.Menus.Stage;

/// <summary>Builds the podium for new things, far from the stage of the menus.</summary>
public sealed class ShowcaseSet : IMenuPart
{
    /// <summary>
    /// The menu stage shares Layers.Stage, so distance keeps it out of the picture: a camera from
    /// StageSet.Eye sees 60 far, and that stage is built around 0, 150 away.
    /// </summary>
    internal static readonly Vector3 Place = new(150, 0, 0);

    public IEnumerable<SceneObject> Build()
    {
        var camera = StageSet.Eye();
        (camera.target, camera.depth) = (PopCharacterController.Picture, -1);
        SceneObject hero = Figure("Hero", false), woman = Figure("Woman", true), shoes = Figure("Shoes", false), womanShoes = Figure("WomanShoes", true);

        // Shoes are small: they come nearer.
        shoes.Scale = womanShoes.Scale = new(2.4f);
        SceneObject pet = Point("Pet", 0, 1.7f, 172), weapon = Turning("Weapon", 0.8f, 1.15f), accessory = Turning("Accessory", 0.8f, 1.35f);
        yield return new SceneObject("Showcase")
        {
            Layer = Layers.Stage,
            Position = Place,
            Components =
            [
                new PopCharacterController
                {
                    camera = camera, characterBuilder = hero.Get<CharacterBuilder>()!, womanCharacterBuilder = woman.Get<CharacterBuilder>()!,
                    accessoryBuilder = shoes.Get<CharacterBuilder>()!, accessoryFemaleBuilder = womanShoes.Get<CharacterBuilder>()!,
                    petPoint = pet, weaponPivot = weapon, accessoryPoint = accessory,
                },
            ],
            Children =
            [
                new SceneObject("ShowcaseEye") { Active = false, Components = [camera] },
                new SceneObject("Podium")
                {
                    Layer = Layers.Stage, Scale = new(0.8f),
                    Components = [new ModelRenderer { model = Podium.Solo, surface = Surface.Scenery, detail = 1 }],
                },
                hero, woman, shoes, womanShoes, pet, weapon, accessory,
            ],
        };
    }

    private static SceneObject Figure(string name, bool isFemale)
    {
        // 184 degrees is 4 past looking straight at the onlooker, the same turn that a StageShot
        // gives its hero by default.
        var figure = FigureRig.Build(name, isFemale, CharacterBuilder.BuilderAnimatorType.MainMenu, StageAnimator.Hero, Layers.Stage);
        (figure.Active, figure.Angles) = (false, new(0, 184, 0));
        return figure;
    }

    private static SceneObject Point(string name, float height, float size, float turn) =>
        new(name) { Layer = Layers.Stage, Position = new(0, height, 0), Angles = new(0, turn, 0), Scale = new(size) };

    private static SceneObject Turning(string name, float height, float size)
    {
        var point = Point(name, height, size, 0);
        // The turning belongs to the point, so whatever the controller hangs there turns along and
        // needs no component of its own.
        point.Add(new WeaponRotateController { rotateSpeed = 40 });
        return point;
    }
}
