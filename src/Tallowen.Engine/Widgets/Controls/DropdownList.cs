/*
 * Builds the widgets of an open dropdown and hangs them on the nearest canvas above it. The panel
 * holds a button that closes the list and, after it, the box with the scrolling rows. Options and
 * the marked choice are read once, while building, so later changes show only at the next opening.
 */
namespace Tallowen.Engine.Widgets.Controls;

/// <summary>The open list of a dropdown: over all else of its canvas, closed by a click beside it.</summary>
internal static class DropdownList
{
    private const float RowHeight = 66;
    private const int MostRows = 6;

    public static SceneObject Make(DropdownControl owner)
    {
        var canvas = owner.Owner.GetAbove<Canvas>()!.Owner;
        var (below, room) = (owner.Owner.Rect!.Area, canvas.Rect!.Area);
        // 24 is the scroll view's margin, 12 at each end: three options give 3 * 66 + 24 = 222,
        // ten stop at 6 * 66 + 24 = 420 and scroll.
        var height = (Math.Min(owner.Options.Count, MostRows) * RowHeight) + 24;
        // With a height of 222, a lower edge at 300 gives 72; one at 100 would give -128, so the
        // list goes above the dropdown instead.
        var y = below.Y - height - 6 >= 0 ? below.Y - height - 6 : MathF.Min(below.Max.Y + 6, room.Height - height);
        var list = new Panel("DropdownList")
        {
            Sorting = 100,
            Children =
            [
                new Button("Outside") { Clicked = owner.Close },
                new Panel("Options")
                {
                    Skin = Skin.Paper,
                    Radius = 27,
                    TakesPointer = true,
                    Place = Place.At(0, 0, below.X - room.X, y - room.Y, below.Width, height),
                    Children = [new ScrollView { Place = Place.Fill(12, 12, 12, 12), Children = [Rows(owner)] }],
                },
            ],
        };
        return canvas.Hang(list.Build());
    }

    private static Column Rows(DropdownControl owner) => new("Rows")
    {
        Hugs = true,
        Place = Place.Top(owner.Options.Count * RowHeight),
        CellSize = new Vector2(0, RowHeight),
        Children = [.. owner.Options.Select((option, index) => Row(owner, option, index))],
    };

    private static Button Row(DropdownControl owner, string option, int index) => new(option)
    {
        Clicked = () =>
        {
            // Closed first, so that listeners of Changed find the list gone.
            owner.Close();
            owner.Value = index;
        },
        Children = [new Label { Text = option, Ink = index == owner.Value ? Ink.White : Ink.Plain }],
    };
}
