/*
 * Runs the binders of single controls in a headless scene: label, picture, button, slider,
 * dropdown, input field, masked bar and animator. Screen puts the widgets, one child object
 * apiece, below an object that holds the shared context. Setting the context's Source then binds
 * them, after which a test changes the model or handles the control and looks at the other side.
 * Several cases guard against a control writing its own intermediate state back into the model
 * during a change of source.
 */
using Tallowen.Core.Binding;
using Tallowen.Engine.Art;
using Tallowen.Engine.Binding;
using Tallowen.Engine.Binding.Controls;
using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Binding.Controls;

public sealed class ControlBinderTests : IDisposable
{
    private readonly HeadlessScene scene = new();
    private readonly RunModel model = new() { Gold = 1234 };
    private readonly DataContext context = new();

    public void Dispose() => scene.Dispose();

    [Fact]
    public void A_label_formats_its_value_and_takes_no_memory_for_numbers()
    {
        var gold = new TextGraphic();
        var stage = new TextGraphic();
        Screen(
            [gold, new TextBinder { path = new Source<RunModel>().At(m => m.Gold, "{0:#,0} G") }],
            [stage, new TextBinder { path = "Stage" }]);
        context.Source = model;
        Assert.Equal(("1,234 G", ""), (gold.Text, stage.Text));

        void Earn()
        {
            for (var i = 0; i < 10; i++) model.Gold += 7;
        }

        // A first run outside the measurement takes the one-time costs. Both runs add 10 times 7,
        // so 1,234 ends at 1,374.
        Earn();
        Assert.Equal(0, Allocations.During(Earn));
        Assert.Equal("1,374 G", gold.Text);
    }

    [Fact]
    public void A_picture_shows_the_named_sprite_and_nothing_without_a_name()
    {
        var picture = new ImageGraphic();
        Screen([picture, new ImageBinder { path = "Stage" }]);
        context.Source = model;
        Assert.False(picture.Enabled);

        // The message has to be announced before the unknown name is set. Such a name still shows
        // a picture, the sprite called Missing, whereas no name at all disables the graphic.
        scene.Expect("Invalid sprite name NoSuchPicture");
        model.Stage = "NoSuchPicture";
        Assert.Equal((true, "Missing"), (picture.Enabled, picture.Sprite?.Name));
    }

    [Fact]
    public void A_button_runs_its_command_and_greys_with_it()
    {
        var (allowed, runs) = (true, 0);
        var button = new ButtonControl();
        Screen([button, new ButtonBinder { path = "Command" }]);
        model.Command = new RelayCommand(() => runs++, () => allowed);
        context.Source = model;
        button.Click();
        allowed = false;
        // Changing the captured flag raises no event, so the button learns of it only when a frame
        // passes and the command is asked again.
        scene.Frames(1);
        button.Click();
        Assert.Equal((1, false), (runs, button.Interactable));

        allowed = true;
        scene.Frames(1);
        // Without a source the click reaches no command, though the button stays interactable.
        context.Source = null;
        button.Click();
        Assert.Equal((1, true), (runs, button.Interactable));
    }

    [Fact]
    public void What_the_player_moves_is_written_back_while_there_is_a_source()
    {
        var slider = new SliderControl();
        Screen([slider, new SliderBinder { valuePath = "Progress", maxValuePath = "Gold" }]);
        // There is no source yet, so this value goes nowhere, and binding replaces it with the
        // model's 500.
        slider.Value = 1;
        model.Progress = 500;
        // The maximum of 1234 from Gold has to be in place before the value. A slider still
        // limited to less than 500 would cut the value and could write the cut one back.
        context.Source = model;
        Assert.Equal(500, slider.Value);

        slider.Value = 20;
        Assert.Equal(20, model.Progress);
    }

