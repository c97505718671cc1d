namespace Tallowen.Menus.Tests.Stage;

public sealed class MenuStageTests
{
    [Fact]
    public void The_players_hero_stands_there_with_his_pets_and_shows_a_new_hat_at_once()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        game.Frames(5);
        var stage = CharacterCustomManager.GetInstance()!;
        var figure = stage.characterBuilder;
        Assert.Equal(BagManager.Instance.CurrentCharacterItem!.AssetName, figure.GetInstance(CharacterElementType.Body)!.loadedModelName);
        Assert.Equal(BagManager.Instance.CurrentPetItem!.AssetName, Assert.Single(stage.rightPetPoint.Children).Name);

        stage.ChangeModel(CustomizationPosition.Hat, "Hat_Crown");
        game.Frames(3);
        Assert.Equal("Hat_Crown", figure.GetInstance(CharacterElementType.Hat)!.loadedModelName);

        stage.ChangeToDefault(CustomizationPosition.Hat);
        game.Frames(3);
        Assert.Equal(BagManager.Instance.HeadAccessoryItem?.AssetName ?? "", figure.GetInstance(CharacterElementType.Hat)!.loadedModelName);
    }

    [Fact]
    public void A_tap_makes_him_laugh_and_a_drag_turns_him()
    {
        using var game = HeadlessGame.AtMenu(Saves.Rich);
        game.Seconds(3);
        var stage = CharacterCustomManager.GetInstance()!;
        var moves = stage.characterBuilder.Owner.Get<Animator>()!;
        var middle = MenuStage.Instance!.camera.ToCanvas(new(0, 1, 0));

        game.Tap(middle.X, middle.Y);
        game.Seconds(0.3f);
        Assert.Equal(StageAnimator.Click, moves.StateOf(0));

        var before = stage.characterModelPoint.Forward;
        game.Drag(new(middle.X, middle.Y), new(middle.X + 200, middle.Y));
        Assert.True(Vector3.Dot(before, stage.characterModelPoint.Forward) < 0.9f);
    }

    [Fact]
    public void A_locked_hero_of_the_other_rig_can_be_tried_and_leaves_no_trace()
    {
        using var game = HeadlessGame.AtMenu(Saves.NewPlayer);
        var stage = CharacterCustomManager.GetInstance()!;
        var guest = BagManager.Instance.CharacterItemList.First(static hero => hero.IsFemale);

        stage.Rebuild(BagManager.Instance.CreateDefaultConfig(guest), guest);
        game.Frames(3);
        Assert.True(stage.femaleCharacterBuilder.Owner.ActiveInScene);
        Assert.False(stage.characterBuilder.Owner.ActiveInScene);

        stage.RebuildCharacterModel();
        game.Frames(3);
        Assert.False(stage.femaleCharacterBuilder.Owner.ActiveInScene);
        Assert.Equal(BagManager.Instance.CurrentCharacterItem!.AssetName, stage.characterBuilder.GetInstance(CharacterElementType.Body)!.loadedModelName);
    }
}
