namespace Tallowen.Run.Player.Outfit;

/// <summary>Lets a figure do something now and then while nobody asks it to, and at a touch.</summary>
public sealed class AutoAnimate : Component, IPointerClick
{
    public float startTime = 12;

    /// <summary>Seconds of waiting between two tricks, and what chance adds to them.</summary>
    public float rate = 15;
    public Vector2 randomRate = new(0, 5);

    /// <summary>A figure that changes with a movement of its own doesn't begin with a trick.</summary>
    public string changeModeltriggerName = "";
    public IReadOnlyList<string> triggerNames = [];
    public Animator? anim;
    public bool randomTrigger;

    /// <summary>The hero's menu is told when he talks.</summary>
    public bool enableTalkView;

    /// <summary>Runs along, and has nothing to do with menus.</summary>
    public bool inGamePet;

    private float duration;
    private bool cancelRepeat;
    private int triggerIndex;
    private float runningTimeRate;
    private string previousTag = "";

    /// <summary>Begins to wait anew.</summary>
    public void ResetAutoAnimate()
    {
        anim ??= Owner.Get<Animator>();
        if (changeModeltriggerName.Length == 0) AnimateAction();
        duration = 0;
    }

    public void ResetAutoAnimate(string[] triggerNames, float startTime, float repeatRate)
    {
        (this.triggerNames, this.startTime, rate) = (triggerNames, startTime, repeatRate);
        duration = 0;
        cancelRepeat = false;
    }

    public void CancelInvokeAutoAnimate() => cancelRepeat = true;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (anim is not null && anim.TagOf(0) != StageAnimator.Idle) return;
        duration = 0;
        AnimateAction();
    }

    /// <summary>A pet in a run has no time for tricks.</summary>
    public void RunAlong()
    {
        inGamePet = true;
        anim?.Play(StageAnimator.Run);
    }

    protected override void OnActivate()
    {
        anim ??= Owner.Get<Animator>();
        duration = 0;
        cancelRepeat = false;
        runningTimeRate = NextRate();
        if (inGamePet) RunAlong();
        else if (IMenuStage.Instance is { } stage) enableTalkView = !stage.StatisticMode;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (cancelRepeat || anim is null) return;
        var tag = anim.TagOf(0);
        if (tag != previousTag && enableTalkView && (tag == StageAnimator.Talk || previousTag == StageAnimator.Talk) && ITalkView.Instance is { } view)
            view.EnableTalkView = tag == StageAnimator.Talk;
        previousTag = tag;
        if (tag != StageAnimator.Idle) return;
        duration += time.Delta;
        if (duration <= runningTimeRate) return;
        AnimateAction();
        duration = 0;
    }

    private float NextRate() => rate + Rng.Looks.Between(randomRate.X, randomRate.Y);

    private void AnimateAction()
    {
        runningTimeRate = NextRate();
        if (triggerNames.Count == 0) return;
        var trigger = triggerNames[randomTrigger ? Rng.Looks.Next(triggerNames.Count) : triggerIndex % triggerNames.Count];
        if (!randomTrigger) triggerIndex = (triggerIndex + 1) % triggerNames.Count;
        if (trigger.Length > 0) anim?.SetTrigger(trigger);
    }
}