    [Fact]
    public void Another_selected_item_leaves_the_one_before_alone()
    {
        var slider = new SliderControl();
        Screen([slider, new SliderBinder { valuePath = "Selected.Progress", maxValuePath = "Selected.Gold" }]);
        RunModel large = new() { Gold = 100, Progress = 80 }, small = new() { Gold = 10, Progress = 5 };
        model.Selected = large;
        context.Source = model;
        // Large holds 80 of 100 and small 5 of 10. On the way to small, a maximum of 10 would
        // squeeze the 80 still shown; that must not be written into either item, and neither may
        // the step through null.
        foreach (var next in new[] { small, null, large }) model.Selected = next;

        Assert.Equal((80, 80, 5), (slider.Value, large.Progress, small.Progress));
        slider.Value = 30;
        Assert.Equal(30, large.Progress);
    }

    [Fact]
    public void New_options_keep_the_choice_of_the_model()
    {
        var dropdown = new DropdownControl();
        Screen([dropdown, new DropdownBinder { valuePath = "Gold", stringOptionsPath = "View" }]);
        (model.Gold, model.View) = (2, new[] { "a", "b", "c" });
        context.Source = model;
        // Replacing the options must not reset the choice to the first entry and carry that into
        // Gold, which holds the chosen index.
        model.View = new[] { "d", "e", "f" };
        Assert.Equal((2, 2), (dropdown.Value, model.Gold));
    }

    [Fact]
    public void A_typed_text_is_checked_by_the_view_model_and_given_to_it_at_the_end()
    {
        var field = new InputControl();
        Screen([field, new InputFieldBinder
        {
            textPath = "Stage", validateInputPath = "View", updateSourceTrigger = InputFieldBinder.UpdateSourceTrigger.EditEnd,
        }]);
        // Returning the null character drops what was typed, so 1a2 leaves 12. View can hold a
        // delegate here and an array in the dropdown test.
        model.View = new Func<string, int, char, char>((_, _, typed) => char.IsDigit(typed) ? typed : '\0');
        context.Source = model;
        field.BeginEdit();
        field.Type("1a2");
        // With EditEnd the model hears nothing while typing goes on; EndEdit hands over the
        // finished text.
        Assert.Null(model.Stage);

        field.EndEdit();
        Assert.Equal("12", model.Stage);
    }

    [Fact]
    public void A_masked_bar_keeps_one_unit_when_empty()
    {
        var bar = new Rect { Place = Place.Center(200, 20) };
        Screen([bar, new MaskFillBinder { fillAmountSourcePath = "Progress" }]);
        // Before there is a source the bar has no width at all, unlike a bound bar that is empty.
        Assert.Equal(0, bar.SizeDelta.X);
        model.Progress = 0.25f;
        context.Source = model;
        // One unit is kept and the other 199 are scaled: 1 + 0.25 * 199 = 50.75. An amount of 0
        // therefore leaves 1, and 1 gives the full 200.
        Assert.Equal(50.75f, bar.SizeDelta.X);
        model.Progress = 0;
        Assert.Equal(new Vector2(1, 20), bar.SizeDelta);
    }

    /// <summary>
    /// After one hidden frame the trigger is still delivered when the widget returns; after two it
    /// has lapsed, so an old cue does not play late.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void A_cue_for_a_hidden_widget_waits_one_frame(int frames, bool plays)
    {
        var clip = new Clip("1 loop", "Test");
        // Both states share one clip, so the test can tell them apart only by the state's name.
        var animator = new Animator
        {
            controller = new(new AnimatorLayer("Body", new("Idle", clip), new("Jump", clip)).On("Jump", from: "Idle", to: "Jump")),
        };
        Screen([animator, new AnimatorBinder { path = "Cue", parameterName = "Jump", parameterType = AnimatorBinder.ParameterType.Trigger }]);
        context.Source = model;
        scene.Frames(1);
        animator.Owner.Active = false;
        model.Cue.SetTrigger();
        scene.Frames(1 + frames);
        animator.Owner.Active = true;
        scene.Frames(2);

        Assert.Equal(plays ? "Jump" : "Idle", animator.StateOf(0));
    }

    /// <summary>
    /// An array of components becomes one child object, so a binder finds the control it serves
    /// beside it.
    /// </summary>
    private void Screen(params Component[][] widgets) =>
        scene.Add(new SceneObject("Screen") { Components = [context], Children = [.. widgets.Select(parts => new SceneObject { Components = parts })] });
}
