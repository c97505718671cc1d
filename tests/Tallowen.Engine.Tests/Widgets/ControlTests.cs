/*
 * Drives toggles, a slider, a dropdown, an input field and a scroll view as a player would, by
 * clicks, drags and keys. Their change callbacks write into one shared list, and the tests compare
 * it with what the controls show, so a missing or doubled notice fails as well as a wrong value.
 */
using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Widgets;

public sealed class ControlTests
{
    /// <summary>
    /// Holds objects because the controls report bool, float, int and string. xUnit makes a new
    /// instance for each test, so it starts empty.
    /// </summary>
    private readonly List<object> heard = [];

    [Fact]
    public void Of_several_tabs_one_is_on()
    {
        using var screen = new HeadlessScreen(new Row("Tabs")
        {
            CellSize = new Vector2(200, 80),
            Children =
            [
                new Toggle("A") { Caption = "A", Group = "tabs", IsOn = true },
                new Toggle("B") { Caption = "B", Group = "tabs", Changed = on => heard.Add(on) },
            ],
        });
        // The second click falls on a tab that is already on and must neither switch it off nor
        // report again.
        screen.Click("B", "B");
        Assert.False(screen.Find<ToggleControl>("A").IsOn);
        // Switching A on from code turns B off, which B reports as false.
        screen.Find<ToggleControl>("A").IsOn = true;
        Assert.Equal([true, false], heard);
    }

    [Fact]
    public void A_slider_follows_the_pointer_and_its_range()
    {
        using var screen = new HeadlessScreen(new Slider("Volume")
        {
            Place = Place.At(0, 0, 100, 100, 400, 60), MaxValue = 10, WholeNumbers = true, Changed = value => heard.Add(value),
        });
        // The slider runs from x 100 to 500 for 0 to 10: pressing at 300 gives 5, and letting go
        // at 420 gives 8.
        screen.Drag(new Vector2(300, 130), new Vector2(420, 130));
        // The value 8 no longer fits, so it drops to 6 and is reported; the handle then stands at
        // the right end, x 500.
        screen.Find<SliderControl>("Volume").MaxValue = 6;
        Assert.Equal(5f, heard[0]);
        Assert.Equal([8f, 6f], heard[^2..]);
        Assert.Equal(500, screen.Find<Rect>("Handle").Area.Center.X, 3);
    }

    [Fact]
    public void A_dropdown_opens_over_all_else_and_closes_with_the_choice()
    {
        using var screen = new HeadlessScreen(
            new Dropdown("Quality") { Place = Place.Center(300, 80), Options = ["Low", "Middle", "High"], Changed = value => heard.Add(value) },
            new Button("Below") { Place = Place.Center(300, 80, y: -150), Caption = "Below" });
        Assert.Equal("Low", screen.See("Quality"));
        screen.Click("Quality");
        // The open list lies over the button beneath it, so the click is refused until a choice
        // has closed the list.
        Assert.Throws<InvalidOperationException>(() => screen.Click("Below"));
        screen.Click("High");
        screen.Frames(1);
        screen.Click("Below");
        Assert.Equal("High", screen.See("Quality"));
        Assert.Equal([2], heard);
    }

    [Fact]
    public void A_field_takes_keys_while_it_is_edited()
    {
        using var screen = new HeadlessScreen(
            new InputField("Name") { Place = Place.Center(500, 80), CharacterLimit = 5, Ended = text => heard.Add(text) },
            new Button("Else") { Place = Place.Top(80), Caption = "Else" });
        var field = screen.Find<InputControl>("Name");
        field.Validate += (text, position, typed) => typed == 'x' ? '\0' : char.ToUpperInvariant(typed);
        screen.Type("deaf");
        screen.Click("Name");
        // The x is dropped and the rest made upper case, so five characters, AB<B>, fill the limit
        // and c and d are lost. Left and Backspace then remove the B before the last sign. What
        // looks like a tag stays plain text.
        screen.Type("axb<b>cd");
        screen.Press(Key.Left);
        screen.Press(Key.Backspace);
        Assert.Equal("AB<>", field.Text);
        screen.Click("Else");
        screen.Type("z");
        Assert.Equal(["AB<>"], heard);
    }

    [Fact]
    public void Content_or_viewport_of_a_new_size_is_told_and_keeps_its_end()
    {
        using var screen = new HeadlessScreen(new ScrollView("List") { Place = Place.Center(400, 300), Length = 3000, HasBar = true });
        var scroll = screen.Find<ScrollControl>("List");
        scroll.Changed += position => heard.Add(position.Y);
        scroll.VerticalNormalizedPosition = 0;
        Assert.Equal(0, screen.Find<ScrollbarControl>("Scrollbar").Value);
        // The way to scroll shrinks from 3000 - 300 = 2700 to 1000 - 300 = 700, so the old offset
        // lies past the new end and has to be brought back to it.
        scroll.Content.SizeDelta = new Vector2(0, 1000);
        screen.Seconds(1);
        Assert.Equal(0, scroll.VerticalNormalizedPosition, 3);
        screen.Find<ScrollbarControl>("Scrollbar").Value = 1;
        Assert.Equal(1, scroll.VerticalNormalizedPosition, 3);
        Assert.Equal(1f, Assert.IsType<float>(heard[^1]), 3);
    }
}
