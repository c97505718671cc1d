namespace Tallowen.Menus.Stage;

/// <summary>Two little places where the pets that run along are seen alive, each by a camera of its own.</summary>
public sealed class PetSlotSet : IMenuPart
{
    /// <summary>What the cameras see: the first pet, then the second.</summary>
    public static readonly RenderTexture[] Pictures = [new(GameMainMenuModelManager.PetSlotA, 480, 400), new(GameMainMenuModelManager.PetSlotB, 480, 400)];

    private static readonly Vector3 Place = new(-150, 0, 0);

    public IEnumerable<SceneObject> Build() => Pictures.Select(static (picture, index) =>
    {
        var camera = StageSet.Eye();
        (camera.target, camera.depth, camera.air, camera.showsSky, camera.background) = (picture, -1, StageAir.Before(Backdrops.Plain), false, Color.Clear);
        var root = new SceneObject("Pet") { Layer = Layers.Stage, Angles = new(0, 168, 0) };
        var eye = new SceneObject("Eye")
        {
            Active = false, Position = new(0, 0.62f, -2.7f), Rotation = Maths.LookRotation(new(0, -0.07f, 1)), Components = [camera],
        };
        return new SceneObject(picture.Name)
        {
            Layer = Layers.Stage,
            Position = Place + new Vector3(0, 0, 80 * index),
            Components = [new PetBuilder { rootNode = root }, new PetSlot { index = index, eye = eye }],
            Children = [root, eye],
        };
    });
}
