namespace Tallowen.Run.Track.Intros;

/// <summary>Shows through a door what lies behind another one, however far away.</summary>
[Order(FrameOrder.Followers)]
public sealed class PortalController : Component
{
    /// <summary>Draws the side of the near door.</summary>
    public required Camera mainCamera;

    /// <summary>What only the near side shows, and what stands before the far one.</summary>
    public int portalAMask;
    public int portalBMask;

    /// <summary>Draws over the far side, at the place of the main camera.</summary>
    public required Camera cameraA;

    /// <summary>Looks out of the far door.</summary>
    public required Camera cameraB;
    public required SceneObject portalA;
    public required SceneObject portalB;

    /// <summary>The far camera goes with its door; its place beside it is kept.</summary>
    public bool inertialFollow;

    private CameraClear mainClearFlags;
    private int mainCullingMask;
    private Vector3 offset;

    public bool IsRunning { get; private set; }

    public void BeginPortal()
    {
        EndPortal();
        IsRunning = true;
        (mainClearFlags, mainCullingMask) = (mainCamera.clears, mainCamera.mask);
        Copy(cameraB, mainCamera.clears, mainCamera.mask, 2);
        Copy(cameraA, CameraClear.Depth, portalBMask, 1);
        mainCamera.clears = CameraClear.Depth;
        mainCamera.mask |= portalAMask;
    }

    public void EndPortal()
    {
        if (!IsRunning) return;
        IsRunning = false;
        (mainCamera.clears, mainCamera.mask) = (mainClearFlags, mainCullingMask);
        cameraA.Enabled = cameraB.Enabled = false;
    }

    protected override void OnCreate() => cameraA.Enabled = cameraB.Enabled = false;

    protected override void OnDeactivate() => EndPortal();

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (!IsRunning) return;
        var eye = mainCamera.Owner;
        if (!inertialFollow) offset = eye.WorldPosition - portalA.WorldPosition;
        (cameraB.Owner.WorldPosition, cameraB.Owner.WorldRotation, cameraB.fieldOfView) = (
            portalB.WorldPosition + offset, eye.WorldRotation, mainCamera.fieldOfView);
        (cameraA.Owner.WorldPosition, cameraA.Owner.WorldRotation, cameraA.fieldOfView) = (eye.WorldPosition, eye.WorldRotation, mainCamera.fieldOfView);
    }

    private void Copy(Camera camera, CameraClear clears, int mask, int below)
    {
        (camera.near, camera.far, camera.background, camera.showsSky, camera.air) = (
            mainCamera.near, mainCamera.far, mainCamera.background, mainCamera.showsSky, mainCamera.air);
        (camera.clears, camera.mask, camera.depth, camera.Enabled) = (clears, mask, mainCamera.depth - below, mask != 0);
    }
}
