using Tallowen.Engine.Art;

namespace Tallowen.Menus.Stage;

/// <summary>Sets the stage for the screen that was opened last: camera, backdrop, and who stands there.</summary>
public sealed class MenuStage : Component
{
    // In the order in which players open their screens.
    private static readonly Painting[] Rooms =
    [
        Backdrops.DressingRoom, Backdrops.WeaponRack, Backdrops.Kennel, Backdrops.Stall, Backdrops.TypeCase, Backdrops.PrivateBox,
        Backdrops.CostumeRail, Backdrops.PropRoom, Backdrops.OpenBook, Backdrops.Curtain, Backdrops.MoonWindow, Backdrops.Adoption,
    ];

    /// <summary>Seconds in which the camera moves to another screen's place.</summary>
    public float moveSeconds = 0.35f;

    /// <summary>The player may turn to any hero here, and go to any room.</summary>
    public bool preparesHeroes = true;

    public required Camera camera;
    public required SceneObject podium;

    /// <summary>Turns what <see cref="ShowThing"/> has put there.</summary>
    public required SceneObject thingPoint;

    /// <summary>The hero's turn that a screen asks for; what the player turns stands on it.</summary>
    public required SceneObject heroPlace;

    private readonly List<StageView> views = [];
    private StageShot? shown;
    private SceneObject? thing;
    private SceneObject? guests;

    public static MenuStage? Instance => Scene.Find<MenuStage>();

    /// <summary>Puts a model on the podium, or takes it away. It turns slowly.</summary>
    /// <param name="model">Its name, such as "Seal_gold"; null leaves the podium empty.</param>
    /// <param name="height">Of its origin over the podium.</param>
    /// <param name="size">1 as it was made.</param>
    public void ShowThing(string? model, float height = 0, float size = 1)
    {
        if (thing?.Name == model) return;
        thing?.Destroy();
        thing = null;
        if (model is null || Model.Named(model) is not { } found) return;
        thing = thingPoint.Hang(new SceneObject(model)
        {
            Layer = Layers.Stage, Position = new(0, height, 0), Scale = new(size), Components = [new ModelRenderer { model = found, detail = 1 }],
        });
    }

    internal void Enter(StageView view)
    {
        views.Remove(view);
        views.Add(view);
        Set(view.shot);
    }

    internal void Leave(StageView view)
    {
        views.Remove(view);
        if (views.Count > 0) Set(views[^1].shot);
        else Clear();
    }

    protected override void OnStart()
    {
        // Screens that were open before the stage was built.
        var open = new List<StageView>();
        Scene.FindAll(open);
        foreach (var view in open)
            if (!views.Contains(view)) Enter(view);
        if (views.Count == 0) Clear();
        if (preparesHeroes) StartRoutine(PrepareOthers());
    }

    /// <summary>Has the rooms painted and the models of all heroes made, one after the other: each is there when the player turns to it.</summary>
    private IEnumerator<Wait> PrepareOthers()
    {
        yield return Wait.Seconds(0.25f);
        NewScreens.Instance.ExpectLater(Rooms);
        var waiting = Owner.Hang(new SceneObject("Waiting") { Active = false });
        foreach (var hero in BagManager.Instance.CharacterItemList)
        {
            foreach (var part in BagManager.Instance.CreateDefaultConfig(hero).dictionary.Values)
            {
                if (part.modelName.Length == 0 || Model.Named(part.modelName) is not { } model) continue;
                yield return Wait.Seconds(0.25f);
                waiting.Add(new ModelRenderer { model = model, detail = 1 });
            }
        }
    }

    private void Clear()
    {
        shown = null;
        MainMenuCameraGroupManager.GetInstance()?.ActiveSingleCamera("");
        ShowThing(null);
        Invite([]);
    }

    private void Invite(IReadOnlyList<StageGuest> invited)
    {
        guests?.Destroy();
        guests = invited.Count == 0 ? null : Owner.Hang(StageGuest.Gather(invited));
    }

    private void Set(StageShot shot)
    {
        if (shown == shot) return;
        var isFirst = shown is null;
        shown = shot;
        MainMenuCameraGroupManager.GetInstance()?.ActiveSingleCamera(MainMenuCameraGroupManager.MainMenuCharacter);
        camera.air = shot.Air;
        podium.Active = shot.ShowsPodium;
        podium.Scale = new(shot.PodiumSize);
        ShowThing(shot.Thing, shot.ThingHeight);
        Invite(shot.Guests);
        MoveCamera(shot, isFirst ? 0 : moveSeconds);

        var models = GameMainMenuModelManager.GetInstance();
        models?.ActiveModelGroup(GameMainMenuModelManager.CharacterModel, shot.ShowsHero);
        models?.ActiveModelGroup(GameMainMenuModelManager.PetModel, shot.ShowsPets || shot.ShowsChosenPet);
        if (CharacterCustomManager.GetInstance() is not { } figures) return;
        (heroPlace.Position, heroPlace.Angles, heroPlace.Scale) = (shot.HeroPlace, new(0, shot.HeroTurn, 0), new(shot.HeroSize));
        figures.ResetCurrentRoleRotation();
        figures.ActiveModel(shot.Group);
        figures.ActivePetModel(CustomizationPosition.PetLeft, shot is { ShowsPets: true, ShowsSecondPet: true });
        figures.ActivePetModel(CustomizationPosition.PetRight, shot.ShowsPets);
        figures.ActiveSelectPetPoint(shot.ShowsChosenPet);
        if (shot.ShowsHero) figures.InitAllModels();
        figures.HoldsWeaponUp = shot.ShowsWeapon;
        if (shot.Greets) models?.SetModelAnimatorTrigger(GameMainMenuModelManager.CharacterModel, StageAnimator.PlayPersonality);
    }

    private void MoveCamera(StageShot shot, float seconds)
    {
        if (CameraEffectManager.GetInstance() is not { } effects) return;
        effects.StopEffect(CameraEffectManager.MoveToTargetEffect);
        if (seconds <= 0) (effects.cameraPivot.WorldPosition, effects.cameraPivot.Rotation) = (shot.Eye, Maths.Rotation(shot.Angles));
        else
            effects.StartEffect(CameraEffectManager.MoveToTargetEffect, new MoveToTargetEffect.MoveToTargetTargetArgs
            {
                targetPosition = shot.Eye, targetRotation = shot.Angles, duration = seconds,
            });
    }
}
