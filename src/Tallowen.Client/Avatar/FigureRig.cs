using Tallowen.Engine.Art;

namespace Tallowen.Client.Avatar;

/// <summary>The bare bones of a hero, with hooks for all that he can carry; a <see cref="CharacterBuilder"/> dresses them.</summary>
public static class FigureRig
{
    /// <summary>The state in which a hero of the menus waits.</summary>
    public const string IdleStart = "IdleStart";

    public const string HatNode = "HatNode";
    public const string BagNode = "BagNode";
    public const string HeadNode = "HeadNode";
    public const string WeaponSR = "WeaponSR";
    public const string WeaponSL = "WeaponSL";
    public const string WeaponDR = "WeaponDR";
    public const string PetLeft = "PetLeft";
    public const string PetRight = "PetRight";

    private static readonly Vector3 OtherSide = new(-1, 1, 1);

    /// <param name="name">Of the object that carries skeleton, animator and builder.</param>
    /// <param name="isFemale">The second of two rigs.</param>
    /// <param name="type">Where the figure is shown.</param>
    /// <param name="controller">What it can do.</param>
    /// <param name="layer">Of the figure and all that it wears.</param>
    /// <param name="pets">Where pets stand beside him, the left one first.</param>
    public static SceneObject Build(
        string name, bool isFemale, CharacterBuilder.BuilderAnimatorType type,
        AnimatorController controller, int layer, (Vector3 Left, Vector3 Right) pets = default)
    {
        SceneObject Hook(string hook, string bone, Vector3 at, Vector3 angles = default) =>
            new(hook) { Layer = layer, Position = at, Angles = angles, Components = [new BoneNode { bone = bone }] };

        var hand = Person.Bones["handR"] + Person.Grip;
        var hat = Hook(HatNode, "head", Person.HatNode);
        var bag = Hook(BagNode, "chest", Person.BagNode);
        var head = Hook(HeadNode, "head", Person.HatNode + new Vector3(0, 0.5f, 0));
        var right = Hook(WeaponSR, "handR", hand, Person.GripAngles);
        var left = Hook(WeaponSL, "handL", hand * OtherSide, Person.GripAngles);
        var single = Hook(WeaponDR, "handR", hand, Person.GripAngles);
        var boost = Hook("BoostPoint", "chest", Person.BagNode + new Vector3(0, 0, -0.2f));
        SceneObject petLeft = new(PetLeft) { Layer = layer, Position = pets.Left }, petRight = new(PetRight) { Layer = layer, Position = pets.Right };
        SceneObject model = new("Model") { Layer = layer }, combined = new("Combined") { Layer = layer };
        var builder = new CharacterBuilder { modelNode = model, combinedNode = combined, isFemale = isFemale, builderAnimatorType = type };
        foreach (var node in new[] { hat, bag, head, right, left, single, petLeft, petRight }) builder.nodeConfigs.Add(new(node.Name, node));
        return new SceneObject(name)
        {
            Layer = layer,
            Components =
            [
                new Skeleton { rig = Person.Bones },
                new Animator { controller = controller },
                builder,
                new CharactorCustomer
                {
                    weaponPoint = single, leftHandWeaponPoint = left, rightHandWeaponPoint = right,
                    headAttachPoint = head, backpackPoint = bag, hatAttackPoint = hat,
                    leftPetPoint = petLeft, rightPetPoint = petRight, boostFxAttachPoints = [boost],
                },
            ],
            Children = [model, combined, hat, bag, head, right, left, single, boost, petLeft, petRight],
        };
    }

    /// <summary>Makes a part as round as it has to be, for the cameras that see this layer.</summary>
    /// <param name="part">Not yet in the game.</param>
    /// <param name="layer">One of <see cref="Layers"/>.</param>
    /// <param name="detail">1 for close-ups.</param>
    public static void Fit(SceneObject part, int layer, float detail = 1)
    {
        part.Layer = layer;
        foreach (var component in part.Components)
            if (component is ModelRenderer renderer) renderer.detail = detail;
        foreach (var child in part.Children) Fit(child, layer, detail);
    }

    /// <summary>The full path of each bone, as parts name them.</summary>
    internal static string[] PathsOf(Rig rig)
    {
        var paths = new string[rig.Count];
        for (var i = 0; i < paths.Length; i++) paths[i] = rig.Parents[i] < 0 ? rig.Names[i] : $"{paths[rig.Parents[i]]}/{rig.Names[i]}";
        return paths;
    }
}
