namespace Tallowen.Engine;

/// <summary>A scene on its way.</summary>
public sealed class SceneLoad(string name) : IOperation
{
    /// <summary>Frames until the scene is ready.</summary>
    private const int Frames = 10;

    private int frames;

    public string Name => name;

    /// <summary>Rises to 0.9 and stays there until <see cref="Activate"/> is true, then 1.</summary>
    public float Progress => IsDone ? 1 : frames >= Frames ? 0.9f : 0.9f * frames / Frames;

    /// <summary>Allows the change once the scene is ready.</summary>
    public bool Activate { get; set; } = true;

    public bool IsDone { get; internal set; }

    /// <summary>The next frame brings the change.</summary>
    internal bool IsNext => frames + 1 >= Frames && Activate;

    /// <summary>One frame further; true when the change is due.</summary>
    internal bool Advance() => ++frames >= Frames && Activate;
}
