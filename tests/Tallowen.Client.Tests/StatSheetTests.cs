namespace Tallowen.Client.Tests;

public sealed class StatSheetTests
{
    [Fact]
    public void A_copy_changes_alone()
    {
        var sheet = new GameDataSourceModel();
        var run = sheet.Clone();
        run.SetFloatParameter(5, ModifyDataType.BoostExtraDuration);
        run.SetFloatParameter(5, (ModifyDataType)99);
        Assert.False(sheet.CheckHasAbility(ModifyDataType.BoostExtraDuration, out _));
        Assert.Equal(0, run.GetFloatParameter((ModifyDataType)99));
        sheet.CopyClone(run);
        Assert.Equal(5, sheet.GetFloatParameter(ModifyDataType.BoostExtraDuration));
    }

    [Theory]
    [InlineData(1.6f, 0.5f, 2f)]
    [InlineData(1f, -3f, 0f)]
    public void The_shown_score_factor_is_round(float scale, float extra, float shown)
    {
        var sheet = new GameDataSourceModel { ScoreScale = scale };
        var told = new List<string?>();
        sheet.PropertyChanged += (_, name) => told.Add(name);
        sheet.AddFloatParameter(extra, ModifyDataType.StatisticExtraScoreScale);
        Assert.Equal(shown, sheet.ViewScoreScale);
        Assert.Equal([nameof(sheet.ViewScoreScale)], told);
    }
}
