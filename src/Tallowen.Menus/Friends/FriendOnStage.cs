namespace Tallowen.Menus.Friends;

/// <summary>The best of the player's friends stands across the cup, as the hero whose face he has chosen.</summary>
public sealed class FriendOnStage : Component
{
    private static readonly Vector3 Place = new(0.72f, 0, 0.05f);

    private SceneObject? figure;
    private string shown = "";

    protected override void OnUpdate(in FrameTime time)
    {
        // The list arrives, is sorted and is pushed anew while the screen is open.
        var face = GameStateManager.Instance.FriendItemList is [var best, ..] ? best.PlayerIcon : "";
        if (face == shown) return;
        Leave();
        shown = face;
        if (face.Length == 0 || MenuStage.Instance is not { } stage) return;
        var heroes = BagManager.Instance.CharacterItemList;
        var hero = heroes.FirstOrDefault(hero => hero.IconName == face) ?? heroes[0];
        var recipe = BagManager.Instance.CreateDefaultConfig(hero);
        recipe.Set(CharacterElementType.WeaponSL, "");
        recipe.Set(CharacterElementType.WeaponSR, "");
        figure = FigureRig.Build("Friend", hero.IsFemale, CharacterBuilder.BuilderAnimatorType.MainMenu, StageAnimator.Hero, Layers.Stage);
        (figure.Position, figure.Angles) = (Place, new(0, 196, 0));
        stage.Owner.Hang(figure);
        figure.Get<CharacterBuilder>()!.Build(recipe);
        figure.Get<Animator>()!.SetTrigger(StageAnimator.PlayPersonality);
    }

    protected override void OnDeactivate() => Leave();

    private void Leave()
    {
        figure?.Destroy();
        (figure, shown) = (null, "");
    }
}
