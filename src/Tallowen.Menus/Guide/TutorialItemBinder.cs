namespace Tallowen.Menus.Guide;

/// <summary>Lets the guide point at a widget, and tells it when the widget was used.</summary>
public sealed class TutorialItemBinder : Binder, ITutorialItem, IPointerClick
{
    public GuideStageType stage;
    public GuideStepType step;

    /// <summary>What grows when the widget is used.</summary>
    public SourcePath? valuePath;

    /// <summary>What tells it from others of its kind.</summary>
    public SourcePath? extraConditionPath;

    /// <summary>Shows the text on the widget itself.</summary>
    public TextGraphic? contentText;
    public Camera? canvasCamera;

    /// <summary>What is lifted; the widget itself if there is none.</summary>
    public SceneObject? targetView;
    public SceneObject[] trueTargets = [];
    public SceneObject[] falseTargets = [];

    /// <summary>It stays where it is.</summary>
    public bool disableTutorialView;
    public bool isConditionTutorial;
    public ConditionTutorialStage conditionStage;
    public bool onlyContent;

    /// <summary>Its cell becomes the first of its list.</summary>
    public bool setAtFirstSlibiling;
    public SceneObject? pivot;
    public ConditionCheck conditioncCheck;
    public bool enableHightLight;

    /// <summary>Only the first cell of a list takes part.</summary>
    public bool onlyApplyFirstChild;
    public int waitFrameCount = 2;
    public ContentPosition contentPosition;
    public bool releaseInput;

    private LentWidget? lent;
    private Ref<Arranger> paused;

    /// <summary>Lets Enter press what he points at.</summary>
    private KeyStart? lentStart;
    private bool isInit;
    private bool registerSuccess;
    private bool isPointed;
    private bool extraCondition = true;
    private int currentValue;
    private int extraValue;
    private KPICompleteFunction completeFunc;
    private string content = "";

    /// <summary>How its extra value is compared with that of a step.</summary>
    public enum ConditionCheck
    {
        Equal,
        GreaterEqual,
        LessEqual,
    }

    public ContentPosition ContentPosition => contentPosition;

    public GuideStageType Stage => stage;

    public GuideStepType Step => step;

    public bool IsConditionTutorial => isConditionTutorial;

    public ConditionTutorialStage ConditionStage => conditionStage;

    public bool DisableView => onlyContent;

    public bool UseTransparentMask { get; set; }

    public int ExtraConditionValue { get; set; }

    public SceneObject Target => targetView ?? Owner;

    /// <summary>Where it hangs when nobody points at it.</summary>
    internal SceneObject? HomeScreen => lent is null ? Target.Parent : lent.Home;

    public int CurrentValue
    {
        get => currentValue;
        set
        {
            if (currentValue == value) return;
            currentValue = value;
            if (extraCondition) Guide?.CompleteTutorialStageState(this, force: false);
        }
    }

    public int ExtraValue
    {
        get => extraValue;
        set
        {
            if (!TakesPart) return;
            extraValue = value;
            var wasRegistered = registerSuccess;

            // While a list is being made, its first row must not be lifted from among the others.
            if (isInit && Owner.ActiveInScene) Register();
            CheckExtraCondition();
            if (!wasRegistered) return;
            if (isConditionTutorial) Guide?.RefreshConditionTutorialState(this);
            else Guide?.RefreshTutorialStageState(this);
        }
    }

    public KPICompleteFunction CompleteFunction
    {
        set
        {
            completeFunc = value;
            CheckExtraCondition();
        }
    }

    public string Content
    {
        get => content;
        set
        {
            content = value;
            if (contentText is not null && value.Length > 0) contentText.Text = value;
        }
    }

    public bool EnableTutorial
    {
        get => isPointed;
        set
        {
            if (isPointed == value) return;
            isPointed = value;
            foreach (var target in trueTargets) target.Active = value;
            foreach (var target in falseTargets) target.Active = !value;
            if (disableTutorialView || enableHightLight) return;
            if (value) Lift();
            else PutBack();
            if (UseTransparentMask) Guide?.EnableTransparenMask(value);
        }
    }

