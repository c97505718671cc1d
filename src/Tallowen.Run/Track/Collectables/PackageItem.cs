namespace Tallowen.Run.Track.Collectables;

/// <summary>A riddle in the road: the run waits while the player answers it. Not in runs without end.</summary>
public sealed class PackageItem : CollectableItem
{
    public override void ActiveInstance()
    {
        if (LevelManager.IsEndless) Owner.Active = false;
        else base.ActiveInstance();
    }

    protected override void CollectionAction()
    {
        if (GameData.Instance is { } run && run.CheckPackageValid())
        {
            run.CollectPackage();
            if (run.HasPlayer && PutQuestionViewModel.Instance is { } board)
            {
                SetPause(true);
                board.EnterQuestionBoard(static () => SetPause(false));
            }
        }

        Kill();
    }

    private static void SetPause(bool isPaused)
    {
        GameResumeViewModel.Instance?.lockPause = isPaused;
        if (GameGUIInstance.Instance?.pauseButton is { } button) button.Active = !isPaused;
        LevelStateMachine.GetInstance()?.ChangeState(isPaused ? LevelStateMachine.Pause : LevelStateMachine.Normal);
    }
}
