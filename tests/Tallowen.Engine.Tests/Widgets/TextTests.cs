/*
 * Checks how labels turn text into letters: reading tags, breaking lines, shrinking or growing,
 * and painting. The tests look at a TextGraphic's Letters or at what the canvas paints. Two of
 * them are about cost: a changing number must allocate nothing, and new letters are made ready by
 * workers while the canvas reports that it is waiting.
 */
using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Widgets;

public sealed class TextTests
{
    [Theory]
    [InlineData("恭喜 <color=red>Go!</color> <quad name=Ui_Tick />", "恭喜 Go! *")]
    [InlineData("<color=\"#32FF00FF\">a</color><quad name=Ui_Tick size=2 offsetx=1 offsety=0 />", "a*")]
    [InlineData("<b>1</b> < 2 </color><color=unknown>", "<b>1</b> < 2 </color><color=unknown>")]
    [InlineData("<quad size=2 /><quad name=Ui_Tick", "<quad size=2 /><quad name=Ui_Tick")]
    public void Tags_for_colour_and_icons_are_read_all_others_shown(string text, string shown)
    {
        // The same text goes to a plain label as well, which must show each tag as it was typed.
        using var screen = new HeadlessScreen(new Label("Text") { Text = text }, new Label("Typed") { Text = text, PlainText = true });
        Assert.Equal(shown, Shown("Text"));
        Assert.Equal(text, Shown("Typed"));

        // An icon counts as one letter and is written as a star here. Tags that stay visible, such
        // as a closing tag with nothing open, an unknown colour or a quad without name or end,
        // come back sign by sign.
        string Shown(string name) => string.Concat(screen.Find<TextGraphic>(name).Letters.ToArray().Select(l => l.Icon is null ? l.Rune.ToString() : "*"));
    }

    [Fact]
    public void Lines_break_between_words_and_never_before_a_closing_sign()
    {
        using var screen = new HeadlessScreen(new Label("Text")
        {
            Text = "一二三四，runner 五六", Size = 40, Wraps = true, Place = Place.Center(100, 300), Align = TextAlign.TopLeft,
        });
        // Room for four wide letters and 2 to spare. The comma would be the fifth but may not
        // begin a line, so it takes the fourth letter down with it.
        screen.Find<Rect>("Text").SizeDelta = new Vector2((LetterWidths.Instance.Of('一') * 40 * 4) + 2, 300);
        var letters = screen.Find<TextGraphic>("Text").Letters.ToArray();
        // Letters of one line share their Area.Y, and since y grows upwards the highest value is
        // the first line. Trim drops the space at a break.
        var lines = letters.GroupBy(l => l.Area.Y).OrderByDescending(l => l.Key).Select(l => string.Concat(l.Select(x => x.Rune.ToString())).Trim());
        Assert.Equal(["一二三", "四，", "runner", "五六"], lines);
    }

    [Fact]
    public void A_long_text_shrinks_or_makes_its_widget_higher()
    {
        var text = string.Concat(Enumerable.Repeat("一二三四五", 12));
        using var screen = new HeadlessScreen(
            new Label("Shrunk") { Text = text, Size = 40, Wraps = true, Place = Place.Center(400, 200) },
            new Column("Page")
            {
                Hugs = true, Place = Place.At(0, 1, 0, 0, 400, 10),
                Children = [new Label("Grown") { Text = text, Size = 40, Wraps = true, Hugs = true, Place = Place.Top(10) }],
            });
        screen.Frames(1);
        var (shrunk, grown) = (screen.Find<TextGraphic>("Shrunk"), screen.Find<TextGraphic>("Grown"));
        // Letter areas are measured from the middle of the widget, so a height of 200 reaches from
        // -100 to 100, with 1 allowed for rounding.
        Assert.All(shrunk.Letters.ToArray(), letter => Assert.InRange(letter.Area.Y, -101, 100 - letter.Area.Height + 1));
        Assert.True(grown.Rect.Size.Y > 200);
        Assert.Equal(grown.Rect.Size.Y, screen.Find<Rect>("Page").Size.Y);
        // The growing label keeps its size of 40, whose letters are 48 high, instead of shrinking
        // as the other does.
        Assert.Equal(48, grown.Letters[0].Area.Height, 3);
    }

    [Fact]
    public void A_changing_number_takes_no_memory()
    {
        using var screen = new HeadlessScreen(new Label("Score") { Size = 40 });
        var label = screen.Find<TextGraphic>("Score");
        var canvas = screen.Find<Canvas>("Canvas");
        var score = 100_000;
        // Lets caches and buffers fill first, so that the measured run shows the steady state.
        // With its 100 steps the score ends at 100,300.
        Run(200);
        Assert.Equal(0, Allocations.During(() => Run(100)));
        Assert.Equal("100,300 m", screen.See("Score"));

        void Run(int count)
        {
            for (var i = 0; i < count; i++)
            {
                score++;
                // Building a string here would already break the zero, so Write has to take the
                // interpolated parts without one.
                label.Write($"{score:#,0} m");
                screen.Frames(1);
                canvas.Paint();
            }
        }
    }

    [Fact]
    public void Many_new_letters_are_painted_by_workers_and_none_is_forgotten()
    {
        using var screen = new HeadlessScreen(
            new Label("Story") { Text = "天地玄黄宇宙洪荒日月盈昃辰宿列张寒来暑往秋收冬藏", Size = 40, Place = Place.Center(1200, 60) },
            new Panel("Hidden") { Visible = false, Children = [new Label("Score") { Text = "0" }] });
        var canvas = screen.Canvas.Get<Canvas>()!;
        // Has letters of hidden widgets made ready too, which the last check depends on.
        canvas.preparesHidden = true;
        Assert.True(canvas.Paint().IsWaiting);
        // Prepare is called again and again until it reports that the workers are done; the minute
        // only keeps a failure from hanging.
        Assert.True(SpinWait.SpinUntil(canvas.Prepare, TimeSpan.FromMinutes(1)));
        // Each of the 24 letters takes two quads, and the hidden label adds none.
        Assert.Equal(2 * 24, canvas.Paint().Vertices.Length / 4);

        // The hidden label can show any number at once.
        Scene.Named("Canvas")!.Find("Hidden")!.Active = true;
        // The label held only a 0 while hidden, yet the other digits must be ready as well, so
        // this paint may not wait.
        screen.Find<TextGraphic>("Score").Text = "1234567890";
        Assert.False(canvas.Paint().IsWaiting);
    }
}
