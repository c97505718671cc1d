using Tallowen.Engine.Art;

namespace Tallowen.Developer.Trials;

/// <summary>Shows how many frames a second there are, and makes one mesh of many to see what that saves.</summary>
public sealed class BatchTest : Component
{
    public static readonly DeveloperTool Tool = DeveloperTool.Of<BatchTest>("Frame Rate");

    public SceneObject[] objects = [];
    public TextGraphic? text;

    /// <summary>Seconds between two figures.</summary>
    public float updateInterval = 0.5f;

    private SceneObject? overlay;
    private int frames;
    private long since;

    /// <summary>Red is a slide show, yellow can be felt.</summary>
    public static string Describe(float rate) => $"<color={(rate < 10 ? "red" : rate < 30 ? "yellow" : "green")}>FPS: {rate:F2}</color>";

    /// <summary>Puts one mesh for each surface in the place of all objects.</summary>
    public void CombineMesh()
    {
        var parts = new List<ModelRenderer>();
        foreach (var thing in objects) thing.GetAllBelow(parts);
        foreach (var group in parts.Where(static part => part.model is not null).GroupBy(static part => part.surface))
        {
            var corners = new List<Corner>();
            var indices = new List<int>();
            foreach (var part in group) Add(part.model!.Make(part.detail).Mesh, part.Owner.WorldMatrix, corners, indices);
            Scene.Add(new SceneObject($"{group.Key}") { Components = [new MeshRenderer { surface = group.Key, Mesh = MeshData.Of(corners, indices) }] });
        }

        foreach (var thing in objects) thing.Active = false;
    }

    protected override void OnCreate()
    {
        since = System.Diagnostics.Stopwatch.GetTimestamp();
        if (text is not null) return;
        text = TextOverlay.Make(nameof(BatchTest), Place.At(0.5f, 1, 0, -10, 240, 40));
        overlay = text.Owner.Root;
    }

    protected override void OnDestroy() => overlay?.Destroy();

    protected override void OnUpdate(in FrameTime time)
    {
        // The game's own frames are always equally long, and several may run at once; what counts is how many there were.
        frames++;
        var seconds = (float)System.Diagnostics.Stopwatch.GetElapsedTime(since).TotalSeconds;
        if (seconds < updateInterval) return;
        text?.Text = Describe(frames / seconds);
        (frames, since) = (0, System.Diagnostics.Stopwatch.GetTimestamp());
    }

    private static void Add(MeshData mesh, in Matrix4x4 place, List<Corner> corners, List<int> indices)
    {
        foreach (var index in mesh.Indices) indices.Add(index + corners.Count);
        for (var i = 0; i < mesh.Positions.Length; i++)
        {
            corners.Add(new Corner
            {
                Position = Vector3.Transform(mesh.Positions[i], place),
                Normal = Vector3.Normalize(Vector3.TransformNormal(mesh.Normals[i], place)), Uv = mesh.Uvs[i],
                Tint = new Vector3(mesh.Colours[i * 4], mesh.Colours[(i * 4) + 1], mesh.Colours[(i * 4) + 2]) / 255, Gloss = mesh.Colours[(i * 4) + 3] / 127f,
            });
        }
    }
}
