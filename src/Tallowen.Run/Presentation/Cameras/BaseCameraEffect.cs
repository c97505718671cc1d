namespace Tallowen.Run.Presentation.Cameras;

/// <summary>A short movement of the camera: counts its time, and switches its object off when that is over.</summary>
[Order(FrameOrder.CameraEffects)]
public abstract class BaseCameraEffect : Component
{
    public float duration = 0.5f;

    protected float timer;

    private bool isStartEffect;

    public CameraEffectManager Manager { get; internal set; } = null!;

    protected SceneObject CameraPivot { get; private set; } = null!;

    /// <summary>Takes its own kind of arguments and ignores any other.</summary>
    public virtual void ApplyCameraEffectArgs(CameraEffectArgs? args)
    {
    }

    /// <summary>Puts the camera back where the effect found it.</summary>
    public virtual void ResetCamera()
    {
    }

    internal void Begin(SceneObject pivot, CameraEffectArgs? args)
    {
        CameraPivot = pivot;
        ApplyCameraEffectArgs(args);
        timer = 0;
        isStartEffect = true;
        EffectOnEnable();
        Owner.Active = true;
    }

    /// <summary>Notes the pose from which it starts.</summary>
    protected virtual void EffectOnEnable()
    {
    }

    /// <summary>One step, after all else of the frame has moved.</summary>
    protected virtual void EffectOnLateUpdate()
    {
    }

    protected virtual void EffectOnDisable()
    {
    }

    protected sealed override void OnLateUpdate(in FrameTime time)
    {
        if (!isStartEffect) return;
        if (!Manager.checkPause || Scene.Find<ILevelFlow>() is not { IsPaused: true })
        {
            timer += Manager.useScaledTime ? time.Delta : time.RealDelta;
            EffectOnLateUpdate();
        }

        if (timer < duration) return;
        isStartEffect = false;
        Owner.Active = false;
    }

    protected sealed override void OnDeactivate()
    {
        isStartEffect = false;
        if (CameraPivot is not null) EffectOnDisable();
    }
}
