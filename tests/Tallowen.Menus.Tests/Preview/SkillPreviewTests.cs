/*
 * Drives the skill preview stage from the menu: a preview is started, simulated time passes, and
 * the state of the extras in enemyPoint is read at chosen moments. A performance repeats, so an
 * extra that has gone must come back later, and the waits of 4.5, 1 and 2 seconds pick the moments
 * between. Closing the box has to bring the stage back to rest, since the next preview uses the
 * same instance.
 */
namespace Tallowen.Menus.Tests.Preview;

public sealed class SkillPreviewTests
{
    [Fact]
    public void Shots_send_an_extra_away_until_the_next_performance_and_closing_the_box_ends_it_once()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var stage = SkillPreviewController.Instance!;
        var ends = 0;
        stage.PreviewNormalAttack(1, "WP_Spout_1", flag: true, attackLevel: 1, isDoubleHand: false, () => ends++);
        game.Seconds(4.5f);
        Assert.Equal([true, false, true], stage.enemyPoint.Select(static extra => extra.Owner.Active));

        game.Seconds(1);
        Assert.All(stage.enemyPoint, static extra => Assert.True(extra.Owner.Active));

        MessageBoxManager.Instance!.Close(ScreenStates.SkillPreviewMessageBox, isCallback: true);
        game.Seconds(1);
        // The callback, the idle state and the empty freeNode are compared together: ending twice
        // would give 2, and anything left below freeNode would remain for the next preview.
        Assert.Equal((1, SkillPreviewController.PreviewState.Idle, 0), (ends, stage.State, stage.freeNode.Children.Count));
        Assert.False(stage.previewCamera.Owner.Active);
    }

    [Fact]
    public void A_skill_takes_all_extras_along_and_is_performed_again()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        var stage = SkillPreviewController.Instance!;
        foreach (var hero in BagManager.Instance.CharacterItemList)
        {
            stage.PreviewSkill(hero, "WP_Spout_1", hero.ActiveSkill.TemplateName, flag: true, isDoubleHand: false);
            game.Seconds(2);
            Assert.All(stage.enemyPoint, static extra => Assert.True(extra.IsDead || !extra.Owner.Active));
            game.Seconds(2);
            Assert.Contains(stage.enemyPoint, static extra => extra.Owner.Active);
            // The call without a hero and with flag false ends the preview, and within 20 frames
            // its box must be gone before the next hero begins.
            stage.PreviewSkill(null, "", "", flag: false, isDoubleHand: false);
            game.Frames(20);
            Assert.False(ScreenManagerEx.Instance!.IsPanelOpened(ScreenStates.SkillPreviewMessageBox));
        }
    }
}
