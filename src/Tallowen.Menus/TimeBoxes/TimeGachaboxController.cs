namespace Tallowen.Menus.TimeBoxes;

/// <summary>Opens one chest in the light, and tells when a thing comes out and when the chest waits again.</summary>
public sealed class TimeGachaboxController : Component
{
    private static readonly Log Log = new(typeof(TimeGachaboxController));
    private static readonly int Start = Hash.Of("Start"), Click = Hash.Of("Click"), Idle = Hash.Of("Idle"), Pop = Hash.Of("Pop");

    /// <summary>Watches the chest.</summary>
    public required AnimatorStateController stateController;

    /// <summary>Watches what comes out.</summary>
    public required AnimatorStateController rewardStateController;
    public required Animator itemAnimator;
    public required Animator rewardAnimator;
    public required ParticleEffect startOpenFx;
    public required ParticleEffect clickOpenFx;
    public required ParticleEffect idleFx;
    public required ParticleEffect openIdleFx;
    public bool enableDebug;

    /// <summary>A thing has left the chest.</summary>
    public event Action? ShowRewardItem;

    /// <summary>It may be opened again.</summary>
    public event Action? OpenGachaboxComplete;

    /// <summary>The lid is still down.</summary>
    public bool FirstOpenGachabox { get; private set; } = true;

    public void OpenGachabox()
    {
        var isFirst = FirstOpenGachabox;
        FirstOpenGachabox = false;
        if (!isFirst) rewardAnimator.SetTrigger("Reset");
        itemAnimator.SetTrigger("Click");
        StartRoutine(Open(isFirst));
    }

    protected override void OnStart()
    {
        foreach (var tag in (ReadOnlySpan<int>)[Start, Click, Idle]) stateController.BindTagLayer(tag, 0);
        rewardStateController.BindTagLayer(Pop, 0);
    }

    protected override void OnActivate()
    {
        startOpenFx.Stop();
        clickOpenFx.Stop();
        openIdleFx.Stop();
        idleFx.Play();
        FirstOpenGachabox = true;
    }

    protected override void OnDeactivate()
    {
        foreach (var effect in (ReadOnlySpan<ParticleEffect>)[startOpenFx, clickOpenFx, idleFx, openIdleFx]) effect.Stop();
    }

    protected override void OnDestroy() => (ShowRewardItem, OpenGachaboxComplete) = (null, null);

    private IEnumerator<Wait> Open(bool isFirst)
    {
        if (enableDebug) Log.Info(isFirst ? "StartOpenAsync" : "ClickOpenAsync");
        if (isFirst)
        {
            startOpenFx.Play();
            openIdleFx.Play();
        }

        // A long frame may jump over the end of a movement: being in the next one counts as well.
        var opening = isFirst ? Start : Click;
        while (!stateController.IsIn(opening)) yield return Wait.Frame;
        while (stateController.IsIn(opening) && !stateController.CheckAnimatorStateTime(opening, 0.9f)) yield return Wait.Frame;
        if (isFirst) idleFx.Stop();
        clickOpenFx.Play();
        rewardAnimator.SetTrigger("Show");
        ShowRewardItem?.Invoke();
        while (!rewardStateController.CheckAnimatorStateTime(Pop, 0.9f)) yield return Wait.Frame;
        while (!stateController.CheckAnimatorStateTime(Idle, 0.1f)) yield return Wait.Frame;
        OpenGachaboxComplete?.Invoke();
    }
}
