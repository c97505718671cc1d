namespace Tallowen.Run.Presentation.Animations;

/// <summary>Tells the rules which tagged state an animator is in, has just entered or has just left.</summary>
[Order(FrameOrder.AnimatorWatchers)]
public sealed class AnimatorStateController : Component
{
    private static readonly Log Log = new(typeof(AnimatorStateController));
    private readonly List<LayerData> layers = [];
    private readonly Dictionary<int, LayerData> tagToLayerDictionary = [];
    private Animator? animator;

    /// <summary>Begins to watch a layer for a tag, given as <see cref="Hash.Of"/> its text.</summary>
    public void BindTagLayer(int stateTagHash, int layer)
    {
        if (tagToLayerDictionary.ContainsKey(stateTagHash)) return;
        var data = layers.Find(known => known.Layer == layer);
        if (data is null)
        {
            var tag = TagOf(layer);
            layers.Add(data = new LayerData { Layer = layer, StateTagHash = tag, PreviousStateTagHash = tag });
        }

        tagToLayerDictionary.Add(stateTagHash, data);
    }

    /// <summary>What is known of the layer that was bound to the tag; null and a warning for an unknown tag.</summary>
    public LayerData? GetLayerData(int stateTagHash)
    {
        if (tagToLayerDictionary.TryGetValue(stateTagHash, out var data)) return data;
        Log.Warning($"Unknown tag hash {stateTagHash}");
        return null;
    }

    public bool IsIn(int stateTagHash) => GetLayerData(stateTagHash) is { } data && data.StateTagHash == stateTagHash;

    public bool IsEnter(int stateTagHash) =>
        GetLayerData(stateTagHash) is { } data && data.StateTagHash == stateTagHash && data.PreviousStateTagHash != stateTagHash;

    public bool IsExit(int stateTagHash) =>
        GetLayerData(stateTagHash) is { } data && data.StateTagHash != stateTagHash && data.PreviousStateTagHash == stateTagHash;

    /// <summary>In the state, and this far: 1 when it has been played through once.</summary>
    public bool CheckAnimatorStateTime(int stateTagHash, float normalizedTime) =>
        GetLayerData(stateTagHash) is { } data && data.StateTagHash == stateTagHash && normalizedTime <= data.StateTime;

    protected override void OnCreate() => animator = Owner.GetBelow<Animator>();

    protected override void OnUpdate(in FrameTime time)
    {
        foreach (var data in layers)
        {
            data.PreviousStateTagHash = data.StateTagHash;
            data.StateTagHash = TagOf(data.Layer);
            data.StateTime = animator?.NormalizedTime(data.Layer) ?? 0;
        }
    }

    private int TagOf(int layer) => Hash.Of(animator?.TagOf(layer) ?? "");

    /// <summary>The state of one layer in this frame and in the one before.</summary>
    public sealed class LayerData
    {
        public int Layer { get; init; }

        public int StateTagHash { get; internal set; }

        public int PreviousStateTagHash { get; internal set; }

        /// <summary>1 for each time that it was played through.</summary>
        public float StateTime { get; internal set; }
    }
}
