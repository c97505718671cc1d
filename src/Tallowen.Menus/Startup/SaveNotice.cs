using Tallowen.Data.Saves;

namespace Tallowen.Menus.Startup;

/// <summary>Tells the player when his progress can't be kept, or what was kept can't be read.</summary>
public sealed class SaveNotice : Component, IMenuPart
{
    /// <summary>True when there was something to tell: a box is open now.</summary>
    public static bool Tell()
    {
        if (IMessageBoxes.Instance is null) return false;
        var (title, text) = DatabaseService.Instance.TakeTrouble() switch
        {
            SaveTrouble.Unreadable => ("存档坏了", "上次的进度读不出来，只好从第一集重讲。坏掉的存档没删，收在存档文件夹里。"),
            SaveTrouble.Restored => ("存档缺了一页", "有一份存档读不了，已经换上备份。最后做的那件事也许没算进去，其他的都在。"),
            SaveTrouble.NotKept => ("存不下来", "进度现在存不进硬盘：可能是满了，也可能是存档文件夹不让写。腾出地方，游戏会接着存。"),
            SaveTrouble.NoFolder => ("存不下来", "存档文件夹用不了，这次跑的都记不下来。看看硬盘满没满、文件夹让不让写，再重开游戏；以前的进度没动。"),
            _ => ("", ""),
        };
        if (text.Length == 0) return false;
        ScreenStates.PopGeneralTextMessagebox(title, text);
        return true;
    }

    public IEnumerable<SceneObject> Build() => [new(nameof(SaveNotice)) { Components = [new SaveNotice()] }];

    protected override void OnUpdate(in FrameTime time)
    {
        if (MessageBoxManager.Instance is { IsShowing: false }) Tell();
    }
}
