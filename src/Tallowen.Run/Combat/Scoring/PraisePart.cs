/*
 * Hangs a hidden praise panel under the HUD's "Screen" and ties it to the values that
 * PerfectAttackController publishes under its BindName. Nothing here runs per hit: the
 * controller's properties change, and the bindings show, hide and fill the labels.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Run.Combat.Scoring;

/// <summary>The bubble beside the road that praises a perfect hit, with its score and how many have followed each other.</summary>
public sealed class PraisePart : IRunPart
{
    private static readonly Source<PerfectAttackController> Perfect = new(PerfectAttackController.BindName);

    /// <summary>
    /// The second fill lies over the first and 8 units inside it at the sides (12 to 188 against 4
    /// to 196), which leaves the dark rim; swapped, the rim colour would cover the bubble.
    /// </summary>
    public static readonly Painting Bubble = new("Perfect_Bubble", 200, 150, static b => b
        .Fill("M22 8 L178 8 Q196 8 196 26 L196 92 Q196 110 178 110 L92 110 L58 144 L60 110 L22 110 Q4 110 4 92 L4 26 Q4 8 22 8 Z", "#2E1570")
        .Fill(
            "M26 16 L174 16 Q188 16 188 30 L188 88 Q188 102 174 102 L86 102 L68 122 L69 102 L26 102 Q12 102 12 88 L12 30 Q12 16 26 16 Z",
            "#C9A0FF", "#8A55EE"));

    public IEnumerable<SceneObject> Build(RunPlan run)
    {
        // "Screen" must exist in the HUD by now. With the controller's defaults a first perfect
        // hit shows +100 and no row, the next +150 and x2, since the score is reckoned before the
        // count rises.
        run.Hud.Find("Screen")!.Hang(new Panel("PerfectHit")
        {
            Visible = Perfect.At(m => m.PerfectDisplayActive),
            Place = Place.At(0, 0.5f, 24, 60, 460, 150),
            Components = [new SlideIn { from = new(-60, -40), seconds = 0.18f }],
            Children =
            [
                new Picture("Bubble")
                {
                    Sprite = Bubble.Name, Place = Place.Left(176),
                    Children = [new Label("Word") { Text = "妙!", Size = 72, Ink = Ink.Gold, Place = Place.Fill(0, 34, 0, 6) }],
                },
                new Label("Score")
                {
                    Text = Perfect.At(m => m.PerfectScore, "+{0:0}"), Visible = Perfect.At(m => m.DisplayScore),
                    Size = 63, Ink = Ink.Gold, Align = TextAlign.Left, Place = Place.Fill(192, 50, 0, 10),
                },
                new Label("Row")
                {
                    Text = Perfect.At(m => m.ComboNumber, "连妙 x{0}"), Visible = Perfect.At(m => m.ComboNumber).As(static count => count > 1),
                    Size = 42, Align = TextAlign.Left, Place = Place.Fill(192, 0, 0, 96),
                },
            ],
        }.Build());
        // Empty, as the panel already hangs in the HUD.
        return [];
    }
}
