namespace Tallowen.Menus.Stage;

/// <summary>Knows the cameras of the menu scene by name, and the places to which the main one moves.</summary>
public sealed class MainMenuCameraGroupManager : Component
{
    public const string MainMenuCharacter = "MainMenuCharacter";
    public const string WeaponPanel = "WeaponPanel";
    public const string CharacterPanel = "CharacterPanel";
    public const string WeaponEvolveCamera = "WeaponEvolveCamera";
    public const string GachaboxIdleCamera = "GachaboxIdleCamera";
    public const string TimeGachaboxCamera = "TimeGachaboxCamera";

    // Changing these moves nothing: the camera follows the StageShots that each screen names in its StageView.
    public MoveToTargetEffect.MoveToTargetTargetArgs enterMainMenuArgs = MoveTo(StageShots.Hub);
    public MoveToTargetEffect.MoveToTargetTargetArgs enterGrowthMenuArgs = MoveTo(StageShots.Hero);
    public MoveToTargetEffect.MoveToTargetTargetArgs enterPetMenuArgs = MoveTo(StageShots.Pet);
    public CameraGroupItem[] cameraGroup = [];

    private readonly Dictionary<string, CameraGroupItem> cameraGroupDictionary = [];

    public static MainMenuCameraGroupManager? GetInstance() => Scene.Find<MainMenuCameraGroupManager>();

    /// <summary>Only this camera sees; an unknown name closes all eyes.</summary>
    public void ActiveSingleCamera(string name)
    {
        foreach (var item in cameraGroupDictionary.Values) item.camera.Owner.Active = item.groupName == name;
    }

    public void SetCameraGroupActive(string name, bool isActive)
    {
        if (GetCameraGroup(name) is { } item) item.camera.Owner.Active = isActive;
    }

    public CameraGroupItem? GetCameraGroup(string name) => cameraGroupDictionary.GetValueOrDefault(name);

    public void SetCameraTransform(string name, Vector3 position, Vector3 rotation, Vector3 scale)
    {
        if (GetCameraGroup(name)?.camera.Owner is not { } eye) return;
        (eye.WorldPosition, eye.WorldRotation, eye.Scale) = (position, Maths.Rotation(rotation), scale);
    }

    protected override void OnCreate()
    {
        foreach (var item in cameraGroup)
        {
            cameraGroupDictionary.Add(item.groupName, item);
            if (!item.initEnable) item.camera.Owner.Active = false;
        }
    }

    private static MoveToTargetEffect.MoveToTargetTargetArgs MoveTo(StageShot shot) =>
        new() { targetPosition = shot.Eye, targetRotation = shot.Angles, duration = 0.35f };

    /// <summary>A camera and its name.</summary>
    public sealed class CameraGroupItem
    {
        /// <summary>Sees from the start.</summary>
        public bool initEnable;
        public required string groupName;
        public required Camera camera;
    }
}
