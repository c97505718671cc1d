using System.Diagnostics;
using Tallowen.Engine.Art;

namespace Tallowen.Client.Avatar;

/// <summary>Puts a figure together from the parts of a recipe and keeps what the next recipe still needs.</summary>
public sealed class CharacterBuilder : Component
{
    /// <summary>Where parts hang that name no place of their own.</summary>
    public required SceneObject modelNode;
    public required SceneObject combinedNode;
    public bool isFemale;
    public BuilderAnimatorType builderAnimatorType;
    public List<NodeConfig> nodeConfigs = [];

    /// <summary>Tells in the log what it does, and how long that takes.</summary>
    public bool enableDebug;

    private static readonly Log Log = new(typeof(CharacterBuilder));

    private readonly Dictionary<CharacterElementType, ElementInstance> instanceDictionary = [];
    private readonly HashSet<string> hiddenNodes = [];
    private SceneObject? combined;

    /// <summary>Each place of the game has its own set of movements.</summary>
    public enum BuilderAnimatorType
    {
        MainMenu,
        SkillPreview,
        InGame,
    }

    /// <summary>Head, body and feet have become one.</summary>
    public bool IsCombined => combined is not null;

    private SceneObject RootNode => Owner;

    /// <summary>Close-ups need rounder models than a run.</summary>
    private float Detail => builderAnimatorType == BuilderAnimatorType.InGame ? Model.RunDetail : 1;

    /// <summary>Dresses the figure at once.</summary>
    public void Build(CharacterConfig config)
    {
        if (enableDebug) Log.Debug($"Build config={config}");
        var start = Stopwatch.GetTimestamp();
        if (IsCombined) ClearCombined();
        RemoveUnused(config);
        foreach (var element in config.dictionary.Values)
        {
            if (element.modelName.Length > 0) ChangeModel(element);
            if (element.materialName.Length > 0) ChangeMaterial(element);
        }

        if (enableDebug) Log.Debug($"End Build, elapsed={Since(start)}ms");
    }

    /// <summary>Loads all parts first and changes the figure when they are there.</summary>
    public IEnumerator<Wait> BuildAsync(CharacterConfig config)
    {
        if (enableDebug) Log.Debug($"BuildAsync config={config}");
        var start = Stopwatch.GetTimestamp();
        var loads = new Dictionary<string, AsyncController.ResourceLoadOperation>();
        foreach (var element in config.dictionary.Values)
        {
            if (element.modelName.Length > 0) Ask<Template>(loads, GetResourcePath(element.elementType, element.modelName));
            if (element.materialName.Length > 0) Ask<Material>(loads, GetResourcePath(element.elementType, element.materialName));
        }

        // What is wanted now may be changed while it is on its way.
        (CharacterElementType Type, string Model, string Material)[] wanted =
            [.. config.dictionary.Values.Select(static element => (element.elementType, element.modelName, element.materialName))];
        var all = new AsyncController.WaitAllOperation(loads.Values);
        AsyncController.Instance.Add(all);
        yield return Wait.For(all);

        if (IsCombined) ClearCombined();
        RemoveUnused(type => Array.Find(wanted, element => element.Type == type).Model);
        foreach (var (type, model, material) in wanted)
        {
            var element = new CharacterElement { elementType = type, modelName = model, materialName = material };
            if (model.Length > 0) DoChangeModel(element, loads[GetResourcePath(type, model)].GetAsset<Template>());
            if (material.Length > 0) DoChangeMaterial(element, loads[GetResourcePath(type, material)].GetAsset<Material>());
        }

        if (enableDebug) Log.Debug($"End BuildAsync, elapsed={Since(start)}ms");
    }

    public void ChangeModel(CharacterElement ce)
    {
        if (enableDebug) Log.Debug($"ChangeModel ce={ce}");
        if (NeedsModel(ce)) DoChangeModel(ce, Template.Named(GetResourcePath(ce.elementType, ce.modelName)));
    }

