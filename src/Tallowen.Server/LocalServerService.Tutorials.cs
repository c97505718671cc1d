namespace Tallowen.Server;

// How far the player has been shown around.
public sealed partial class LocalServerService
{
    public void SetTutorialState(int state)
    {
        player.TutorialState = state;
        SavePlayer();
        Client.RaiseReplySetTutorialStateEvent(TutorialResult.Success, player.TutorialState);
    }

    public void GetTutorialState() => Client.RaiseReplyGetTutorialStateEvent(TutorialResult.Success, player.TutorialState);

    /// <summary>Reaches the disk with the next save of the player.</summary>
    public void SetTriggerTutorialState(uint triggerState)
    {
        player.TriggerTutorialState = triggerState;
        Client.RaiseReplySetTriggerTutorialStateEvent(TutorialResult.Success, player.TriggerTutorialState);
    }

    public void GetTriggerTutorialState() => Client.RaiseReplyGetTriggerTutorialStateEvent(player.TriggerTutorialState);

    /// <summary>Never goes back.</summary>
    public void SetLevelTutorialState(int state)
    {
        var isProgress = state >= player.LevelTutorialState;
        if (isProgress)
        {
            player.LevelTutorialState = state;
            SavePlayer();
        }

        Client.RaiseReplySetLevelTutorialStateEvent(isProgress ? TutorialResult.Success : TutorialResult.Fail, player.LevelTutorialState);
    }

    public void GetLevelTutorialState() => Client.RaiseReplyGetLevelTutorialStateEvent(TutorialResult.Success, player.LevelTutorialState);
}
