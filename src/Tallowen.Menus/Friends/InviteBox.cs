namespace Tallowen.Menus.Friends;

/// <summary>The player's number to be copied, and a field for a friend's.</summary>
public sealed class InviteBox : ScreenDefinition<InviteViewModel>
{
    private const int LongestNumber = 40;

    public override string Name => ScreenStates.InviteMessageBox;

    public override Widget Build() => new Panel("Invite")
    {
        Children =
        [
            Parts.Shade(),
            Parts.Window(
                "Window",
                "请人拼桌",
                Place.Center(1020, 706, y: -30),
                new Panel("Me")
                {
                    Skin = Skin.Cream,
                    Radius = 30,
                    Place = Place.UpperLeft(10, 10, 952, 190),
                    Children =
                    [
                        new Picture("Face") { Sprite = PlayerCharacter.DefaultIcon, Place = Place.UpperLeft(24, 18, 152, 152) },
                        new Label("Caption") { Text = "我的茶牌号", Size = 36, Ink = Ink.Brown, Align = TextAlign.Left, Place = Place.UpperLeft(204, 26, 400, 50) },
                        new Label("Number")
                        {
                            Text = Model.At(m => m.PlayerID).As(PlayerCharacter.NumberOrNone), Size = 68,
                            Ink = Ink.Red, Align = TextAlign.Left, Place = Place.UpperLeft(202, 80, 500, 84),
                        },
                        Parts.Action("Copy", "抄下来", Skin.Blue, Model.At(m => m.CopySelfCommand), Place.UpperLeft(708, 54, 214, 86)),
                    ],
                },
                new Label("Whose") { Text = "对方的茶牌号", Size = 38, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(24, 224, 500, 56) },
                new InputField("Number")
                {
                    Text = Model.At(m => m.UserID), Size = 56, CharacterLimit = LongestNumber,
                    Submit = Model.At(m => m.InviteCommand), Place = Place.UpperLeft(10, 286, 680, 106),
                },
                Parts.Action("Paste", "贴上", Skin.Blue, Model.At(m => m.PasteCommand), Place.UpperLeft(710, 296, 240, 88)),
                new Button("Wait")
                {
                    Caption = "再等等", CaptionSize = 44, Skin = Skin.Violet, Radius = 36, Place = Place.UpperLeft(150, 462, 260, 98),
                    Clicked = static () => MessageBoxManager.Instance?.Close(ScreenStates.InviteMessageBox, isCallback: true),
                },
                Parts.Action("Invite", "递茶牌", Skin.Gold, Model.At(m => m.InviteCommand), Place.UpperLeft(440, 448, 380, 124))),
        ],
    };
}