    public IEnumerator<Wait> ChangeModelAsync(CharacterElement ce)
    {
        if (enableDebug) Log.Debug($"ChangeModelAsync ce={ce}");
        if (!NeedsModel(ce)) yield break;
        var wanted = new CharacterElement { elementType = ce.elementType, modelName = ce.modelName, materialName = ce.materialName };
        var load = LoadAssetAsync<Template>(GetResourcePath(wanted.elementType, wanted.modelName));
        yield return Wait.For(load);
        DoChangeModel(wanted, load.GetAsset<Template>());
    }

    public void ChangeMaterial(CharacterElement ce)
    {
        if (enableDebug) Log.Debug($"ChangeMaterial ce={ce}");
        if (NeedsMaterial(ce)) DoChangeMaterial(ce, Resources.Load<Material>(GetResourcePath(ce.elementType, ce.materialName)));
    }

    public IEnumerator<Wait> ChangeMaterialAsync(CharacterElement ce)
    {
        if (enableDebug) Log.Debug($"ChangeMaterialAsync ce={ce}");
        if (!NeedsMaterial(ce)) yield break;
        var load = LoadAssetAsync<Material>(GetResourcePath(ce.elementType, ce.materialName));
        yield return Wait.For(load);
        if (GetInstance(ce.elementType) is { model: not null }) DoChangeMaterial(ce, load.GetAsset<Material>());
    }

    public void RemoveModel(CharacterElement ce)
    {
        if (enableDebug) Log.Debug($"RemoveModel ce={ce}");
        GetInstance(ce.elementType)?.DestroyInstance();
    }

    /// <summary>Shows or hides the place where a part hangs; what comes there later follows.</summary>
    public void ActiveModel(CharacterElement ce, bool isActive)
    {
        var node = NodeOf(ce.elementType);
        if (isActive) hiddenNodes.Remove(node.Name);
        else hiddenNodes.Add(node.Name);
        if (GetInstance(ce.elementType) is { model: not null }) node.Active = isActive;
    }

    /// <summary>Makes one model of head, body and feet, so that they are drawn as one.</summary>
    public void Combine()
    {
        if (IsCombined)
        {
            Log.Warning("Already combined");
            return;
        }

        if (enableDebug) Log.Debug("Start Combine");
        var start = Stopwatch.GetTimestamp();
        var merged = new List<ElementInstance>();
        var parts = new List<SkinnedPart>();
        foreach (var (type, instance) in instanceDictionary)
        {
            if (CharacterElementMeta.Get(type, isFemale) is { skipCombine: true } || instance.model?.GetBelow<SkinnedPart>() is not { } part) continue;
            merged.Add(instance);
            parts.Add(part);
        }

        if (parts.Count == 0) return;
        combined = combinedNode.Hang(new SceneObject("Whole") { Layer = RootNode.Layer, Components = [SkinnedPart.Merge(parts)] });
        foreach (var instance in merged) instance.DestroyInstance();
        if (enableDebug) Log.Debug($"End Combine, elapsed={Since(start)}ms");
    }

    public void ClearCombined()
    {
        combined?.Destroy();
        combined = null;
    }

    /// <summary>Leaves the bare bones.</summary>
    public void Clear()
    {
        if (enableDebug) Log.Debug("Clear");
        foreach (var instance in instanceDictionary.Values) instance.DestroyInstance();
        instanceDictionary.Clear();
        ClearCombined();
    }

    /// <summary>The place with that name; the body's own for an empty or unknown one.</summary>
    public SceneObject GetNode(string name)
    {
        if (name.Length == 0) return modelNode;
        foreach (var config in nodeConfigs)
            if (config.Name == name) return config.Node;
        Log.Error($"Invalid node name {name}");
        return modelNode;
    }

    public ElementInstance? GetInstance(CharacterElementType elementType) => instanceDictionary.GetValueOrDefault(elementType);

    private static string GetResourcePath(CharacterElementType elementType, string name) => $"{elementType}/{name}";

    private static AsyncController.ResourceLoadOperation<T> LoadAssetAsync<T>(string path)
        where T : class
    {
        var load = new AsyncController.ResourceLoadOperation<T>(path);
        AsyncController.Instance.Add(load);
        return load;
    }

    private static void Ask<T>(Dictionary<string, AsyncController.ResourceLoadOperation> loads, string path)
        where T : class
    {
        if (!loads.ContainsKey(path)) loads.Add(path, LoadAssetAsync<T>(path));
    }

