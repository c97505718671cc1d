namespace Tallowen.Engine.Objects;

/// <summary>Ends the old scene before the new one is created.</summary>
internal sealed class SceneChanges
{
    private const int MostRounds = 10;
    private SceneLoad? loading;
    private (string Name, long AskedIn)? due;

    public static SceneChanges Instance => RunningGame.Get<SceneChanges>();

    public string Current { get; private set; } = "";

    /// <summary>The next frame makes a scene, which takes long.</summary>
    public bool IsNext => due is not null || loading is { IsNext: true };

    /// <summary>What is seen now stays in view until the next scene is ready: it leads on, or is led to.</summary>
    public bool KeepsView => LeadsOn(Current) || LeadsOn(due?.Name);

    /// <summary>It is the same scene once more.</summary>
    public bool IsAgain => due is { Name: var next } && next == Current;

    public void Load(string name) => due = (name, due?.AskedIn ?? Clock.Frame);

    public SceneLoad LoadAsync(string name) => loading = new SceneLoad(name);

    /// <summary>Step 3 of the frame.</summary>
    public void Step()
    {
        if (loading is { } load && load.Advance())
        {
            loading = null;
            load.IsDone = true;
            Change(load.Name);
        }
        else if (due is { } next && next.AskedIn < Clock.Frame)
        {
            due = null;
            Change(next.Name);
        }
    }

    private static bool LeadsOn(string? name) => name is not null && SceneDefinition.Named(name) is { LeadsOn: true };

    private void Change(string name)
    {
        if (SceneDefinition.Named(name) is not { } scene)
        {
            World.Log.Error($"There is no scene {name}");
            return;
        }

        var world = World.Instance;
        // What ends may leave new things behind, such as a last puff of smoke.
        for (var round = 0; round < MostRounds && EndOldScene(world); round++)
        {
        }

        Clock.ClearFactors();
        Current = name;
        try
        {
            world.Enter([.. scene.Build()]);
        }
        catch (Exception exception) when (Faults.Report(exception, $"The making of scene {name}"))
        {
        }
    }

    private static bool EndOldScene(World world)
    {
        var ending = new List<SceneObject>();
        var staying = new List<SceneObject>();
        foreach (var root in world.Roots) Part(root, isBelowKept: false, ending, staying);
        foreach (var kept in staying) kept.SetParent(null, keepWorldPose: true);
        foreach (var old in ending) old.Destroy();
        world.FinishDestroyed();
        return ending.Count > 0;
    }

    /// <summary>What is kept may hang below the old scene, and what is lent from the old scene below something kept.</summary>
    private static void Part(SceneObject at, bool isBelowKept, List<SceneObject> ending, List<SceneObject> staying)
    {
        if (at.IsKept && !isBelowKept && at.Parent is not null) staying.Add(at);
        if (!at.IsKept && (isBelowKept || at.Parent is null)) ending.Add(at);
        foreach (var child in at.ChildList) Part(child, at.IsKept, ending, staying);
    }
}
