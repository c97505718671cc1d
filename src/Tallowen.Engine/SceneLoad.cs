namespace Tallowen.Engine;

/// <summary>A scene on its way.</summary>
public sealed class SceneLoad(string name) : IOperation
{
    // A person doesn't wait for what takes no time; a run that is played twice takes the same frames.
    private readonly int enough = Application.IsRepeatable ? 10 : 3;
    private int frames;

    public string Name => name;

    /// <summary>Rises to 0.9 and stays there until <see cref="Activate"/> is true, then 1.</summary>
    public float Progress => IsDone ? 1 : frames >= enough ? 0.9f : 0.9f * frames / enough;

    /// <summary>Allows the change once the scene is ready.</summary>
    public bool Activate { get; set; } = true;

    public bool IsDone { get; internal set; }

    /// <summary>The next frame brings the change.</summary>
    internal bool IsNext => frames + 1 >= enough && Activate;

    /// <summary>One frame further; true when the change is due.</summary>
    internal bool Advance() => ++frames >= enough && Activate;
}
