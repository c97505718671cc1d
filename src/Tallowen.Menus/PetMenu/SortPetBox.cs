namespace Tallowen.Menus.PetMenu;

/// <summary>Two places for pets that run along, and a shelf with all of them.</summary>
public sealed class SortPetBox : ScreenDefinition<SortPetViewModel>
{
    private static readonly Source<PetItemModel> Pet = new();

    public override string Name => ScreenStates.SortPetMessageBox;

    public override void Try() => InstanceManager.Instance?.SortPet?.OpenSortPet();

    public override Widget Build() => new Panel("Box")
    {
        Children =
        [
            Parts.Shade(),
            Parts.ClosableWindow(
                "Window",
                "谁跟着跑",
                Model.At(m => m.BackCommand),
                Place.Center(1240, 860),
                RunsAt(
                    "First", "领跑", SelectPetPosition.MainPosition, Model.At(m => m.LeftSelectPosCommand),
                    Model.At(m => m.LeftPosName), Model.At(m => m.IsLeftPosEquiped), Model.At(m => m.UnloadLeftCommand), 0),
                RunsAt(
                    "Second", "跟跑", SelectPetPosition.SecondPosition, Model.At(m => m.RightSelectPosCommand),
                    Model.At(m => m.RightPosName), Model.At(m => m.IsRightPosEquiped), Model.At(m => m.UnloadRightCommand), 1),
                new Picture("Shelf") { Sprite = "Ui_Shelf", KeepsAspect = false, Place = Place.UpperLeft(-24, 578, 1240, 40) },
                new Row("Pets")
                {
                    Items = Model.At(m => m.PetItemList), ItemsView = Model.At(m => m.CollectionView), Cell = OnShelf,
                    CellSize = new(132, 158), Spacing = 9, Place = Place.UpperLeft(36, 424, 1130, 158),
                },
                Parts.Action("AllRest", "都歇着", Skin.Blue, Model.At(m => m.DisChargeAllPetCommand), Place.UpperLeft(276, 646, 270, 88)),
                Parts.Action("Done", "就这样", Skin.Gold, Model.At(m => m.BackCommand), Place.UpperLeft(586, 638, 330, 104), takesEnter: true)),
        ],
    };

    private static Button RunsAt(
        string name, string caption, SelectPetPosition position, SourcePath choose,
        SourcePath pet, SourcePath<bool> isTaken, SourcePath rest, int slot) => new(name)
    {
        Click = choose,
        Place = Place.UpperLeft(96 + (540 * slot), 12, 460, 370),
        Children =
        [
            new Panel("Chosen")
            {
                Skin = Skin.Gold, Radius = 56, Place = Place.Fill(-10, -10, -10, -10), Visible = Model.At(m => m.SelectedPetPosition).Is(position),
            },
            new Panel("Plate") { Skin = Skin.Pale, Radius = 46 },
            new Panel("Taken")
            {
                Visible = isTaken,
                Children =
                [
                    new Picture("Glow") { Sprite = "Ui_Glow", Place = Place.UpperLeft(90, 10, 280, 280) },
                    new Picture("Pet")
                    {
                        Texture = PetSlotSet.Pictures[slot], Place = Place.UpperLeft(50, 2, 360, 300),
                        Components = [new PetSlotView { slot = slot }],
                    },
                    Parts.Action($"{name}Rests", "歇着", Skin.Blue, rest, Place.UpperLeft(278, 280, 154, 72)),
                ],
            },
            new Picture("Free") { Sprite = "Ui_PawOff", Visible = isTaken.Is(false), Place = Place.UpperLeft(140, 60, 180, 180) },
            new Panel("Tag")
            {
                Skin = Model.At(m => m.SelectedPetPosition).As(chosen => chosen == position ? Skin.Violet : Skin.Grey),
                Radius = 24, Place = Place.UpperLeft(20, 18, 130, 60),
                Children = [new Label("Caption") { Text = caption, Size = 38, Place = Place.Fill(4, 6, 4, 1) }],
            },
            new Label("Name") { Text = pet, Size = 50, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(40, 280, 230, 70) },
        ],
    };

    private static Button OnShelf() => new("Pet")
    {
        Click = Pet.At(m => m.EquipCommand),
        Components = [GuideTargets.ShelfPet()],
        Children =
        [
            .. PetParts.Door(132, 158),
            new Picture("Tick") { Sprite = "Ui_Tick", Visible = Pet.At(m => m.IsEquiped), Place = Place.UpperLeft(82, 96, 54, 54) },
            new Picture("Lock") { Sprite = "Ui_Lock", Visible = Pet.At(m => m.IsLock), Place = Place.UpperLeft(86, 104, 46, 46) },
        ],
    };
}
