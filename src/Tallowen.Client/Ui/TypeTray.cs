using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Client.Ui;

/// <summary>A text in printer's type, a block for each letter; one that is too long for blocks lies in the tray as a plain line.</summary>
public sealed class TypeTray(string name) : Widget(name)
{
    public required SourcePath Text { get; init; }

    /// <summary>Typed right here, so many letters at most; 0 where the text only comes from elsewhere.</summary>
    public int CharacterLimit { get; init; }

    /// <summary>A command that Enter runs.</summary>
    public SourcePath? Submit { get; init; }

    /// <summary>A cue of the view model: the text was refused.</summary>
    public required SourcePath Refused { get; init; }

    protected override void Make(SceneObject owner)
    {
        owner.Add(new ImageGraphic { Sprite = Sprite.Find("Ui_Tray"), keepsAspect = false });
        owner.Add(new Shake());
        owner.Add(new PopBinder { path = Refused });
        var inside = Place.Fill(34, 26, 34, 26);
        var blocks = owner.Hang(
            new Panel("Blocks") { Place = inside, Children = [.. Enumerable.Range(0, Typesetter.MostBlocks).Select(static _ => Block())] }.Build());
        var caret = blocks.Hang(Caret().Build());
        var line = owner.Hang(new Label("Line") { Size = 60, Ink = Ink.White, PlainText = true, Wraps = true, Place = inside }.Build());
        var setter = new Typesetter { blocks = blocks, caret = caret, line = line.Get<TextGraphic>()! };
        if (CharacterLimit > 0)
        {
            setter.input = owner.Add(new InputControl { label = setter.line, caret = line.Hang(Caret().Build()), characterLimit = CharacterLimit });
            owner.Add(new InputFieldBinder { textPath = Text, submitPath = Submit });
        }

        owner.Add(setter);
        owner.Add(new CustomizedBinder { target = setter, configs = [new(Text, nameof(Typesetter.Text))] });
    }

    private static Picture Caret() =>
        new("Caret") { Color = Color.Hex("#FFF3D6"), Place = Place.At(0, 0.5f, width: 6, height: 70), Components = [new Blink()] };

    private static Panel Block() => new("Block")
    {
        Children =
        [
            new Picture("Slot") { Sprite = "Ui_TypeOff", KeepsAspect = false },
            new Panel("Type")
            {
                Components = [new Pop()],
                Children =
                [
                    new Picture("Block") { Sprite = "Ui_Type", KeepsAspect = false },
                    new Label("Letter") { Ink = Ink.Brown, PlainText = true, Place = Place.Fill(0, 10, 0, 0) },
                ],
            },
        ],
    };
}
