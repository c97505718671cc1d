namespace Tallowen.Developer.Gui;

/// <summary>
/// What a window shows in this frame. The code that draws it asks for a button and hears at once whether it was pressed;
/// there is nothing to build, to follow or to take away.
/// </summary>
public sealed class DebugPage
{
    private static readonly Skin Plain = Skin.Blue with { IsGlossy = false };
    private static readonly Skin Off = Skin.Grey with { IsGlossy = false };

    private readonly Dictionary<int, string> texts = [];
    private readonly Dictionary<int, string> typed = [];
    private List<Item> items = [];
    private List<Item> before = [];
    private int pressed = -1;

    internal enum Kind
    {
        Row,
        Text,
        Button,
        Field,
    }

    internal IReadOnlyList<Item> Items => items;

    /// <summary>Begins a new line with these words at its left.</summary>
    public void Row(string label) => items.Add(new(Kind.Row, label));

    public void Text(string text) => items.Add(new(Kind.Text, text));

    /// <summary>True in the frame after a click.</summary>
    public bool Button(string caption, Skin? skin = null)
    {
        items.Add(new(Kind.Button, caption, skin ?? Plain));
        return pressed == items.Count - 1;
    }

    /// <summary>A button that is green while something is on; true when it was pressed.</summary>
    public bool Toggle(string caption, bool isOn) => Button(caption, isOn ? Skin.Green : Off);

    /// <summary>A field to type into; gives what stands there now.</summary>
    public string Field(string text)
    {
        items.Add(new(Kind.Field, ""));
        if (typed.Remove(items.Count - 1, out var wanted)) text = wanted;
        return texts[items.Count - 1] = text;
    }

    internal string TextOf(int index) => texts.GetValueOrDefault(index, "");

    internal void Press(int index) => pressed = index;

    internal void Type(int index, string text) => typed[index] = text;

    internal void Begin()
    {
        (before, items) = (items, before);
        items.Clear();
    }

    /// <summary>True when something else is to be seen than in the frame before.</summary>
    internal bool End()
    {
        pressed = -1;
        return !items.SequenceEqual(before);
    }

    internal readonly record struct Item(Kind Kind, string Text, Skin? Skin = null);
}
