/*
 * Keeps a root object for each named group of models and a list of the models loaded into it.
 * OnCreate turns the configured list into a dictionary, and the other methods find their group
 * there; an unknown name is passed over without an error. Load waits for a template, builds it
 * under the root and adds it to the group's list, through which ActiveModelItem and UnloadModel
 * reach it later. Triggers go to an animator on the root or below it, and those for the hero wait
 * until he is dressed.
 */
namespace Tallowen.Menus.Stage;

/// <summary>Knows the groups of models behind the menus by name: shows them, moves them, and puts more models among them.</summary>
public sealed class GameMainMenuModelManager : Component
{
    /// <summary>
    /// These must equal a ModelItem's name to the letter, since the dictionary compares case as
    /// well. CharacterModel also decides whether a trigger waits for the hero's routine.
    /// </summary>
    public const string CharacterModel = "CharacterModel";
    public const string PetModel = "PetModel";
    public const string WeaponModel = "WeaponModel";
    public const string MainMenuScene = "MainMenuScene";
    public const string WeaponScene = "WeaponScene";
    public const string PreviewModel = "PreviewModel";
    public const string NewCharacterModel = "NewCharacterModel";
    public const string NewPetModel = "NewPetModel";
    public const string PetSlotA = "PetSlotA";
    public const string PetSlotB = "PetSlotB";

    public List<ModelItem> mainMenuModels = [];

    private readonly Dictionary<string, ModelItem> mainMenuModelsDic = [];
    private readonly List<Animator> animators = [];

    public static GameMainMenuModelManager? GetInstance() => Scene.Find<GameMainMenuModelManager>();

    public static void ActiveModels(string name) => SetActiveModels(name, true);

    public static void InActiveModels(string name) => SetActiveModels(name, false);

    /// <summary>
    /// Does nothing when the scene has no manager.
    /// </summary>
    public static void SetActiveModels(string name, bool isActive) => GetInstance()?.ActiveModelItem(name, isActive);

    public void ActiveModelGroup(string name, bool isActive)
    {
        if (GetItemModel(name) is { } root) root.Active = isActive;
    }

    /// <summary>Shows the group, and in it the models that were loaded or none of them.</summary>
    public void ActiveModelItem(string name, bool isActive)
    {
        if (!mainMenuModelsDic.TryGetValue(name, out var item)) return;
        // The root comes on even when isActive is false: then just the models in the list are
        // hidden, and whatever else hangs below the root stays in view. ActiveModelGroup is the
        // one that hides everything.
        item.root.Active = true;
        foreach (var model in item.models) model.Active = isActive;
    }

    public SceneObject? GetItemModel(string name) => mainMenuModelsDic.GetValueOrDefault(name)?.root;

    /// <summary>Moves the figure of a group; one that is being dressed moves when it is ready.</summary>
    public void SetModelAnimatorTrigger(string name, string triggerName)
    {
        if (triggerName.Length == 0 || GetItemModel(name) is not { } root) return;
        // Dressing brings new movements, and with them the figure forgets what it was told, so a
        // trigger fired now could be lost. With no routine, or one that is done, it fires at once.
        if (name == CharacterModel && CharacterCustomManager.GetInstance() is { Building: { IsDone: false } building })
            StartRoutine(FireLater(building, root, triggerName));
        else Fire(root, triggerName);
    }

    public void SetRootAnimatorTrigger(string name, string triggerName)
    {
        // Reaches the animator on the root itself, not one below it, and doesn't wait for
        // dressing.
        if (triggerName.Length > 0) GetItemModel(name)?.Get<Animator>()?.SetTrigger(triggerName);
    }

    public void LoadModel(string name, string modelPath, int layer)
    {
        if (modelPath.Length > 0) StartRoutine(Load(name, modelPath, layer, isNew: false));
    }

    /// <summary>Loads a model that the player has just got: it makes an entrance.</summary>
    public void LoadGetModel(string name, string modelPath, int layer)
    {
        if (modelPath.Length > 0) StartRoutine(Load(name, modelPath, layer, isNew: true));
    }

    public void UnloadModel(string name)
    {
        if (!mainMenuModelsDic.TryGetValue(name, out var item)) return;
        foreach (var model in item.models) model.Destroy();
        // The list must not keep destroyed models, or the next ActiveModelItem would touch them.
        item.models.Clear();
    }

    protected override void OnCreate()
    {
        // Two items with the same name make Add throw. Items put into the list after this are not
        // found by name.
        foreach (var item in mainMenuModels) mainMenuModelsDic.Add(item.name, item);
    }

    private void Fire(SceneObject root, string trigger)
    {
        // The list is shared by all calls, so it is emptied before each search. Of the active
        // animators only the first gets the trigger; a hidden figure is skipped.
        animators.Clear();
        root.GetAllBelow(animators, activeOnly: true);
        if (animators.Count > 0) animators[0].SetTrigger(trigger);
    }

    private IEnumerator<Wait> FireLater(Routine building, SceneObject root, string trigger)
    {
        yield return Wait.For(building);
        Fire(root, trigger);
    }

    private IEnumerator<Wait> Load(string name, string modelPath, int layer, bool isNew)
    {
        var load = new AsyncController.ResourceLoadOperation<Template>(modelPath);
        AsyncController.Instance.Add(load);
        yield return Wait.For(load);
        // The name is looked up only after the wait, so a missing template or an unknown group
        // ends here before anything is built.
        if (load.GetAsset<Template>() is not { } template || !mainMenuModelsDic.TryGetValue(name, out var item)) yield break;

        var model = template.Build();
        (model.Position, model.Rotation, model.Scale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
        FigureRig.Fit(model, layer);
        item.root.Hang(model);
        item.models.Add(model);
        if (isNew) model.GetBelow<Animator>()?.SetTrigger(StageAnimator.GetModel);
    }

    /// <summary>A group: its root is shown and hidden as a whole.</summary>
    public sealed class ModelItem
    {
        public required string name;
        public required SceneObject root;

        /// <summary>What was loaded into it.</summary>
        public List<SceneObject> models = [];
    }
}
