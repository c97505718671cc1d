using Tallowen.Engine.Objects;

namespace Tallowen.Engine;

/// <summary>
/// A piece of behaviour on a scene object. Calls come in this order: <see cref="OnCreate"/> once, for inactive objects too;
/// <see cref="OnActivate"/> and <see cref="OnDeactivate"/> with each switch; <see cref="OnStart"/> once before the first update;
/// then every frame <see cref="OnFrameBegin"/>, triggers, <see cref="OnUpdate"/> and <see cref="OnLateUpdate"/>;
/// <see cref="OnDestroy"/> at the end of the last frame.
/// </summary>
public abstract class Component
{
    private bool enabled = true;
    private bool isEnding;

    protected Component() => Info = ComponentInfo.Of(GetType());

    public SceneObject Owner { get; internal set; } = null!;

    /// <summary>The switch of this component alone.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value || isEnding) return;
            enabled = value;
            Owner?.World?.Refresh(this);
        }
    }

    /// <summary>Switched on, and its object active in the scene.</summary>
    public bool IsActive => enabled && !IsDestroyed && !IsBroken && Owner.ActiveInScene;

    public bool IsDestroyed { get; private set; }

    /// <summary>One of its callbacks or routines has thrown: what it was at may never be done.</summary>
    public bool HasFailed { get; internal set; }

    internal ComponentInfo Info { get; }

    internal long Age { get; set; }

    /// <summary>Between its <see cref="OnActivate"/> and its <see cref="OnDeactivate"/>.</summary>
    internal bool IsSwitchedOn { get; set; }

    /// <summary>Started, and served by the steps of this frame.</summary>
    internal bool IsLive { get; set; }

    internal bool IsCreated { get; set; }

    internal bool IsStarted { get; set; }

    internal bool IsWaitingToStart { get; set; }

    internal bool IsFindable { get; set; }

    /// <summary>Its creation failed: it gets no further call.</summary>
    internal bool IsBroken { get; set; }

    /// <summary>One bit for each step list that holds it.</summary>
    internal int Listed { get; set; }

    internal int RoutineCount { get; set; }

    /// <summary>Removes this component alone from its object.</summary>
    public void Destroy()
    {
        if (IsDestroyed || isEnding) return;
        isEnding = true;
        var world = Owner?.World;
        enabled = false;
        world?.Refresh(this);
        IsDestroyed = true;
        Owner?.Forget(this);
        world?.Destroyed(this);
    }

    /// <summary>Runs the steps to their first wait; on an inactive object none start.</summary>
    public Routine StartRoutine(IEnumerator<Wait> steps) => Routines.Instance.Start(this, steps);

    public void StopRoutines()
    {
        if (RoutineCount > 0) Routines.Instance.StopAll(this);
    }

    /// <summary>What is set up wrongly; the content check asks each component of every scene and template.</summary>
    public virtual IEnumerable<string> Problems() => [];

    internal void MarkDestroyed() => IsDestroyed = true;

    /// <summary>Notes the authored state, right after creation.</summary>
    internal virtual void Remember()
    {
    }

    /// <summary>Puts an engine component back to its authored state before <see cref="OnReuse"/>.</summary>
    internal virtual void Restore()
    {
    }

    /// <summary>Step 8 of the frame: what plays by itself.</summary>
    internal virtual void OnAnimate(in FrameTime time)
    {
    }

    internal void Call(Callback callback)
    {
        if (IsBroken) return;
        try
        {
            switch (callback)
            {
                case Callback.Create: OnCreate(); break;
                case Callback.Activate: OnActivate(); break;
                case Callback.Start: OnStart(); break;
                case Callback.Deactivate: OnDeactivate(); break;
                case Callback.Reuse: OnReuse(); break;
                case Callback.Destroy: OnDestroy(); break;
            }
        }
        catch (Exception exception) when (Faults.Report(exception, this, $"On{callback}"))
        {
            IsBroken |= callback == Callback.Create;
        }
    }

    internal void Call(FrameStep step, in FrameTime time)
    {
        switch (step)
        {
            case FrameStep.Begin: OnFrameBegin(time); break;
            case FrameStep.Update: OnUpdate(time); break;
            case FrameStep.Animate: OnAnimate(time); break;
            case FrameStep.Late: OnLateUpdate(time); break;
        }
    }

    internal void Call(Contact contact, Collider other)
    {
        try
        {
            switch (contact)
            {
                case Contact.Exit: OnTriggerExit(other); break;
                case Contact.Enter: OnTriggerEnter(other); break;
                case Contact.Stay: OnTriggerStay(other); break;
            }
        }
        catch (Exception exception) when (Faults.Report(exception, this, $"OnTrigger{contact}"))
        {
        }
    }

    /// <summary>Once, when the object enters the game, inactive ones too; all its components and children exist.</summary>
    protected virtual void OnCreate()
    {
    }

    /// <summary>Each time it becomes active, before the switch returns.</summary>
    protected virtual void OnActivate()
    {
    }

    /// <summary>Once, before its first trigger callback and update; never while inactive.</summary>
    protected virtual void OnStart()
    {
    }

    /// <summary>Each time it becomes inactive, also before destruction.</summary>
    protected virtual void OnDeactivate()
    {
    }

    /// <summary>Each time a pool hands the object out, the first time too; it is still inactive.</summary>
    protected virtual void OnReuse()
    {
    }

    /// <summary>Once, at the end of the frame; fields and components are still readable.</summary>
    protected virtual void OnDestroy()
    {
    }

    /// <summary>Before all others in a frame: what is asked in one frame is answered here in the next.</summary>
    protected virtual void OnFrameBegin(in FrameTime time)
    {
    }

    protected virtual void OnUpdate(in FrameTime time)
    {
    }

    /// <summary>After animations: cameras, followers, what belongs on top of the pose.</summary>
    protected virtual void OnLateUpdate(in FrameTime time)
    {
    }

    protected virtual void OnTriggerEnter(Collider other)
    {
    }

    protected virtual void OnTriggerStay(Collider other)
    {
    }

    protected virtual void OnTriggerExit(Collider other)
    {
    }
}
