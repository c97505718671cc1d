/*
 * Builds the widgets at the top of the menu screens as trees whose texts are bindings, so no
 * method here reads a player's value itself. The parameterless TopBar picks the paths for the
 * running player and hands them to the longer overload, which any screen with its own values can
 * call instead. Both that overload and Purse lay out three counters through Pill, at equal places
 * and under one panel name; they differ in the plus buttons. PlayerBadge stands apart and takes
 * its bindings from the caller.
 */
namespace Tallowen.Client.Ui;

/// <content>The bar at the top of the menu screens.</content>
public static partial class Parts
{
    // Registered by the menu scene.
    private const string Player = PlayerCharacter.BindingName;
    /// <summary>
    /// Source of the three plus commands, while the amounts come from Player. As a plain string it
    /// is not checked by the compiler.
    /// </summary>
    private const string Commands = "PlayerViewModel";

    /// <summary>
    /// Reads the same source as the string paths, but through typed members: renaming
    /// RecoveryTimeStr breaks the build, renaming what "Gold" points to does not.
    /// </summary>
    private static readonly Source<PlayerCharacter> Guest = new(Player);

    /// <summary>Hearts, gold and diamonds, each with the way to more, and when the next heart comes.</summary>
    public static Panel TopBar() => TopBar(
        new SourcePath("StaminaString", Player),
        new SourcePath("Gold", Player) { Format = "{0:#,0}" },
        new SourcePath("Diamond", Player) { Format = "{0:#,0}" },
        new SourcePath("AddHeartCommand", Commands),
        new SourcePath("AddGoldCommand", Commands),
        new SourcePath("AddDiamondCommand", Commands),
        // Beside the cup: below it lie the tabs of some screens.
        new Label("NextHeart")
        {
            Text = Guest.At(m => m.RecoveryTimeStr), Size = 30, Align = TextAlign.Right, Visible = Guest.At(m => m.StartRecoverStamina),
            Place = Place.At(1, 1, -995, -54, 200, 36),
        });

    /// <summary>The same where nothing is sold, as after a run.</summary>
    public static Panel Purse() => new("TopBar")
    {
        Place = Place.Top(144),
        Children =
        [
            Pill("Hearts", "Icon_tili", new SourcePath("StaminaString", Player), Place.At(1, 1, -735, -42, 225, 60)),
            Pill("Gold", "Icon_jinbi", new SourcePath("Gold", Player) { Format = "{0:#,0}" }, Place.At(1, 1, -393, -42, 279, 60)),
            Pill("Diamonds", "Icon_zuanshi", new SourcePath("Diamond", Player) { Format = "{0:#,0}" }, Place.At(1, 1, -105, -42, 225, 60)),
        ],
    };

    /// <summary>
    /// The plus buttons are drawn even where a command is left null, since hasPlus is fixed here.
    /// Widgets in more join the same 144 high panel after the counters, so their places are
    /// measured from its edges too; passed by position, they need all three commands before them.
    /// </summary>
    public static Panel TopBar(
        Bound<string> hearts, Bound<string> gold, Bound<string> diamonds, SourcePath? addHearts = null, SourcePath? addGold = null,
        SourcePath? addDiamonds = null, params IReadOnlyList<Widget> more) => new("TopBar")
    {
        Place = Place.Top(144),
        Children =
        [
            Pill("Hearts", "Icon_tili", hearts, Place.At(1, 1, -735, -42, 225, 60), addHearts, hasPlus: true),
            Pill("Gold", "Icon_jinbi", gold, Place.At(1, 1, -393, -42, 279, 60), addGold, hasPlus: true),
            Pill("Diamonds", "Icon_zuanshi", diamonds, Place.At(1, 1, -105, -42, 225, 60), addDiamonds, hasPlus: true),
            .. more,
        ],
    };

    /// <summary>A counter in dark glass, its icon sticking out on the left.</summary>
    public static Panel Pill(string name, string icon, Bound<string> value, Place place, SourcePath? add = null, bool hasPlus = false) => new(name)
    {
        Skin = Skin.Dark,
        Radius = 0,
        Place = place,
        Children =
        [
            new Picture("Icon") { Sprite = icon, Place = Place.At(0, 0.5f, -22, 0, 87, 87) },
            new Label("Value") { Text = value, Size = 39, Align = TextAlign.Right, Place = Place.Fill(70, 0, hasPlus ? 66 : 27, 0) },
            .. hasPlus
                ? [
                    new Button("Add")
                    {
                        // At 51 wide and 6 from the right edge the button takes 57 of the 66 that
                        // the label keeps free, which leaves 9 between digits and button. Change
                        // these numbers together.
                        Skin = Skin.Green, Radius = 16, Click = add, Place = Place.At(1, 0.5f, -6, 0, 51, 51),
                        Children = [new Picture { Sprite = "Ui_Plus", Place = Place.Fill(8, 11, 8, 5) }],
                    },
                ]
                : Array.Empty<Widget>(),
        ],
    };

    /// <summary>Portrait, name, level and progress to the next one.</summary>
    public static Panel PlayerBadge(Bound<string> portrait, Bound<string> name, Bound<float> progress) => new("PlayerBadge")
    {
        Skin = Skin.Dark,
        Radius = 0,
        Place = Place.At(0, 1, 36, -27, 375, 93),
        Children =
        [
            new Picture("Portrait") { Sprite = portrait, Place = Place.At(0, 0.5f, -12, 4, 126, 126) },
            new Label("Name") { Text = name, Size = 39, Align = TextAlign.Left, PlainText = true, Place = Place.At(0, 1, 120, -4, 235, 54) },
            new Bar("Progress") { Value = progress, Place = Place.At(0, 0, 120, 18, 210, 21) },
        ],
    };
}
