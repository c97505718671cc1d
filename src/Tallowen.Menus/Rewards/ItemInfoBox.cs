namespace Tallowen.Menus.Rewards;

/// <summary>A small card beside a cell: what it is and what it is good for. A tap anywhere puts it away.</summary>
public sealed class ItemInfoBox : ScreenDefinition<ItemInfoViewModel>
{
    public override string Name => ScreenStates.ItemInfoMessageBox;

    public override Widget Build() => new Button("Away")
    {
        Click = Model.At(m => m.ExitCommand),
        Children =
        [
            new Panel("Card")
            {
                Skin = Skin.Paper,
                Radius = 36,
                Place = Place.Center(570, 234),
                Components = [new Pop { onAppear = true, amount = 0.08f, seconds = 0.2f }, new Registration()],
                Children =
                [
                    new Picture("Glow") { Sprite = "Ui_Glow", Visible = Model.At(m => m.IsShowBG), Place = Place.At(0, 0.5f, 12, 0, 186, 186) },
                    new Picture("IconBG") { Sprite = Model.At(m => m.IconBGName), Place = Place.At(0, 0.5f, 12, 0, 186, 186) },
                    new Picture("Icon") { Sprite = Model.At(m => m.IconName), Place = Place.At(0, 0.5f, 24, 0, 162, 162) },
                    new Label("Name") { Text = Model.At(m => m.ItemName), Size = 45, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(204, 24, 342, 60) },
                    new Label("Text") { Text = Model.At(m => m.ItemDesc), Size = 34, Ink = Ink.Plain, Align = TextAlign.Left, Wraps = true, Place = Place.UpperLeft(204, 87, 342, 126) },
                ],
            },
        ],
    };

    /// <summary>Tells the model which panel to move.</summary>
    private sealed class Registration : Component
    {
        protected override void OnCreate() => Scene.Find<ItemInfoViewModel>()?.ItemTransform = Owner.Rect;
    }
}
