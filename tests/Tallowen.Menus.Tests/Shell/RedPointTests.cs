namespace Tallowen.Menus.Tests.Shell;

public sealed class RedPointTests
{
    [Fact]
    public void A_thing_lights_all_badges_on_the_way_to_it_until_it_is_done()
    {
        using var game = new HeadlessScene();
        var badges = game.Add(MenuRedPoints.Make());
        object first = new(), second = new();
        badges.AddItem(BaseNodeType.StoryLevelTreasureA, first);
        badges.AddItem(BaseNodeType.StoryLevelTreasureA, first);
        badges.AddItem(BaseNodeType.StoryLevelTreasureB, second);
        Assert.Equal((true, true, true, false), (badges.StoryLevelTreasureA, badges.StoryLevelTabA, badges.StoryLevelIcon, badges.StoryLevelTabC));
        badges.RemoveItem(BaseNodeType.StoryLevelTreasureA, first);
        badges.RemoveItem(BaseNodeType.StoryLevelTreasureA, first);
        Assert.Equal((false, false, true), (badges.StoryLevelTreasureA, badges.StoryLevelTabA, badges.StoryLevelIcon));
        badges.RemoveItem(BaseNodeType.StoryLevelTreasureB, second);
        Assert.False(badges.StoryLevelIcon);
    }
}
