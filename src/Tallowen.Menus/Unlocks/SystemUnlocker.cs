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
    private bool isOpen;
    private LentWidget? lent;

    public ConditionTutorialStage Condition { get; set; }

    public ConditionTutorialStage RelateSystem { get; set; }

    private SceneObject Item => pivot ?? Owner;

    public override IEnumerable<string> Problems()
    {
        if ((conditionPath is not null || Condition != ConditionTutorialStage.None) && !actionList.Any(static action => action.enableTarget))
            yield return "No action opens it: the unlocking would never end";
    }

    protected override void OnBind()
    {
        Bind(conditionPath, this, nameof(Condition));
        Bind(relateSystemPath, this, nameof(RelateSystem));
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (IMenuGuide.Instance is not { } guide) return;
        if (lent is { IsOrphan: true })
        {
            Abandon();
            return;
        }

        // It may also open while the menu is shown: volumes can be bought.
        if (!isInit || (!isOpen && !isPlaying && guide.SystemWillUnlock(Condition))) Begin(guide);
        if (!isPlaying || (timer == 0 && !TakeGuide(guide))) return;
        if (highLightItem && timer == 0) Lift(guide);
        timer += time.RealDelta;
        if (timer < actionList[currentIndex].triggerPoint) return;
        Fire(actionList[currentIndex++], guide);
        if (currentIndex == actionList.Length) End(guide);
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        // The menu may move below what was lifted from it.
        if (lent is not null && IMenuGuide.Instance is { } guide)
            guide.SetPositionIgnoreHand(guide.TransformPosition(lent.HomePosition, canvasCamera), Item, beforeContent: false, updateSibling: false);
    }

    /// <summary>When its screen opens again, more may be open.</summary>
    protected override void OnDeactivate()
    {
        Abandon();
        isInit = isPlaying = false;
    }

    protected override void OnDestroy()
    {
        Abandon();
        base.OnDestroy();
    }

    /// <summary>One unlocking at a time, for the guide has one mask; and none over a box that waits for an answer.</summary>
    private bool TakeGuide(IMenuGuide guide)
    {
        if (guide.UnlockingSystem || Scene.Find<MessageBoxManager>() is { IsShowing: true }) return false;
        guide.UseOpaqueMask = highLightItem;
        return guide.UnlockingSystem = true;
    }

    private void Begin(IMenuGuide guide)
    {
        isInit = true;
        isPlaying = actionList.Length > 0 && guide.SystemWillUnlock(Condition);
        Show(!isPlaying && guide.CheckIsUnlocked(RelateSystem));
    }

    private void Show(bool opens)
    {
        isOpen = opens;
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
            Show(opens: true);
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
        lent = new(item, parent);
        guide.SetPositionIgnoreHand(guide.TransformPosition(item.WorldPosition, canvasCamera), item, beforeContent: false, updateSibling: true);
    }

    private void PutBack()
    {
        lent?.PutBack();
        lent = null;
    }

    /// <summary>Left in the middle, it must leave neither mask nor button behind; it plays again next time.</summary>
    private void Abandon()
    {
        if (!isPlaying || timer == 0) return;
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
