namespace Tallowen.Menus.Story;

/// <summary>The next volume under its wax seal, and what it costs to break it early.</summary>
public sealed class UnlockLevelBox : ScreenDefinition<UnlockLevelViewModel>
{
    public const string BoxName = "UnlockLevelMessageBox";

    public override string Name => BoxName;

    public override Widget Build() => new Panel("Unlock")
    {
        Children =
        [
            Parts.Shade(),
            Parts.ClosableWindow(
                "Window",
                Model.At(m => m.ChapterName),
                Model.At(m => m.CloseCommand),
                Place.Center(870, 570),
                new Picture("Seal") { Sprite = "Ui_Wax", Place = Place.At(0, 0.5f, 30, 20, 270, 270) },
                new Label("Missing") { Text = Model.At(m => m.NeedStarCount, "还差{0}颗星"), Size = 57, Ink = Ink.Plain, Place = Place.Center(450, 90, x: 150, y: 90) },
                new Label("Why") { Text = "攒够了自己开，等不及就把火漆敲开。", Size = 39, Ink = Ink.Quiet, Wraps = true, Place = Place.Center(450, 120, x: 150, y: -10) },
                Parts.SmallButton("Later", "去攒星", Skin.Blue, Model.At(m => m.CloseCommand), Place.At(0.5f, 0, -165, 36, 270, 99)),
                Parts.PriceButton("Unlock", Model.At(m => m.PayIcon), Model.At(m => m.PayCount, "{0:#,0}"), Model.At(m => m.UnlockCommand), Place.At(0.5f, 0, 165, 36, 300, 99))),
        ],
    };
}
