/*
 * Checks that the story map opens at the node of the level played last. CacheLevelID picks one of
 * three views and a node in it, and the assist scrolls there once the screen runs.
 */
using Tallowen.Menus.Tests.Startup;

namespace Tallowen.Shelf.Tests.Menus;

public sealed class LevelScrollTests
{
    /// <summary>
    /// Levels 13 and 36 are the first and last of their twelve, so the view stops at an end. Level
    /// 18 is the sixth: its node is at 100 + 5 * 220 = 1200, the middle of the 2400 long map, hence
    /// 0.5.
    /// </summary>
    [Theory]
    [InlineData(13, 0)]
    [InlineData(18, 0.5f)]
    [InlineData(36, 1)]
    public void A_tall_map_scrolls_to_the_episode_played_last(int level, float position)
    {
        using var game = LoginGame.Begun();
        PlayerCharacter.Instance.PlayerMsg!.CacheLevelID = level;
        var screen = game.Add(new SceneObject("Screen") { Components = [new Canvas(), new PointerInput()] });
        var views = Enumerable.Range(0, 3).Select(number => screen.Hang(
            new ScrollView($"View{number}") { Length = 2400, HidesBar = true, Place = Place.Center(800, 600) }.Build()).Get<UIScrollRect>()!).ToArray();
        var head = screen.Hang(new Picture("Head") { Place = Place.Center(60, 60) }.Build());
        var (up, down) = (Button("Up"), Button("Down"));
        var map = CanvasData.Cut(800, 2400, 600, [.. Enumerable.Range(0, 12).Select(static episode =>
            new CanvasData.Node(episode, StoryCanvases.LevelNode, new(400, 100 + (episode * 220)), new(100, 100), NodeMetadata.OfLevel(episode)))]);
        screen.Add(new UILevelScrollAssist
        {
            canvasDataList = [map, map, map], swordLegendScroll = views[0], barracksScroll = views[1],
            dragonValleyScroll = views[2], followHead = head.Rect!, playerHeadRenderer = head.Get<Graphic>()!,
            topButton = up, bottomButton = down,
        });
        // Gives the scroll time to finish before the position is read.
        game.Seconds(2.2f);
        // Twelve levels belong to a view, so 13 to 24 are in the second and 25 to 36 in the third.
        var view = views[level > 24 ? 2 : 1];
        Assert.Equal(position, view.VerticalNormalizedPosition, 0.02f);
        Assert.Equal((false, false), (up.Owner.Active, down.Owner.Active));

        ButtonControl Button(string name) => screen.Hang(new Button(name) { Caption = name, Place = Place.At(0, 0) }.Build()).Get<ButtonControl>()!;
    }
}