    public bool EnableHightLight
    {
        get => enableHightLight;
        set
        {
            if (!enableHightLight || value == lent is not null) return;
            if (!value)
            {
                PutBack();
                return;
            }

            if (Guide is not { } guide || Owner.Parent is not { } parent) return;
            lent = new LentWidget(Owner, parent);
            guide.SetEnableInputMask(true);
            guide.SetPositionIgnoreHand(guide.TransformPosition(Owner.WorldPosition, canvasCamera), Owner, beforeContent: true, updateSibling: true);
        }
    }

    private static TutorialGuideManagerTRIVO? Guide => Scene.Find<TutorialGuideManagerTRIVO>();

    private bool TakesPart => !onlyApplyFirstChild || pivot is null or { Index: 0 };

    public bool IsSameExtraCondition(int value) => conditioncCheck switch
    {
        ConditionCheck.GreaterEqual => extraValue >= value,
        ConditionCheck.LessEqual => extraValue <= value,
        _ => extraValue == value,
    };

    public void OnPointerClick(PointerEvent pointer) => Guide?.OnPressed(this);

    protected override void OnBind()
    {
        Bind(extraConditionPath, this, nameof(ExtraValue));
        Bind(valuePath, this, nameof(CurrentValue));
    }

    protected override void OnActivate()
    {
        base.OnActivate();
        if (releaseInput) Guide?.SetInputUnlockedHand(false);
        if (isInit) Register();
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (isInit || (onlyApplyFirstChild && waitFrameCount-- > 0)) return;
        isInit = true;
        Register();
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (lent is null || Guide is not { } guide) return;
        if (lent.IsOrphan)
        {
            // The screen was closed under it.
            if (isPointed) EnableTutorial = false;
            else PutBack();
            return;
        }

        // The menu may move below what was lifted from it.
        var place = guide.TransformPosition(lent.HomePosition, canvasCamera);
        if (isPointed) guide.SetPositionData(place, Target);
        else guide.SetPositionIgnoreHand(place, Owner, beforeContent: true, updateSibling: false);
    }

    protected override void OnDeactivate()
    {
        if (registerSuccess) Guide?.UnRegisterTutorialChildNode(this);
        registerSuccess = false;
        EnableTutorial = false;
        PutBack();
    }

    private void Register()
    {
        if (registerSuccess || !TakesPart || Guide is not { } guide) return;
        registerSuccess = guide.RegisterTutorialChildNode(this);
        if (registerSuccess && setAtFirstSlibiling && pivot is { Parent: { } list })
        {
            list.Position = Vector3.Zero;
            pivot.Index = 0;
        }

        CheckExtraCondition();
    }

    private void CheckExtraCondition() => extraCondition = extraConditionPath is null || completeFunc switch
    {
        KPICompleteFunction.Less => extraValue < ExtraConditionValue,
        KPICompleteFunction.LessEqual => extraValue <= ExtraConditionValue,
        KPICompleteFunction.Greater => extraValue > ExtraConditionValue,
        KPICompleteFunction.GreaterEqual => extraValue >= ExtraConditionValue,
        KPICompleteFunction.Equal => extraValue == ExtraConditionValue,
        KPICompleteFunction.NotEqual => extraValue != ExtraConditionValue,
        KPICompleteFunction.Always => true,
        _ => false,
    };

    private void Lift()
    {
        if (Guide is not { } guide || Target is not { Parent: { } parent } target) return;

        // The others of its list keep their places.
        if ((pivot ?? parent).Get<Arranger>() is { Enabled: true } arranger)
        {
            arranger.Arrange();
            arranger.Enabled = false;
            paused = arranger;
        }

        lent = new LentWidget(target, parent);
        if (target.Get<KeyStart>() is null) lentStart = target.Add(new KeyStart());
        guide.SetPositionData(guide.TransformPosition(target.WorldPosition, canvasCamera), target);
    }

    private void PutBack()
    {
        if (lent is not { } widget) return;
        lent = null;
        lentStart?.Destroy();
        lentStart = null;
        if (enableHightLight) Guide?.SetEnableInputMask(false);
        else Guide?.DisableHand();
        widget.PutBack();
        if (paused.Value is { } arranger) arranger.Enabled = true;
        paused = default;
    }
}
