using System.Collections.Concurrent;

namespace Tallowen.Engine.Art;

/// <summary>
/// A model by name. Nothing is made before somebody draws it; then <see cref="Make"/> runs on a worker.
/// Keep it in a public static field (or an array of them) and <see cref="Named"/> finds it.
/// </summary>
public sealed class Model(string name, Func<ModelData> make)
{
    /// <summary>Share of the round steps that a model keeps in the run.</summary>
    public const float RunDetail = 0.62f;

    private static readonly Lazy<Dictionary<string, Model>> All = new(() => Catalogue.ByName<Model, string>(static model => model.Name));

    private readonly ConcurrentDictionary<float, Lazy<ModelData>> made = new();

    public string Name => name;

    /// <summary>Its paint alone, for a model that takes long to make: the window keeps its mesh from one start to the next. Null for the rest.</summary>
    public Func<PaintedTexture?>? Paint { get; init; }

    /// <summary>Share of the round steps that it keeps in the run: what is small and stands in crowds needs fewer.</summary>
    public float Detail { get; init; } = RunDetail;

    /// <summary>Tells apart the builds of the code that makes it.</summary>
    public string Build => BuildCache.BuildOf(make.Method.Module);

    /// <summary>The finished model, made at the first call; detail is 1 for close-ups in the menu.</summary>
    public ModelData Make(float detail = RunDetail) => made.GetOrAdd(detail, d => new(() => Shape.WithDetail(d, make))).Value;

    /// <summary>Made anew when it is needed again.</summary>
    public void Forget(float detail) => made.TryRemove(detail, out _);

    public static Model? Named(string name) => All.Value.GetValueOrDefault(name);

    public static IEnumerable<string> Names => All.Value.Keys;

    public override string ToString() => name;
}
