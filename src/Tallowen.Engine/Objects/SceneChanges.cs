namespace Tallowen.Engine.Objects;

/// <summary>Ends the old scene before the new one is created.</summary>
internal sealed class SceneChanges
{
    private SceneLoad? loading;
    private string? due;

    public static SceneChanges Instance => RunningGame.Get<SceneChanges>();

    public string Current { get; private set; } = "";

    public void Load(string name) => due = name;

    public SceneLoad LoadAsync(string name) => loading = new SceneLoad(name);

    /// <summary>Step 3 of the frame.</summary>
    public void Step()
    {
        if (loading is { } load && load.Advance())
        {
            loading = null;
            load.IsDone = true;
            due = load.Name;
        }

        if (due is not { } name) return;
        due = null;
        if (SceneDefinition.Named(name) is not { } scene)
        {
            World.Log.Error($"There is no scene {name}");
            return;
        }

        Change(scene);
    }

    private void Change(SceneDefinition scene)
    {
        var world = World.Instance;
        EndOldScene(world);
        Clock.ClearFactors();
        Current = scene.Name;
        world.Enter([.. scene.Build()]);
    }

    private static void EndOldScene(World world)
    {
        var ending = new List<SceneObject>();
        var staying = new List<SceneObject>();
        foreach (var root in world.Roots) Part(root, isBelowKept: false, ending, staying);
        foreach (var kept in staying) kept.SetParent(null, keepWorldPose: true);
        foreach (var old in ending) old.Destroy();
        world.FinishDestroyed();
    }

    /// <summary>What is kept may hang below the old scene, and what is lent from the old scene below something kept.</summary>
    private static void Part(SceneObject at, bool isBelowKept, List<SceneObject> ending, List<SceneObject> staying)
    {
        if (at.IsKept && !isBelowKept && at.Parent is not null) staying.Add(at);
        if (!at.IsKept && (isBelowKept || at.Parent is null)) ending.Add(at);
        foreach (var child in at.ChildList) Part(child, at.IsKept, ending, staying);
    }
}
