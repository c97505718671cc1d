namespace Tallowen.Menus.Unlocks;

/// <summary>
/// Shows a menu button locked or open; when its feature opens now, it plays that: the button is lifted over the guide's mask,
/// the lock falls, and the button goes back to its place.
/// </summary>
public sealed class SystemUnlocker : Binder
{
    /// <summary>The feature whose opening this button shows.</summary>
    public SourcePath? conditionPath;

    /// <summary>The feature that decides its look at all other times.</summary>
    public SourcePath? relateSystemPath;
    public SceneObject[] trueTargets = [];
    public SceneObject[] falseTargets = [];
    public ActionItem[] actionList = [];
    public bool highLightItem;

    /// <summary>What is lifted; the button itself if there is none.</summary>
    public SceneObject? pivot;
    public Camera? canvasCamera;

    private float timer;
    private int currentIndex;
    private bool isPlaying;
    private bool isInit;
    private Ref<SceneObject> parentNode;
    private SceneObject? lifted;
    private (int Index, int Layer, Vector3 Position, Vector3 Scale, Place Place) home;

    public ConditionTutorialStage Condition { get; set; }

    public ConditionTutorialStage RelateSystem { get; set; }

    private SceneObject Item => pivot ?? Owner;

    public override IEnumerable<string> Problems()
    {
        if (conditionPath is not null && !actionList.Any(static action => action.enableTarget)) yield return "No action opens it: the unlocking would never end";
    }

    protected override void OnBind()
    {
        Bind(conditionPath, this, nameof(Condition));
        Bind(relateSystemPath, this, nameof(RelateSystem));
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (IMenuGuide.Instance is not { } guide) return;
        if (lifted is not null && parentNode.Value is not { ActiveInScene: true })
        {
            Abandon();
            return;
        }

        if (!isInit) Begin(guide);

        // One unlocking at a time: the guide has one mask.
        if (!isPlaying || (lifted is null && timer == 0 && !TakeGuide(guide))) return;
        if (highLightItem && lifted is null && timer == 0) Lift(guide);
        timer += time.RealDelta;
        if (timer < actionList[currentIndex].triggerPoint) return;
        Fire(actionList[currentIndex++], guide);
        if (currentIndex == actionList.Length) End(guide);
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        // The menu may move below what was lifted from it.
        if (lifted is not null && parentNode.Value is { } parent && IMenuGuide.Instance is { } guide)
            guide.SetPositionIgnoreHand(guide.TransformPosition(parent.ToWorld(home.Position), canvasCamera), lifted, beforeContent: false, updateSibling: false);
    }

    protected override void OnDeactivate() => Abandon();

    protected override void OnDestroy()
    {
        Abandon();
        base.OnDestroy();
    }

    private static bool TakeGuide(IMenuGuide guide)
    {
        if (guide.UnlockingSystem) return false;
        return guide.UnlockingSystem = true;
    }

    private void Begin(IMenuGuide guide)
    {
        isInit = true;
        isPlaying = actionList.Length > 0 && guide.SystemWillUnlock(Condition);
        if (isPlaying && highLightItem) guide.UseOpaqueMask = true;
        Show(!isPlaying && guide.CheckIsUnlocked(RelateSystem));
    }

    private void Show(bool isOpen)
    {
        foreach (var target in trueTargets) target.Active = isOpen;
        foreach (var target in falseTargets) target.Active = !isOpen;
    }

    private void Fire(ActionItem action, IMenuGuide guide)
    {
        if (action.animator is { } animator && action.stateName.Length > 0) animator.Play(action.stateName);
        if (action.fx is { } fx)
        {
            fx.Owner.Active = true;
            fx.Clear();
            fx.Play();
        }

        if (action.enableTarget)
        {
            Show(isOpen: true);
            guide.SaveConditonTutorialState(Condition);
            PutBack();
            guide.UseOpaqueMask = false;
            guide.EnableTransparenMask(true);
        }

        if (action.setMaterial)
        {
            var images = new List<ImageGraphic>();
            Owner.GetAllBelow(images);
            foreach (var image in images) image.Color = Color.White;
        }

        if (action.audioName.Length > 0) GameAudioManager.GetInstance()?.PlaySingleAudio(action.audioName);
    }

    private void End(IMenuGuide guide)
    {
        isPlaying = false;
        guide.EnableTransparenMask(false);
        guide.UnlockingSystem = false;
    }

    private void Lift(IMenuGuide guide)
    {
        var item = Item;
        if (item.Parent is not { } parent) return;
        parentNode = new(parent);
        home = (item.Index, item.Layer, item.Position, item.Scale, item.Rect?.Place ?? default);
        lifted = item;
        guide.SetPositionIgnoreHand(guide.TransformPosition(item.WorldPosition, canvasCamera), item, beforeContent: false, updateSibling: true);
    }

    private void PutBack()
    {
        if (lifted is not { } item) return;
        lifted = null;
        if (parentNode.Value is not { } parent)
        {
            item.Destroy();
            return;
        }

        item.SetParent(parent, keepWorldPose: false);
        item.Index = home.Index;
        item.SetLayer(home.Layer);
        if (item.Rect is { } rect) rect.Place = home.Place;
        else item.Position = home.Position;
        (item.Scale, item.Rotation) = (home.Scale, Quaternion.Identity);
    }

    /// <summary>Left in the middle, it must leave neither mask nor button behind; it plays again next time.</summary>
    private void Abandon()
    {
        if (!isPlaying || (timer == 0 && lifted is null)) return;
        isPlaying = isInit = false;
        (timer, currentIndex) = (0, 0);
        PutBack();
        if (IMenuGuide.Instance is not { } guide) return;
        guide.UseOpaqueMask = false;
        End(guide);
    }

    /// <summary>A step of an unlocking.</summary>
    public sealed class ActionItem
    {
        /// <summary>Real seconds from the beginning.</summary>
        public float triggerPoint;
        public Animator? animator;
        public string stateName = "";
        public ParticleEffect? fx;
        public string audioName = "";

        /// <summary>From here on the button is open.</summary>
        public bool enableTarget;

        /// <summary>Gives its pictures back their own colours.</summary>
        public bool setMaterial;
    }
}
