namespace Tallowen.Developer.Trials;

/// <summary>Lists what the system tells the program, and makes copies of a template.</summary>
public sealed class Debuger : Component
{
    public static readonly DeveloperTool Tool = DeveloperTool.Of<Debuger>("Events");

    private const int MostLines = 15;

    public TextGraphic? text;
    public string templateName = "";
    public Template? template;

    private static readonly Log Log = new(typeof(Debuger));

    private readonly Queue<string> events = [];
    private readonly List<SceneObject> copies = [];
    private SceneObject? overlay;

    public IEnumerable<string> Events => events;

    /// <summary>The oldest one makes room.</summary>
    public void Add(string line)
    {
        if (events.Count >= MostLines) events.Dequeue();
        events.Enqueue(line);
        text?.Text = string.Join('\n', events);
    }

    public void LoadAssets() => template = Resources.Load<Template>(templateName);

    public void UnLoadAssets() => template = null;

    /// <summary>Each one a step higher and further away than the one before.</summary>
    public void Create()
    {
        if (template?.Make() is not { } copy) return;
        copies.Add(copy);
        copy.WorldPosition = new Vector3(0, copies.Count - 1, copies.Count - 1);
    }

    public new void Destroy()
    {
        foreach (var copy in copies) copy.Destroy();
        copies.Clear();
    }

    /// <summary>Leaves the bare places and what can be bumped into.</summary>
    public void RemoveScript()
    {
        foreach (var copy in copies) Strip(copy);
    }

    protected override void OnCreate()
    {
        if (text is not null) return;
        text = TextOverlay.Make(nameof(Debuger), Place.Right(700, 20));
        overlay = text.Owner.Root;
    }

    protected override void OnActivate()
    {
        Log.Debug("Enable");
        Application.PauseChanged += OnPause;
        text?.Text = $"{1.23f:'p0}";
    }

    protected override void OnDeactivate()
    {
        Log.Debug("Disable");
        Application.PauseChanged -= OnPause;
    }

    protected override void OnDestroy() => overlay?.Destroy();

    private static void Strip(SceneObject thing)
    {
        foreach (var component in thing.Components.ToArray())
            if (component is not (Collider or Rect)) component.Destroy();
        foreach (var child in thing.Children) Strip(child);
    }

    /// <summary>A window that is out of sight has also lost the keys.</summary>
    private void OnPause(bool isPaused)
    {
        Add($"On Application Focus {!isPaused}");
        Add($"On Application Pause {isPaused}");
    }
}