    private static int Since(long start) => (int)Stopwatch.GetElapsedTime(start).TotalMilliseconds;

    private SceneObject NodeOf(CharacterElementType type) => GetNode(CharacterElementMeta.Get(type, isFemale)?.modelParentNode ?? "");

    private bool NeedsModel(CharacterElement ce)
    {
        if (ce.modelName.Length == 0)
        {
            Log.Warning("model name is null");
            return false;
        }

        if (GetInstance(ce.elementType) is not { } instance || instance.loadedModelName != ce.modelName) return true;
        instance.RestoreMaterial();
        if (enableDebug) Log.Debug($"Model {ce.modelName} is already loaded");
        return false;
    }

    private bool NeedsMaterial(CharacterElement ce)
    {
        if (ce.materialName.Length == 0)
        {
            Log.Warning("material name is null");
            return false;
        }

        if (GetInstance(ce.elementType) is not { model: not null } instance)
        {
            Log.Warning("Model is not loaded");
            return false;
        }

        if (instance.loadedMaterialName != ce.materialName) return true;
        if (enableDebug) Log.Debug($"Material {ce.materialName} is already loaded");
        return false;
    }

    private void RemoveUnused(CharacterConfig config) => RemoveUnused(type => config.Get(type)?.modelName);

    private void RemoveUnused(Func<CharacterElementType, string?> modelOf)
    {
        foreach (var (type, instance) in instanceDictionary)
            if (string.IsNullOrEmpty(modelOf(type))) instance.DestroyInstance();
    }

    private void DoChangeModel(CharacterElement ce, Template? template)
    {
        if (enableDebug) Log.Debug($"DoChangeModel template={template}");
        if (!instanceDictionary.TryGetValue(ce.elementType, out var instance)) instanceDictionary[ce.elementType] = instance = new();
        instance.DestroyInstance();
        if (template is null)
        {
            Log.Error($"There is no part {GetResourcePath(ce.elementType, ce.modelName)}");
            return;
        }

        var part = template.Build();
        (part.Position, part.Rotation, part.Scale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
        FigureRig.Fit(part, RootNode.Layer, Detail);
        var node = NodeOf(ce.elementType);
        node.Active = !hiddenNodes.Contains(node.Name);
        node.Hang(part);
        BindBones(part);
        (instance.model, instance.loadedModelName) = (part, ce.modelName);
        part.Get<AnimationClipOverrider>()?.ReplaceAnimationClip(RootNode.Get<Animator>(), builderAnimatorType);
    }

    private void DoChangeMaterial(CharacterElement ce, Material? material)
    {
        if (enableDebug) Log.Debug($"DoChangeMaterial mat={material?.Name}");
        if (GetInstance(ce.elementType) is not { model: { } model } instance) return;
        if (model.GetBelow<MaterialData>() is not { } data)
        {
            Log.Error("MaterialData is null");
            return;
        }

        instance.defaultMaterial ??= data.GetMaterial();
        data.Apply(material ?? Material.Plain);
        instance.loadedMaterialName = ce.materialName;
    }

    private void BindBones(SceneObject part)
    {
        if (!part.Active) return;
        part.Get<BoneData>()?.Apply(RootNode);
        foreach (var child in part.Children) BindBones(child);
    }

    /// <summary>A place on the figure that parts and others ask for by name.</summary>
    public sealed record NodeConfig(string Name, SceneObject Node);

    /// <summary>What stands for one part of the recipe.</summary>
    public sealed class ElementInstance
    {
        public SceneObject? model;

        /// <summary>What the part wore before the first exchange.</summary>
        public Material? defaultMaterial;
        public string loadedModelName = "";
        public string loadedMaterialName = "";

        public void DestroyInstance()
        {
            model?.Destroy();
            (model, defaultMaterial, loadedModelName, loadedMaterialName) = (null, null, "", "");
        }

        public void RestoreMaterial()
        {
            if (defaultMaterial is null) return;
            model?.GetBelow<MaterialData>()?.Apply(defaultMaterial);
            loadedMaterialName = "";
        }
    }
}
