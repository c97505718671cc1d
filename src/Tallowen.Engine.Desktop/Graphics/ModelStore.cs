using System.Diagnostics;
using Tallowen.Engine.Art;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>Lets workers make the models that are needed, and brings them to the graphics card.</summary>
internal sealed class ModelStore(TextureStore textures, ModelFiles files)
{
    private static readonly Log Log = new(typeof(Model));
    private static readonly TimeSpan Longest = TimeSpan.FromMilliseconds(8);

    private const float CoarseShare = 0.6f;

    private readonly Dictionary<(Model Model, float Detail), Entry> known = [];

    private static readonly Task<ModelData?> Made = Task.FromResult<ModelData?>(null);

    private readonly List<(Model Model, float Detail)> wanted = [];
    private int made;
    private int scene;

    /// <summary>Models that are still being made.</summary>
    public int Waiting { get; private set; }

    /// <summary>Has a model made before it is seen, and brings over what is ready.</summary>
    public void Prepare(Model model, float detail, bool isFigure)
    {
        Find(model, detail);
        if (isFigure && HasCoarse(model, detail)) Find(model, OwnDetail(model, detail) * CoarseShare);
    }

    /// <summary>Brings to the graphics card what workers have finished since: as much as a picture can wait for.</summary>
    public void Collect()
    {
        var start = Stopwatch.GetTimestamp();
        for (var i = wanted.Count - 1; i >= 0 && Stopwatch.GetElapsedTime(start) < Longest; i--)
            if (Find(wanted[i].Model, wanted[i].Detail) is not null || known[wanted[i]].IsBroken) wanted.RemoveAt(i);
    }

    /// <summary>From now on what is shown belongs to another scene.</summary>
    public void BeginScene() => scene++;

    /// <summary>Lets go of what neither this scene nor the one before has shown.</summary>
    public void ForgetOldScenes()
    {
        foreach (var (key, entry) in known)
        {
            if (entry.Model is not { } model || entry.Scene >= scene - 1) continue;
            known.Remove(key);
            model.Dispose();
        }
    }

    /// <summary>The model with the few steps that are seen from afar; the fine one until that is ready.</summary>
    public GpuModel FindCoarse(Model model, float detail, GpuModel fine) =>
        HasCoarse(model, detail) ? Find(model, OwnDetail(model, detail) * CoarseShare) ?? fine : fine;

    /// <summary>Null until it is ready.</summary>
    public GpuModel? Find(Model model, float detail)
    {
        detail = OwnDetail(model, detail);
        if (!known.TryGetValue((model, detail), out var entry)) entry = Begin(model, detail);
        entry.Scene = scene;
        if (entry.Model is not null || !entry.Making.IsCompleted || entry.IsBroken) return entry.Model;
        Waiting--;
        if (entry.Making.Result is not { } data) entry.IsBroken = true;
        else entry.Model = new(++made, data, textures);

        // The graphics card has it now.
        entry.Making = Made;
        model.Forget(detail);
        return entry.Model;
    }

    // Close-ups are never far away, and what takes long to make is made once.
    private static bool HasCoarse(Model model, float detail) => detail < 1 && model.Paint is null;

    private static float OwnDetail(Model model, float detail) => detail == Model.RunDetail ? model.Detail : detail;

    private Entry Begin(Model model, float detail)
    {
        Waiting++;
        wanted.Add((model, detail));
        return known[(model, detail)] = new(Task.Run(() => Make(model, detail)));
    }

    private ModelData? Make(Model model, float detail)
    {
        try
        {
            var start = Stopwatch.GetTimestamp();
            var data = files.Make(model, detail);
            Log.Debug($"{model}: {data.Mesh.TriangleCount} triangles in {Stopwatch.GetElapsedTime(start).TotalMilliseconds:0} ms");
            textures.KeepSmall(data.Paint);
            textures.KeepSmall(data.Shade?.Picture);
            return data;
        }
        catch (Exception exception)
        {
            Log.Error($"{model} can't be made", exception);
            return null;
        }
    }

    private sealed class Entry(Task<ModelData?> making)
    {
        public Task<ModelData?> Making { get; set; } = making;

        public GpuModel? Model { get; set; }

        public bool IsBroken { get; set; }

        /// <summary>The last one that has shown it.</summary>
        public int Scene { get; set; }
    }
}
