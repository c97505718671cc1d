using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Menus.Loading;

/// <summary>The bar at the foot of a picture that is shown while something loads. The window goes on with it while the next scene is made.</summary>
public static class LoadingBar
{
    public const float Length = 760;

    /// <param name="progress">How much is done of what is shown here.</param>
    /// <param name="most">The part of the bar that this fills.</param>
    /// <param name="hasRider">Somebody sits on its end.</param>
    public static Widget Of(SourcePath<float> progress, float most, bool hasRider = true) => new Bar("Bar")
    {
        Value = progress.As(share => share * most),
        Skin = Skin.Gold,
        Place = Place.At(0.5f, 0, 0, 40, Length, 44),
        Children =
        [
            new Picture("Kettle")
            {
                Visible = hasRider,
                Sprite = "Icon_PET_Kettle",
                Place = Place.At(0, 0.5f, 0, 0, 126, 126).Around(0.5f, 0.5f),
                Components = [new RectTransformBinder { anchoredPositionPath = progress.As(share => new Vector2(share * most * Length, 48)) }],
            },
        ],
    };
}
