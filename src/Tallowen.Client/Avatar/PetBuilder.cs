namespace Tallowen.Client.Avatar;

/// <summary>Shows one pet in its place; the last one that was asked for is seen.</summary>
public sealed class PetBuilder : Component
{
    /// <summary>Holds the model; shown and hidden as a whole.</summary>
    public required SceneObject rootNode;

    /// <summary>Of the model's parts.</summary>
    public int modelLayer = Layers.Stage;

    private SceneObject? modelNode;
    private string petAssetPath = "";
    private PetItemModel? shown;

    /// <summary>Called every frame, it costs nothing as long as the pet is the same.</summary>
    public void Build(PetItemModel pet)
    {
        if (shown == pet) return;
        shown = pet;
        Build($"Pet/{pet.AssetName}");
    }

    /// <param name="assetPath">Such as "Pet/PET_Duck".</param>
    public void Build(string assetPath)
    {
        if (assetPath.Length == 0 || assetPath == petAssetPath) return;
        petAssetPath = assetPath;
        StartRoutine(ChangeModelAsync(assetPath));
    }

    /// <summary>Also forgets a pet that is on its way.</summary>
    public void RemoveModel()
    {
        modelNode?.Destroy();
        modelNode = null;
        shown = null;
        petAssetPath = "";
    }

    public void ActiveModel(bool isActive) => rootNode.Active = isActive;

    private IEnumerator<Wait> ChangeModelAsync(string assetPath)
    {
        var load = new AsyncController.ResourceLoadOperation<Template>(assetPath);
        AsyncController.Instance.Add(load);
        yield return Wait.For(load);
        if (petAssetPath != assetPath || load.GetAsset<Template>() is not { } template) yield break;
        modelNode?.Destroy();
        modelNode = template.Build();
        (modelNode.Position, modelNode.Rotation, modelNode.Scale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
        FigureRig.Fit(modelNode, modelLayer);
        rootNode.Hang(modelNode);
        modelNode.Get<Animator>()?.SetTrigger(StageAnimator.GetModel);
    }
}
