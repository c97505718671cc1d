using Tallowen.Engine.Art;
using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Menus.Rewards;

/// <summary>A small card beside a cell: what it is and what it is good for. A tap anywhere puts it away.</summary>
public sealed class ItemInfoBox : ScreenDefinition<ItemInfoViewModel>
{
    /// <summary>Points from the card at the cell.</summary>
    public static readonly Painting Tip = new(
        "Ui_CardTip", 72, 48, static brush => brush.Fill("M36 0 L72 48 H0 Z", "#4A2E86").Fill("M36 12 L63 48 H9 Z", "#FFFFFF"));

    public override string Name => ScreenStates.ItemInfoMessageBox;

    /// <summary>As if a cell with food for pets had been tapped.</summary>
    public override void Try()
    {
        new RewardItemModel(new Reward { ItemType = ItemType.Fragment, ItemID = "PetFood_Small", Amount = 3 }).ShowRewardDetailCommand?.Execute();
        base.Try();
    }

    public override Widget Build() => new Button("Away")
    {
        Click = Model.At(m => m.ExitCommand),
        Components = [new KeyStart()],
        Children =
        [
            new Panel("Card")
            {
                Skin = Skin.Paper,
                Radius = 36,
                Place = Place.Center(570, 234),
                Components = [new Pop { onAppear = true, amount = 0.08f, seconds = 0.12f }, new Registration()],
                Children =
                [
                    new Panel("Tips")
                    {
                        Components = [new RectTransformBinder { anchoredPositionPath = Model.At(m => m.TipOffset) }],
                        Children =
                        [
                            new Picture("Up") { Sprite = Tip.Name, Visible = Model.At(m => m.IsBelow), Place = Place.At(0.5f, 1, 0, 28, 54, 36) },
                            new Picture("Down")
                            {
                                Sprite = Tip.Name, Tilt = 180, Visible = Model.At(m => m.IsBelow).Is(false),
                                Place = Place.At(0.5f, 0, 0, -10, 54, 36) with { Pivot = new(0.5f) },
                            },
                        ],
                    },
                    new Picture("Glow") { Sprite = "Ui_Glow", Visible = Model.At(m => m.IsShowBG), Place = Place.At(0, 0.5f, 12, 0, 186, 186) },
                    new Picture("IconBG") { Sprite = Model.At(m => m.IconBGName), Place = Place.At(0, 0.5f, 12, 0, 186, 186) },
                    new Picture("Icon") { Sprite = Model.At(m => m.IconName), Place = Place.At(0, 0.5f, 24, 0, 162, 162) },
                    new Label("Name")
                    {
                        Text = Model.At(m => m.ItemName), Size = 45, Ink = Ink.Plain,
                        Align = TextAlign.Left, Place = Place.UpperLeft(204, 24, 342, 60),
                    },
                    new Label("Text")
                    {
                        Text = Model.At(m => m.ItemDesc), Size = 34, Ink = Ink.Plain,
                        Align = TextAlign.Left, Wraps = true, Place = Place.UpperLeft(204, 87, 342, 126),
                    },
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
