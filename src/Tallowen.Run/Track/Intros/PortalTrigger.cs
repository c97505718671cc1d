namespace Tallowen.Run.Track.Intros;

/// <summary>The door itself: first the runner goes through, then the camera behind him.</summary>
public sealed class PortalTrigger : Component
{
    public required PortalController portalController;

    /// <summary>The next door opens behind this one.</summary>
    public PortalController? nextPortalController;

    /// <summary>Behind it the run begins.</summary>
    public bool lastIntroPortal;

    /// <summary>Turns the camera behind the door.</summary>
    public CameraRotateEffect.RotateCameraArgs? args;

    private SceneObject? portalB;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Owner.Tag == Tags.Player && portalB is null) LeadThrough();
        else if (other.Owner.Tag == Tags.MainCamera && portalB is not null) Follow(portalB);
    }

    private void LeadThrough()
    {
        if (PlayerController.Instance is not { } runner) return;
        portalB = portalController.portalB;
        runner.Owner.WorldPosition = portalB.WorldPosition;
        RunnerCamera.Instance?.EnableInertialFollow(runner.MoveSpeed);
        (portalController.portalB, portalController.inertialFollow) = (runner.Owner, true);
    }

    private void Follow(SceneObject farDoor)
    {
        if (RunnerCamera.Instance is { PivotNode: { } pivot } camera)
            camera.DisableInertialFollow(portalController.cameraB.Owner.WorldPosition - pivot.Position);
        portalController.EndPortal();
        (portalController.portalB, portalController.inertialFollow, portalB) = (farDoor, false, null);
        if (nextPortalController is { } next && PlayerController.Instance is { } runner)
        {
            next.portalA = runner.Owner;
            next.BeginPortal();
        }

        if (lastIntroPortal) SequenceSimulator.Instance?.EndIntroSequence();
        if (args is not null) CameraEffectManager.GetInstance()?.StartEffect(CameraEffectManager.RotateEffect, args);
    }
}
