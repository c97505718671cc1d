/*
 * Lays out the window in which the player picks a face and edits his name. The left side shows the
 * chosen face and, when there is one, the player's number with a copy button; the right side holds
 * the grid of faces, the name field and a button that runs ChangeNameCommand. The screen keeps no
 * state itself: values and commands are bound to PlayerChangeAvaterViewModel, and each face in the
 * grid to its own item.
 */
namespace Tallowen.Menus.Profile;

/// <summary>The player's own card: his face, his name and his number.</summary>
public sealed class PlayerInfoBox : ScreenDefinition<PlayerChangeAvaterViewModel>
{
    /// <summary>
    /// Used only inside FaceCell, once for each entry of ItemModelList.
    /// </summary>
    private static readonly Source<PlayerAvaterItemModel> Face = new();

    public override string Name => ScreenStates.PlayerInfoMessageBox;

    /// <summary>
    /// Submitting the name field and pressing the confirm button run the same ConfirmCommand, so a
    /// rule added there holds for both ways. The grid's 700 by 340 takes four faces across (4 × 156
    /// + 3 × 20 = 684) and two down (332).
    /// </summary>
    public override Widget Build() => new Panel("Card")
    {
        Children =
        [
            Parts.Shade(),
            Parts.ClosableWindow(
                "Window",
                "我的茶牌",
                Model.At(m => m.CloseCommand),
                Place.Center(1240, 780),
                new Panel("Chosen")
                {
                    Skin = Skin.Violet with { IsGlossy = false },
                    Radius = 44,
                    Place = Place.UpperLeft(24, 34, 400, 400),
                    Children =
                    [
                        new Picture("Glow") { Sprite = "Ui_Glow", Place = Place.Center(360, 360) },
                        new Picture("Face") { Sprite = Model.At(m => m.ChosenIcon), Place = Place.Center(364, 364) },
                    ],
                },
                new Panel("ID")
                {
                    Visible = Model.At(m => m.UserID).As(static id => !string.IsNullOrEmpty(id)),
                    Children =
                    [
                        new Label("Number")
                        {
                            // The id replaces {0}. The surrounding panel hides for a null or empty
                            // id, taking the copy button with it, so the caption does not stand
                            // without a number.
                            Text = Model.At(m => m.UserID, "茶牌号 {0}"), Size = 36, Ink = Ink.Plain, Place = Place.UpperLeft(24, 456, 256, 64),
                        },
                        Parts.Action("Copy", Model.At(m => m.CopyText), Skin.Blue, Model.At(m => m.CopyUserIDCommand), Place.UpperLeft(288, 452, 136, 72)),
                    ],
                },
                new Grid("Faces")
                {
                    Items = Model.At(m => m.ItemModelList), Cell = FaceCell, CellSize = new(156),
                    Spacing = 20, Place = Place.UpperLeft(476, 34, 700, 340),
                },
                new InputField("Name")
                {
                    Text = Model.At(m => m.NewName), Size = 50, CharacterLimit = 12,
                    Submit = Model.At(m => m.ConfirmCommand), Place = Place.UpperLeft(474, 420, 560, 104),
                },
                new Button("Propose")
                {
                    Skin = Skin.Violet, Radius = 32, Icon = "Ui_Dice",
                    Click = Model.At(m => m.ChangeNameCommand), Place = Place.UpperLeft(1058, 420, 108, 104),
                },
                new Label("Needs")
                {
                    Text = "改了要连上网才算数", Size = 34, Ink = Ink.Plain, Align = TextAlign.Right, Place = Place.UpperLeft(806, 578, 360, 60),
                },
                Parts.Action("Confirm", "写好了", Skin.Gold, Model.At(m => m.ConfirmCommand), Place.UpperLeft(406, 554, 380, 108))),
        ],
    };

    /// <summary>
    /// The gold panel reaches 8 beyond the cell on each side and so forms a rim around the frame.
    /// Neighbouring rims would still keep 4 of the grid's spacing of 20 between them.
    /// </summary>
    private static Button FaceCell() => new("Face")
    {
        Click = Face.At(m => m.SelectCommand),
        Children =
        [
            new Panel("Chosen") { Skin = Skin.Gold, Radius = 36, Visible = Face.At(m => m.IsSelect), Place = Place.Fill(-8, -8, -8, -8) },
            new Picture("Frame") { Sprite = "icon_bg" },
            new Picture("Icon") { Sprite = Face.At(m => m.IconName), Place = Place.UpperLeft(10, 6, 136, 136) },
        ],
    };
}
