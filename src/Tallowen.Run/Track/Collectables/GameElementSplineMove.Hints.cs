namespace Tallowen.Run.Track.Collectables;

/// <content>What the player meets for the first time turns before him, with a text, while the run stands still.</content>
public sealed partial class GameElementSplineMove
{
    /// <summary>The things to show.</summary>
    public IReadOnlyList<(TutorialTrigger Type, Template Item)> config = [];

    /// <summary>They hang below it, before the camera of the flights.</summary>
    public SceneObject? itemParentNode;

    private SceneObject? itemInstanceCache;

    /// <summary>The run waits for the player.</summary>
    public bool IsHintShown { get; private set; }

    public void EnableTutorialItemHint(TutorialTrigger type, string desc)
    {
        if (config.Count == 0 || GameGUIInstance.Instance is not { itemHint: { } panel }) return;
        Hold(true);
        panel.GetBelow<TextGraphic>()!.Text = desc;
        panel.Active = true;
        itemInstanceCache?.Destroy();
        itemInstanceCache = null;
        foreach (var (shown, item) in config)
            if (shown == type) itemInstanceCache = item.Make(parent: itemParentNode);
    }

    public void DisableTutorialItemHint()
    {
        if (!IsHintShown) return;
        GameGUIInstance.Instance?.itemHint?.Active = false;
        itemInstanceCache?.Destroy();
        itemInstanceCache = null;
        Hold(false);
    }

    private void Hold(bool holds)
    {
        IsHintShown = holds;
        TimeController.GetInstance()?.SetTimeScale(TutorialManager.TimeScaleTag, holds ? 0 : 1);
        GameInput.SetEnable(!holds);
        GameResumeViewModel.Instance?.lockPause = holds;
        if (GameGUIInstance.Instance is not { } hud) return;
        hud.pauseButton?.Active = !holds;
        hud.SetEnableEnemyCounterTargets(!holds);
    }
}
