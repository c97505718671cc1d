/*
 * Covers the screen with a clear picture that takes the pointer, and keeps everything visible in
 * its child panel, Seen. Only that panel carries the delaying animator, so the blocking doesn't
 * wait for the showing. Derived boxes supply the name and the text line, and CupRow recolours the
 * cups.
 */
namespace Tallowen.Menus.Boxes;

/// <summary>Holds all clicks back at once, but is only seen when the answer takes a while: otherwise every request would flash.</summary>
public abstract class WaitingBox : StackScreen
{
    /// <summary>
    /// CupRow counts the children itself, so it follows this number. The row must still fit its 600
    /// width: five cells with gaps take 5 * 78 + 4 * 9 = 426.
    /// </summary>
    private const int Cups = 5;

    private static readonly AnimatorController Late = new(new AnimatorLayer(
        "Late", new AnimatorState("Seen", new("0.6 once\n. a 0:-1 .66:-1 1:0", "SeenLate"))));

    public override IReadOnlyList<string> Scenes => [ScreenStack.MainMenu, StatisticScene.SceneName, EndlessStatisticScene.SceneName];

    protected abstract string Text { get; }

    public override Widget Build() => new Picture
    {
        Color = Color.Clear,
        TakesPointer = true,
        Children =
        [
            new Panel("Seen")
            {
                // The delay runs on real time, as the cups do, so both keep the same clock.
                Components = [new Group(), new Animator { controller = Late, useRealTime = true }],
                Children =
                [
                    Parts.Shade(),
                    new Picture("Kettle")
                    {
                        Sprite = "Icon_PET_Kettle", Place = Place.Center(300, 300, y: 75), Components = [new Breathe { amount = 0.04f, rate = 1 }],
                    },
                    new Row("Cups")
                    {
                        CellSize = new(78), Spacing = 9, Align = 0.5f, Place = Place.Center(600, 78, y: -114), Components = [new CupRow()],
                        Children = [.. Enumerable.Range(1, Cups).Select(static number => new Picture($"Cup{number}") { Sprite = "Icon_tili" })],
                    },
                    new Label("Text") { Text = Text, Size = 48, Place = Place.Center(900, 72, y: -210) },
                ],
            },
        ],
    };
}
