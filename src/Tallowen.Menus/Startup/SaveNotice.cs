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
            SaveTrouble.NotKept => ("存不下来", "进度现在存不进硬盘：可能是满了，也可能是存档文件夹不让写。腾出地方，游戏会接着存。"),
            SaveTrouble.NoFolder => ("存不下来", "存档文件夹打不开，这次跑的都记不下来。查查文件夹的权限，再重开游戏；以前的进度没动。"),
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
