namespace Tallowen.Menus.PetMenu;

/// <summary>Pets look out of kennel doors, here and where they are chosen for the road.</summary>
public static class PetParts
{
    private static readonly Source<PetItemModel> Pet = new();

    /// <summary>The door, and who looks out of it; grey for a pet that lives elsewhere.</summary>
    public static Widget[] Door(float width, float height, SourcePath? isChosen = null) =>
    [
        new Picture("Door")
        {
            Sprite = Pet.At(m => m.IsLock).As(static isLocked => isLocked ? "Ui_DoorOff" : "Ui_Door"), KeepsAspect = false,
            Place = Place.UpperLeft(0, 0, width, height),
        },
        Face(width, Pet.At(m => m.IsLock).As(HeroParts.Dimmed)),
        .. isChosen is null ? Array.Empty<Widget>() :
        [
            new Panel("Chosen")
            {
                Visible = isChosen,
                Children =
                [
                    new Picture("Lit") { Sprite = "Ui_DoorOn", KeepsAspect = false, Place = Place.UpperLeft(0, 0, width, height) },
                    Face(width, Color.White),
                ],
            },
        ],
    ];

    private static Picture Face(float width, Bound<Color> color) => new("Face")
    {
        Sprite = Pet.At(m => m.IconName), Color = color, Place = Place.UpperLeft((width - 112) / 2, 24, 112, 112),
    };
}
