/*
 * Adds two gains half a second apart and checks that one label carries their sum, keeps off the
 * road and leaves the list when its duration is over.
 */
namespace Tallowen.Run.Tests.Hud;

public sealed class ScoreLabelTests
{
    [Fact]
    public void Gains_add_up_into_one_label_beside_the_road()
    {
        using var run = HeadlessRun.On("middle  ..............................");
        var gains = ScoreAddController.Instance!;
        gains.AddScoreItem(20);
        run.Seconds(0.5f);
        gains.AddScoreItem(30);
        run.Frames(1);
        var label = Assert.Single(gains.ScoreAddItemlist);
        // The road's left edge lies one and a half lanes from the middle, which is X = 0; on the
        // canvas it limits the label's right side.
        var kerb = Camera.Main!.ToCanvas(run.Runner.Owner.WorldPosition with { X = -1.5f * Landscape.Lane });
        Assert.Equal(50, label.Score);
        Assert.True(label.ItemOffsetMax.X <= kerb.X);

        // Who moves up into the place of another has gained nothing.
        run.Seconds(0.8f);
        gains.PopCoinItem(1);
        run.Seconds(0.4f);
        Assert.Equal(Assert.Single(gains.ScoreAddItemlist).ItemOffsetMin.Y, Scene.Named("Pop0")!.Rect!.AnchoredPosition.Y, 1f);
        run.Seconds(gains.itemDuration + 0.1f);
        Assert.Empty(gains.ScoreAddItemlist);
    }
}
