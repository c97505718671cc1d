/*
 * Works on one current recipe, a CharacterConfig, and passes it or single elements of it to the
 * CharacterBuilder on the same owner. Buttons change the recipe first and then call the builder,
 * which builds at once or, in async mode, as a routine. Saved recipes are copies, taken on saving
 * and again on loading, so that work on the current one leaves them alone. The offered parts come
 * from prefabConfig, which feeds both the buttons and the random choice.
 */
using Tallowen.Core.Json;

namespace Tallowen.Developer.Windows;

/// <summary>Beside a builder of figures: dresses its figure piece by piece or by chance, and keeps recipes for later.</summary>
public sealed class CharacterBuilderDebug : DebugWindow
{
    public static readonly DeveloperTool Tool = DeveloperTool.Of<CharacterBuilderDebug>("CharacterBuilder", static () => Scene.Find<CharacterBuilder>()?.Owner);

    public PrefabConfig prefabConfig = PrefabConfig.Everything();

    private static readonly Skin Red = new("#FF6A6A", "#E03030", "#A01818", "#5A0A0A") { IsGlossy = false };

    /// <summary>
    /// Holds copies only, in the order of saving; they last as long as this window does.
    /// </summary>
    private readonly List<CharacterConfig> configList = [];
    /// <summary>
    /// Decides between routine and direct call for rebuilding and for changes of model or material.
    /// Clearing, combining and removing are direct calls in both modes.
    /// </summary>
    private bool asyncMode;
    /// <summary>
    /// Set in OnCreate. The window must therefore sit on an object with a CharacterBuilder, which
    /// is what Tool looks for.
    /// </summary>
    private CharacterBuilder builder = null!;

    public CharacterConfig CurrentCharacter { get; private set; } = CreateCharacterConfig();

    public IReadOnlyList<CharacterConfig> SavedConfigs => configList;

    protected override string Title => "CharacterBuilder Debug";

    /// <summary>
    /// Enters all five types with an empty name, so that later steps find an element to fill for
    /// each of them.
    /// </summary>
    public static CharacterConfig CreateCharacterConfig()
    {
        var config = new CharacterConfig();
        foreach (var type in (ReadOnlySpan<CharacterElementType>)
        [
            CharacterElementType.Body, CharacterElementType.Feet, CharacterElementType.Head, CharacterElementType.Bag, CharacterElementType.Hat,
        ])
            config.Add(type, "");
        return config;
    }

    /// <summary>Every second one goes without a hat, and every second one without a bag.</summary>
    public CharacterConfig CreateRandomConfig()
    {
        var config = CreateCharacterConfig();
        // The elements are objects changed in place; the dictionary gains and loses no keys while
        // it is walked.
        foreach (var element in config.dictionary.Values)
        {
            PrefabConfig.Item[] items = [.. prefabConfig.GetConfigs(element.elementType)];
            // With nothing on offer for this type, the element keeps its empty names.
            if (items.Length == 0) continue;
            // Model and material are drawn from the same item, so that only names listed together
            // are combined.
            var item = items[Rng.Looks.Next(items.Length)];
            (element.modelName, element.materialName) = (OneOf(item.models), OneOf(item.materials));
            // The type is tested first, so body, feet and head never lose what was drawn. Model
            // and material are emptied together.
            if (element.elementType is CharacterElementType.Hat or CharacterElementType.Bag && Rng.Looks.Chance(0.5f))
                element.modelName = element.materialName = "";
        }

        return config;
    }

    public void SaveCurrentConfig() => configList.Add(Copy(CurrentCharacter));

    public void ClearSavedConfig() => configList.Clear();

    public void LoadConfig(CharacterConfig item)
    {
        // The copy keeps the saved recipe apart: a later ChangeMaterial writes into the current
        // elements and would otherwise alter it too.
        CurrentCharacter = Copy(item);
        Rebuild();
    }

    /// <summary>
    /// The recipe stays as it is, so Rebuild can still build from it.
    /// </summary>
    public void ClearCharacter() => builder.Clear();

    public void Rebuild()
    {
        if (asyncMode) StartRoutine(builder.BuildAsync(CurrentCharacter));
        else builder.Build(CurrentCharacter);
    }

    public void Combine() => builder.Combine();

    public void ChangeModel(CharacterElementType elementType, string name)
    {
        var element = CurrentCharacter.Set(elementType, name);
        if (asyncMode) StartRoutine(builder.ChangeModelAsync(element));
        else builder.ChangeModel(element);
    }

    /// <summary>
    /// An empty name in the recipe stands for no model; it is set before the builder hears of it,
    /// so a later Rebuild agrees.
    /// </summary>
    public void RemoveModel(CharacterElementType elementType) => builder.RemoveModel(CurrentCharacter.Set(elementType, ""));

    public void ChangeMaterial(CharacterElementType elementType, string name)
    {
        // The recipe must have an element of this type. Only its material name is replaced, its
        // model name stays.
        var element = CurrentCharacter.Get(elementType)!;
        element.materialName = name;
        if (asyncMode) StartRoutine(builder.ChangeMaterialAsync(element));
        else builder.ChangeMaterial(element);
    }

    protected override void OnCreate() => builder = Owner.Get<CharacterBuilder>()!;

    protected override void Draw(DebugPage page)
    {
        page.Row("Mode");
        if (page.Toggle("Async Mode", asyncMode)) asyncMode = !asyncMode;
        page.Row("Config");
        if (page.Button("Save Current")) SaveCurrentConfig();
        if (page.Button("Clear Saved")) ClearSavedConfig();
        page.Row("Load Config");
        // Only remembered here and loaded after the loop, when the buttons of all saved recipes
        // have been drawn.
        CharacterConfig? wanted = null;
        // A hash code of 255 gives the label 000000FF.
        foreach (var item in configList)
            if (page.Button($"{item.GetHashCode():X8}")) wanted = item;
        if (wanted is not null) LoadConfig(wanted);
        page.Row("Commands");
        if (page.Button("Clear")) ClearCharacter();
        if (page.Button("Random"))
        {
            CurrentCharacter = CreateRandomConfig();
            Rebuild();
        }

        if (page.Button("Combine")) Combine();
        if (page.Button("Rebuild")) Rebuild();
        foreach (var item in prefabConfig.list) DrawPrefabConfigItem(page, item);
    }

    /// <summary>
    /// Goes through JSON and back, which makes new objects for the recipe and its elements.
    /// </summary>
    private static CharacterConfig Copy(CharacterConfig config) => JsonExtension.FromJson<CharacterConfig>(JsonExtension.ToJson(config))!;

    /// <summary>
    /// An empty list gives an empty name; an index into it would fail.
    /// </summary>
    private static string OneOf(string[] names) => names.Length == 0 ? "" : names[Rng.Looks.Next(names.Length)];

    /// <summary>
    /// Shows models and materials independently: an item with three models and no materials gets
    /// three buttons and Remove, but no row for materials.
    /// </summary>
    private void DrawPrefabConfigItem(DebugPage page, PrefabConfig.Item item)
    {
        if (item.models.Length > 0)
        {
            page.Row($"{item.elementType} Models");
            foreach (var name in item.models)
                if (page.Button(name)) ChangeModel(item.elementType, name);
            if (page.Button("Remove", Red)) RemoveModel(item.elementType);
        }

        if (item.materials.Length == 0) return;
        page.Row($"{item.elementType} Materials");
        foreach (var name in item.materials)
            if (page.Button(name)) ChangeMaterial(item.elementType, name);
    }
}
