/*
 * Works the developer windows as a user would, in a scene that runs frame by frame under the
 * test's control. Click finds a button by its name, presses it and runs two frames so that the
 * window can react. The tests then look at the window's fields, at the controls in the scene or at
 * the figure it dresses.
 */
namespace Tallowen.Developer.Tests;

public sealed class DebugWindowTests
{
    [Fact]
    public void A_button_is_heard_once_and_a_field_keeps_what_is_typed()
    {
        using var scene = new HeadlessScene();
        scene.Add(EventSystem.Build());
        var window = scene.Add(new Counter());
        scene.Frames(2);

        Click(scene, "More");
        // Two frames have passed since the click, so a button that reported it in more than one
        // Draw would give a higher count.
        Assert.Equal(1, window.count);
        Assert.NotNull(Scene.Named("1"));

        window.text = "given";
        scene.Frames(1);
        // With count at 1 there is no button "2", so this name finds the field, the third control
        // that Draw puts on the page.
        var field = Scene.Named("2")!.Get<InputControl>()!;
        Assert.Equal("given", field.Text);
        field.Text = "typed";
        scene.Frames(1);
        Assert.Equal("typed", window.text);

        window.Owner.Destroy();
        scene.Frames(1);
        Assert.Null(Scene.Named("Counter Window"));
    }

    [Fact]
    public void The_builders_window_dresses_saves_copies_and_rolls_the_dice()
    {
        using var scene = new HeadlessScene();
        scene.Add(EventSystem.Build());
        var figure = scene.Add(FigureRig.Build("Figure", isFemale: false, CharacterBuilder.BuilderAnimatorType.InGame, StageAnimator.Hero, Layers.Player));
        var window = figure.Add(new CharacterBuilderDebug());
        scene.Frames(2);

        Click(scene, "Hat_Bowl");
        Assert.NotNull(figure.Get<CharacterBuilder>()!.GetInstance(CharacterElementType.Hat)?.model);
        Click(scene, "Save Current");
        // The hat is taken off after saving, to show that the saved config keeps its own model
        // name and doesn't follow the figure.
        window.RemoveModel(CharacterElementType.Hat);
        Assert.Null(figure.Get<CharacterBuilder>()!.GetInstance(CharacterElementType.Hat)?.model);
        Assert.Equal("Hat_Bowl", window.SavedConfigs[0].Get(CharacterElementType.Hat)!.modelName);

        var rolls = Enumerable.Range(0, 400).Select(_ => window.CreateRandomConfig()).ToList();
        Assert.All(rolls, static roll => Assert.NotEmpty(roll.Get(CharacterElementType.Head)!.modelName));
        // At even odds 400 rolls give about 200 hats with a standard deviation of 10, so these
        // bounds lie five deviations away and chance will hardly break them.
        Assert.InRange(rolls.Count(static roll => roll.Get(CharacterElementType.Hat)!.modelName.Length > 0), 150, 250);
    }

    /// <summary>Shows one more line after each click.</summary>
    private sealed class Counter : DebugWindow
    {
        public int count;
        public string text = "";

        protected override string Title => "Counter Window";

        protected override void Draw(DebugPage page)
        {
            page.Row("Count");
            if (page.Button("More")) count++;
            // Field takes the current text and returns what the user typed, so the value travels
            // both ways through this one line.
            text = page.Field(text);
            for (var i = 0; i < count; i++) page.Button($"{i + 1}");
        }
    }

    private static void Click(HeadlessScene scene, string button)
    {
        Scene.Named(button)!.Get<ButtonControl>()!.Click();
        scene.Frames(2);
    }
}
