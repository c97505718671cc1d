using Tallowen.Engine.Art;

namespace Tallowen.Client.Avatar;

/// <summary>All clothes as templates, in a folder for each kind: "Hat/Hat_Bowl".</summary>
public static class FigureParts
{
    public static readonly Template[] All = [.. Model.Names.SelectMany(PartsOf)];

    private static readonly string[] Bones = FigureRig.PathsOf(Person.Bones);

    private static IEnumerable<Template> PartsOf(string model)
    {
        foreach (var kind in (ReadOnlySpan<string>)[nameof(CharacterElementType.Head), nameof(CharacterElementType.Body), nameof(CharacterElementType.Feet)])
            if (model.StartsWith(kind + "_", StringComparison.Ordinal)) return [new Template($"{kind}/{model}", () => Skinned(model))];
        if (model.StartsWith("Hat_", StringComparison.Ordinal))
            return [new($"Hat/{model}", () => Rigid(model)), new($"ShowHat/{model}", () => Shown(model, new(0, 0.8f - MiddleOf(model), 0), -12))];
        if (model.StartsWith("Bag_", StringComparison.Ordinal))
            return [new($"Bag/{model}", () => Rigid(model)), new($"ShowBag/{model}", () => Shown(model, new(0, -0.05f, 0.3f), 180))];
        return [];
    }

    /// <summary>How high a hat hangs on its wearer.</summary>
    private static float MiddleOf(string hat) => hat switch { "Hat_Beard" => 0.8f, "Hat_Brush" => 1.25f, _ => 1.55f };

    private static SceneObject Skinned(string model)
    {
        List<Component> parts =
        [
            new SkinnedPart { model = Model.Named(model), rig = Person.Bones },
            new BoneData { rootBoneName = Bones[0], boneNames = Bones }, new MaterialData(),
        ];
        if (StageMoves.GreetingOf(model) is { } greeting)
            parts.Add(new AnimationClipOverrider
            {
                configs = [new(CharacterBuilder.BuilderAnimatorType.MainMenu, new Dictionary<string, Clip> { [nameof(StageMoves.Greet)] = greeting })],
            });
        return new SceneObject(model) { Components = parts };
    }

    private static SceneObject Rigid(string model) => new(model) { Components = [new ModelRenderer { model = Model.Named(model) }, new MaterialData()] };

    /// <summary>Without a hero: what lies at his neck comes to the middle, and looks at the onlooker.</summary>
    private static SceneObject Shown(string model, Vector3 at, float turn)
    {
        var thing = Rigid(model);
        thing.Position = at;
        return new SceneObject(model) { Angles = new(0, turn, 0), Children = [thing] };
    }
}
