/*
 * Checks that selecting and equipping a minion each move a single mark through the list.
 */
namespace Tallowen.Shelf.Tests.Menus;

public sealed class MinionTests
{
    [Fact]
    public void One_minion_is_selected_and_one_goes_along()
    {
        using var scene = new HeadlessScene();
        var menu = scene.Add(new ChooseMinionViewModel());
        scene.Frames(1);
        var (first, last) = (menu.MinionItemList[0], menu.MinionItemList[^1]);
        var changes = 0;
        menu.CurrentMinionInfo.AnimatePanelEvent.SetEvent += () => changes++;
        Assert.True(first.Selected && first.Name.Length > 0);

        last.SelectCommand!.Execute();
        // Selecting the same minion again must not play the panel's animation a second time, so
        // changes stays at 1.
        last.SelectCommand.Execute();
        // The command sits on the info panel, yet it must also mark the selected list item.
        menu.CurrentMinionInfo.EquipCommand!.Execute();

        Assert.Equal(1, changes);
        Assert.Equal([last], menu.MinionItemList.Where(static item => item.Selected));
        Assert.Equal([last], menu.MinionItemList.Where(static item => item.Equipped));
        Assert.Equal((last.Name, true), (menu.CurrentMinionInfo.Name, menu.CurrentMinionInfo.Equipped));
    }
}
