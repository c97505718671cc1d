using Tallowen.Engine.Art;

namespace Tallowen.Engine.Animation;

/// <summary>Plays what a controller allows: the rules ask it for states and times, the picture for the pose.</summary>
public sealed class Animator : Component, IPoseSource
{
    /// <summary>Another one restarts the animator.</summary>
    public AnimatorController? controller;

    /// <summary>Clips that take the place of others, by the name of the other; a new dictionary restarts the animator.</summary>
    public IReadOnlyDictionary<string, Clip>? overrides;

    /// <summary>Who hears the events of the clips; its own object if there is none.</summary>
    public SceneObject? eventTarget;

    public float speed = 1;

    /// <summary>Goes on while the game is slowed or stopped.</summary>
    public bool useRealTime;

    /// <summary>Tells of states and triggers that it doesn't know: parts of one figure needn't know all.</summary>
    public bool logsWarnings = true;

    private static readonly Log Log = new(typeof(Animator));
    private readonly AnimatorValues values = new();
    private PlayingLayer[] layers = [];
    private AnimatedObjects? objects;
    private AnimatorController? playedController;
    private IReadOnlyDictionary<string, Clip>? playedOverrides;
    private (AnimatorController?, IReadOnlyDictionary<string, Clip>?, SceneObject?, float, bool) authored;

    /// <summary>Grows whenever all layers begin anew.</summary>
    private int beginnings;

    /// <summary>The object's count of deactivations when the animator was last put back.</summary>
    private int deactivations;

    /// <summary>Its object is active: triggers are heard.</summary>
    public bool IsReady => Owner is { ActiveInScene: true };

    public int LayerCount => Layers.Length;

    private PlayingLayer[] Layers
    {
        get
        {
            Refresh();
            return layers;
        }
    }

    private AnimatorValues Values
    {
        get
        {
            Refresh();
            return values;
        }
    }

    /// <summary>Begins a state at a share of its clip, also when it is the current one.</summary>
    public void Play(string state, int layer = 0, float time = 0)
    {
        if (LayerAt(layer)?.Play(state, time) != true && logsWarnings) Log.Debug($"{Owner}: no state {state} in layer {layer}");
    }

    /// <summary>Changes softly; until the end of the change the old state is the current one.</summary>
    public void CrossFade(string state, float seconds, int layer = 0, float time = 0)
    {
        if (LayerAt(layer)?.CrossFade(state, seconds, time) != true && logsWarnings) Log.Debug($"{Owner}: no state {state} in layer {layer}");
    }

    public void Set(string name, float value) => Values.Set(name, value);

    public void Set(string name, bool value) => Values.Set(name, value ? 1 : 0);

    public float Get(string name) => Values[name];

    /// <summary>Waits until a transition takes it.</summary>
    public void SetTrigger(string name)
    {
        if (!IsReady) return;
        if (controller?.HasTrigger(name) == true) Values.Triggers.Add(name);
        else if (logsWarnings) Log.Debug($"{Owner}: nothing waits for the trigger {name}");
    }

    public void ResetTrigger(string name) => Values.Triggers.Remove(name);

    /// <summary>Goes on by hand; 0 shows at once what was just played.</summary>
    public void Step(float seconds)
    {
        Refresh();
        var beginning = beginnings;
        foreach (var layer in layers)
        {
            layer.Step(seconds * speed, values);

            // An event has switched it off or changed its clips.
            if (beginning != beginnings) return;
        }

        objects?.Apply(layers);
    }

    void IPoseSource.Write(Pose pose)
    {
        for (var i = Layers.Length - 1; i >= 0; i--) layers[i].Write(pose);
    }

    /// <summary>The name of the current state, "" on a layer that isn't there.</summary>
    public string StateOf(int layer) => LayerAt(layer)?.Current.State.Name ?? "";

    public string TagOf(int layer) => LayerAt(layer)?.Current.State.Tag ?? "";

    public Clip? ClipOf(int layer) => LayerAt(layer)?.Current.Clip;

    /// <summary>1 for each time that the current state has been played through.</summary>
    public float NormalizedTime(int layer) => LayerAt(layer)?.Current.NormalizedTime ?? 0;

    public bool IsFading(int layer) => LayerAt(layer)?.IsFading ?? false;

    internal Clip? ClipFor(AnimatorState state) =>
        state.Clip is { } clip && overrides is not null && overrides.TryGetValue(clip.Name, out var other) ? other : state.Clip;

    internal void Send(in ClipEvent due) => (eventTarget ?? Owner).Send(due.Message, due.Text);

    internal override void OnAnimate(in FrameTime time)
    {
        var seconds = useRealTime ? time.RealDelta : time.Delta;
        if (seconds > 0) Step(seconds);
    }

    internal override void Restore()
    {
        (controller, overrides, eventTarget, speed, useRealTime) = authored;
        objects?.Release();
        Restart();
    }

    protected override void OnCreate()
    {
        authored = (controller, overrides, eventTarget, speed, useRealTime);
        Refresh();
    }

    protected override void OnActivate()
    {
        Refresh();
        objects?.Rest();
    }

    // Switched off alone it keeps its state and pose.
    protected override void OnDeactivate() => Refresh();

    private PlayingLayer? LayerAt(int index) => (uint)index < (uint)Layers.Length ? layers[index] : null;

    /// <summary>Begins anew when it has got other clips, or when its object was inactive.</summary>
    private void Refresh()
    {
        if (controller != playedController || overrides != playedOverrides) Begin();
        if (deactivations == Owner.Deactivations) return;
        objects?.Reset();
        Restart();
    }

    private void Begin()
    {
        (playedController, playedOverrides) = (controller, overrides);
        objects?.Reset();
        layers = controller is null ? [] : [.. controller.Layers.Select(layer => new PlayingLayer(this, layer))];
        objects = controller is null ? null : new(Owner, controller.Layers.SelectMany(layer => layer.States).Select(ClipFor).OfType<Clip>());
        Restart();
    }

    private void Restart()
    {
        deactivations = Owner.Deactivations;
        beginnings++;
        values.Clear();
        foreach (var layer in layers) layer.Restart();
    }
}
