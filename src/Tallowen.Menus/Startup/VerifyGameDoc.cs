using Tallowen.Data.Saves;

namespace Tallowen.Menus.Startup;

/// <summary>Looks at the saves before the game opens them: those of a later version are left alone, and the game ends.</summary>
public sealed class VerifyGameDoc : Component, ITask
{
    public string messageBoxName = "MessageBoxYesNoPanel";

    private static readonly Log Log = new(typeof(VerifyGameDoc));

    public float Progress => IsDone ? 1 : 0;

    public bool IsDone { get; private set; }

    public void StartTask()
    {
        if (new SaveCheck(Application.DataFolder, Application.InstallationId).Run()) IsDone = true;
        else Refuse();
    }

    private void Refuse()
    {
        if (IMessageBoxes.Instance is not { } boxes)
        {
            Log.Error("The saves are of a later version of the game");
            Application.Quit();
            return;
        }

        boxes.Open(messageBoxName, new MessageBoxArgs
        {
            titleText = "版本错误",
            messageText = "游戏低版本不能使用高版本存档！",
            yesText = "确定",
            resultCallback = result =>
            {
                if (result == MessageBoxResult.Yes) Application.Quit();
                IMessageBoxes.Instance?.Close(messageBoxName, isCallback: true);
            },
        });
    }
}
