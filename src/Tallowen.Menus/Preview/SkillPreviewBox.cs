/*
 * Lays out the message box around the preview picture: a shaded, closable window with title and
 * text bound to Box, and two curtains that slide away from the stage. Try starts a performance for
 * the current hero and weapon, while the PreviewView on the panel ends it when the box is
 * deactivated.
 */
namespace Tallowen.Menus.Preview;

/// <summary>A little theatre: the curtain opens, and the extras know their part.</summary>
public sealed class SkillPreviewBox : StackScreen
{
    /// <summary>
    /// Width and height equal those of SkillPreviewController.Picture, so the picture fits the
    /// stage without stretching. Change them together.
    /// </summary>
    private const float Wide = 1200;
    private const float Tall = 624;

    public override string Name => ScreenStates.SkillPreviewMessageBox;

    public override void Try()
    {
        // Without both a hero and a weapon nothing starts. Null as the first argument keeps the
        // hero dressed as the player has him.
        if (BagManager.Instance is { CurrentCharacterItem: { } hero, CurrentWeaponItem: { } weapon })
            SkillPreviewController.Instance?.PreviewSkill(null, weapon.AssetName, hero.ActiveSkill.TemplateName, flag: true, weapon.IsDoubleHand);
    }

    public override Widget Build() => new Panel("Preview")
    {
        Components = [new PreviewView()],
        Children =
        [
            Parts.Shade(),
            Parts.ClosableWindow(
                "Window", Box.At(m => m.TitleText), Box.At(m => m.NoCommand), Place.Center(1300, 850),
                new Panel("Frame") { Skin = Skin.Violet with { IsGlossy = false }, Radius = 34, Place = Place.UpperLeft(12, -8, 1228, 652) },
                new Panel("Stage")
                {
                    Masks = true,
                    Place = Place.UpperLeft(26, 4, Wide, Tall),
                    Children = [new Picture("View") { Texture = SkillPreviewController.Picture }, Curtain("Left", -1), Curtain("Right", 1)],
                },
                new Label("Text") { Text = Box.At(m => m.MessageText), Size = 40, Ink = Ink.Plain, Place = Place.Bottom(64, 4) }),
        ],
    };

    /// <summary>Ends beside the stage.</summary>
    private static Panel Curtain(string name, int side) => new(name)
    {
        Skin = Skin.Pink.Flat,
        Place = Place.Center((Wide / 2) + 8, Tall, x: side * Wide * 0.77f),
        Components = [new SlideIn { from = new(-side * Wide * 0.52f, 0), seconds = 0.45f }],
    };
}
