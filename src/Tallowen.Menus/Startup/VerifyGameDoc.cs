using Tallowen.Data.Saves;

namespace Tallowen.Menus.Startup;

/// <summary>Looks at the saves before the game opens them: those of a later version are left alone, and the game ends.</summary>
public sealed class VerifyGameDoc : Component, ITask
{
    public string messageBoxName = ScreenStates.GeneralTextMessagebox;

    public float Progress => IsDone ? 1 : 0;

    public bool IsDone { get; private set; }

    public void StartTask()
    {
        if (new SaveCheck(Application.DataFolder, Application.InstallationId).Run()) IsDone = true;
        else LastNotice.Show(messageBoxName, "版本错误", "游戏低版本不能使用高版本存档！", "The saves are of a later version of the game");
    }
}
