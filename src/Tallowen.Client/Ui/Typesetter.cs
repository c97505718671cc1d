namespace Tallowen.Client.Ui;

/// <summary>Sets the blocks of a <see cref="TypeTray"/>.</summary>
public sealed class Typesetter : Component
{
    public const int MostBlocks = 12;

    /// <summary>Room for letters that always shows.</summary>
    private const int Slots = 8;
    private const float Gap = 8;

    /// <summary>Height of a block for its width.</summary>
    private const float Shape = 112 / 96f;

    /// <summary>Between one block and the next when a whole word is set.</summary>
    private const float NextBlock = 0.03f;

    public required SceneObject blocks;
    public required TextGraphic line;
    public required SceneObject caret;

    /// <summary>Null where the text is typed elsewhere.</summary>
    public InputControl? input;

    private string text = "";

    public string? Text
    {
        get => text;
        set
        {
            if (text == (value ?? "")) return;
            text = value ?? "";
            Arrange();
        }
    }

    protected override void OnActivate() => Arrange();

    protected override void OnUpdate(in FrameTime time)
    {
        var isShown = input is { IsEditing: true } && blocks.Active;
        if (caret.Active != isShown) caret.Active = isShown;
        if (!isShown) return;
        var place = PlaceOf(input!.Position, CountLetters());
        caret.Rect!.Place = Place.UpperLeft(
            place.Position.X + (input.Position < text.Length ? -Gap : place.Size.X / 2) - 3,
            -place.Position.Y + (place.Size.Y * 0.2f), 6, place.Size.Y * 0.6f);
    }

    private int CountLetters() => text.EnumerateRunes().Count();

    private void Arrange()
    {
        var count = CountLetters();
        blocks.Active = count <= MostBlocks;
        line.Owner.Active = !blocks.Active;
        line.Text = text;
        if (!blocks.Active) return;
        var letters = text.EnumerateRunes();
        var changed = 0;
        for (var i = 0; i < MostBlocks; i++)
        {
            var block = blocks.Children[i];
            block.Active = i < Math.Max(Slots, count);
            var place = PlaceOf(i, count);
            block.Rect!.Place = place;
            var type = block.Find("Type")!;
            type.Active = letters.MoveNext();
            if (!type.Active) continue;
            var letter = type.Find("Letter")!.Get<TextGraphic>()!;
            letter.Size = place.Size.Y * 0.6f;
            var shown = letters.Current.ToString();
            if (letter.Text == shown) continue;
            letter.Text = shown;
            type.Get<Pop>()!.Play(NextBlock * changed++);
        }
    }

    private Place PlaceOf(int index, int count)
    {
        var room = blocks.Rect!.Size;
        var step = (room.X + Gap) / Math.Max(Slots, count);
        var width = MathF.Min(step - Gap, room.Y / Shape);
        var left = (room.X + Gap - (step * Math.Max(Slots, count))) / 2;
        return Place.UpperLeft(left + (index * step), (room.Y - (width * Shape)) / 2, width, width * Shape);
    }
}
