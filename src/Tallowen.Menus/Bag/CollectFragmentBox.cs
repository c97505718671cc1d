namespace Tallowen.Menus.Bag;

/// <summary>What is missing on the left, and the ways to it on the right.</summary>
public sealed class CollectFragmentBox : ScreenDefinition<CollectFragmentViewModel>
{
    private static readonly Source<CollectWayItemModel> Way = new();

    public override string Name => ScreenStates.CollectFragmentMessageBox;

    public override void Try() => IFragmentBox.Instance?.ShowFragment("PetFood_Small");

    public override Widget Build() => new Panel("Fragment")
    {
        Children =
        [
            Parts.Shade(),
            new Panel("Size")
            {
                Place = Place.Center(1180, 600),
                Components = [new GrowWith { part = "Window/Content/Ways", extra = 182, least = 600 }],
                Children =
                [
                    Parts.ClosableWindow(
                        "Window",
                        "哪里找得到",
                        Model.At(m => m.ExitCommand),
                        Place.Fill(),
                        new Picture("Frame") { Sprite = Model.At(m => m.FrameName), Place = Place.UpperLeft(36, 30, 260, 260) },
                        new Picture("Icon") { Sprite = Model.At(m => m.IconName), Place = Place.UpperLeft(60, 42, 212, 212) },
                        new Label("Name") { Text = Model.At(m => m.FragmentName), Size = 50, Ink = Ink.Plain, Place = Place.UpperLeft(6, 300, 320, 66) },
                        new Label("Text")
                        {
                            Text = Model.At(m => m.Description), Size = 33, Ink = Ink.Plain,
                            Align = TextAlign.TopLeft, Wraps = true, Place = Place.UpperLeft(42, 368, 270, 110),
                        },
                        new Column("Ways")
                        {
                            Items = Model.At(m => m.ItemCollectList), Cell = Row, CellSize = new(760, 194),
                            Spacing = 24, Hugs = true, Place = Place.UpperLeft(352, 30, 760, 194),
                        }),
                ],
            },
        ],
    };

    private static Panel Row() => new("Way")
    {
        Skin = Way.At(m => m.EnableGotoButton).As(static open => open ? Skin.Pale : Skin.Faint),
        Radius = 38,
        Children =
        [
            new Picture("Icon") { Sprite = Way.At(m => m.IconName), Place = Place.UpperLeft(14, 18, 158, 158) },
            new Label("Title") { Text = Way.At(m => m.Title), Size = 52, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(190, 28, 320, 70) },
            new Label("Text") { Text = Way.At(m => m.Desc), Size = 33, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(190, 104, 400, 60) },
            new Panel("Open")
            {
                Visible = Way.At(m => m.EnableGotoButton),
                Children = [Parts.Action("Go", "这就去", Skin.Gold, Way.At(m => m.GotoCommand), Place.UpperLeft(556, 44, 184, 104))],
            },
            new Panel("Closed")
            {
                Skin = Skin.Grey, Radius = 26, Visible = Way.At(m => m.EnableGotoButton).Is(false), Place = Place.UpperLeft(512, 26, 230, 68),
                Children = [new Label("When") { Text = Way.At(m => m.OpensAfter, "先送完第{0}集"), Size = 34, Place = Place.Fill(8, 4, 8, 2) }],
            },
        ],
    };
}
