namespace Tallowen.Menus.Rewards;

/// <summary>The curtain opens and somebody new stands in the light.</summary>
public sealed class CollectionBox : ScreenDefinition<GeneralRewardPopViewModel>
{
    public override string Name => ScreenStates.CollectionMessageBox;

    public override IReadOnlyList<string> Scenes => [ScreenStack.MainMenu, StatisticScene.SceneName];

    public override void Try()
    {
        if (BagManager.Instance.CurrentCharacterItem is { } hero) GeneralRewardPopViewModel.Instance?.ClaimNewCharacter(hero);
    }

    public override Widget Build() => new Panel("NewItem")
    {
        Children =
        [
            new Picture("Night") { Color = Color.Hex("#1C0F38D8"), TakesPointer = true },
            new Picture("Rays") { Sprite = "Ui_Rays", Color = Color.Hex("#FFD98CC0"), Place = Place.Center(1300, 1300, y: 20) },
            new Picture("Showcase") { Texture = PopCharacterController.Picture, Visible = Model.At(m => m.HasModel), Components = [new ShowcaseView()] },
            new Picture("Thing")
            {
                Sprite = Model.At(m => m.IconName), Visible = Model.At(m => m.HasModel).As(static has => !has),
                Place = Place.Center(470, 470, y: 40), Components = [new Pop { onAppear = true, amount = 0.3f, seconds = 0.45f }],
            },
            new Picture("Curtain") { Sprite = "Ui_StageCurtain", KeepsAspect = false },
            new Label("Title")
            {
                Text = Model.At(m => m.Title), Size = 129, Ink = Ink.Hot.Thin,
                Place = Place.At(0.5f, 1, 0, -66, 1000, 170), Components = [new SlideIn { from = new(0, 160) }],
            },
            new Panel("Says")
            {
                Visible = Model.At(m => m.Description).As(static text => text.Length > 0),
                Children = [Parts.Bubble("Words", Model.At(m => m.Description), Place.Center(420, 200, x: 430, y: 150))],
            },
            new Panel("Name")
            {
                Skin = Skin.Cream,
                Radius = 42,
                Visible = Model.At(m => m.Name).As(static text => text.Length > 0),
                Place = Place.At(0.5f, 0, 0, 204, 600, 111),
                Children =
                [
                    new Picture("Grade") { Sprite = Model.At(m => m.GradeIconName), Place = Place.At(0, 0.5f, -36, 6, 192, 150) },
                    new Label("Text") { Text = Model.At(m => m.Name), Size = 75, Ink = Ink.Brown, Place = Place.Fill(110, 6, 20, 0) },
                ],
            },
            Parts.MainButton("Confirm", "好嘞", Place.At(0.5f, 0, 0, 33, 450, 147), Model.At(m => m.ConfirmCommand)),
        ],
    };
}
