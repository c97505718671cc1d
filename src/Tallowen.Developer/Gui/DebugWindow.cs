/*
 * Gives developer tools a window whose contents are described afresh every frame. A subclass
 * supplies Title and Draw; OnActivate builds the frame on a canvas of its own, and each OnUpdate
 * hands typed text to the DebugPage, lets Draw list its items and rebuilds the widgets only if
 * that list changed. Clicks are stored in the page by item index and reach Draw on its next run,
 * so items need to keep their order between two frames.
 */
namespace Tallowen.Developer.Gui;

/// <summary>A window over the scene whose contents code draws anew every frame. It is dragged wherever it is taken hold of; the wheel scrolls it.</summary>
public abstract class DebugWindow : Component
{
    private const float Head = 40;
    private const float LabelWidth = 160;
    private const float Line = 34;
    private const float Letter = 22;

    /// <summary>Windows with a higher one lie on top.</summary>
    public int windowID;

    /// <summary>Counted from the upper left corner of the screen.</summary>
    public Area windowRect = new(10, 10, 500, 500);

    private readonly DebugPage page = new();
    private readonly List<(int Index, InputControl Control)> fields = [];
    private SceneObject? canvas;
    private SceneObject? window;
    private SceneObject? view;
    private SceneObject? content;
    private float height;
    private float scrolled;

    protected abstract string Title { get; }

    protected abstract void Draw(DebugPage page);

    protected override void OnActivate()
    {
        var panel = new Panel("Window")
        {
            Skin = Skin.Dark with { Top = "#241640FC", Low = "#1C1034FC" },
            Radius = 16,
            Components = [new WindowDrag { window = this }],
            Children =
            [
                new Label("Title") { Text = Title, Size = 24, Place = Place.Top(Head) },
                new Panel("View") { Masks = true, Place = Place.Fill(10, 10, 10, Head) },
            ],
        };
        window = panel.Build();
        view = window.Find("View");
        // The depth takes windowID only at this moment, so the ID has to be set before activation;
        // an ID of 9 gives depth 1009.
        canvas = Scene.Add(new SceneObject(Title) { Components = [new Canvas { depth = 1000 + windowID }], Children = [window] });
        height = -1;
    }

    protected override void OnDeactivate()
    {
        // With content null, the first update after another activation builds the widgets again,
        // even if the page lists the same items.
        canvas?.Destroy();
        (canvas, content) = (null, null);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (window?.Rect is not { } rect) return;
        // Typed text has to reach the page before Draw, so that Field can return it in this same
        // frame.
        foreach (var (index, control) in fields)
            if (control.Text != page.TextOf(index)) page.Type(index, control.Text ?? "");
        page.Begin();
        Draw(page);
        // A field is listed with an empty text, so typing alone changes no item and the control
        // being typed into is not replaced.
        if (page.End() || content is null) Build();
        foreach (var (index, control) in fields)
            if (control.Text != page.TextOf(index)) control.Text = page.TextOf(index);
        rect.Place = Place.UpperLeft(windowRect.X, windowRect.Y, windowRect.Width, windowRect.Height);
        if (Input.Wheel != 0 && rect.Contains(Input.Pointer)) scrolled -= Input.Wheel * Line * 3;
        // The view is the window less the head and a lower margin of 10: contents of 600 in a
        // window of 500 can scroll by 600 - 500 + 40 + 10 = 150.
        scrolled = Math.Clamp(scrolled, 0, Math.Max(0, height - windowRect.Height + Head + 10));
        content?.Rect!.Place = Place.UpperLeft(0, -scrolled, windowRect.Width - 20, height);
    }

    private void Build()
    {
        content?.Destroy();
        fields.Clear();
        var widgets = new List<Widget>();
        // One line above the top, so that the first Row lands at 0.
        var (x, y) = (0f, -Line);
        for (var i = 0; i < page.Items.Count; i++)
        {
            var (kind, text, skin) = page.Items[i];
            // The click handler needs a copy, because all handlers would share i and see its final
            // value.
            var index = i;
            if (kind == DebugPage.Kind.Row)
            {
                (x, y) = (LabelWidth, y + Line);
                widgets.Add(new Label("Row") { Text = text, Size = Letter, Align = TextAlign.Left, Place = Place.UpperLeft(0, y, LabelWidth, Line - 4) });
                continue;
            }

            var width = kind == DebugPage.Kind.Field ? 300 : text.Sum(static letter => letter < 256 ? Letter * 0.56f : Letter) + 20;
            // An item that would cross the right margin moves down a line, unless it is the first
            // there: moving that one would gain no room. At a window width of 500 the limit is
            // 480.
            if (x > LabelWidth && x + width > windowRect.Width - 20) (x, y) = (LabelWidth, y + Line);
            var place = Place.UpperLeft(x, y, width, Line - 4);
            x += width + 4;
            widgets.Add(kind switch
            {
                DebugPage.Kind.Text => new Label("Text") { Text = text, Size = Letter, Align = TextAlign.Left, Place = place },
                DebugPage.Kind.Field => new InputField($"{index}") { Text = page.TextOf(index), Size = Letter, Place = place },
                _ => new Button(text) { Caption = text, CaptionSize = Letter, Skin = skin!, Radius = 8, Place = place, Clicked = () => page.Press(index) },
            });
        }

        height = y + Line;
        content = view!.Hang(new Panel("Content") { Children = widgets }.Build());
        // The name of an input field is its item index, which ties the control back to the page.
        foreach (var child in content.Children)
            if (child.Get<InputControl>() is { } field) fields.Add((int.Parse(child.Name, System.Globalization.CultureInfo.InvariantCulture), field));
    }

    private sealed class WindowDrag : Component, IDrag
    {
        public required DebugWindow window;

        /// <summary>
        /// windowRect counts Y downwards, so an upward delta is subtracted; the next update moves
        /// the window itself.
        /// </summary>
        public void OnDrag(PointerEvent pointer) =>
            window.windowRect = window.windowRect with { X = window.windowRect.X + pointer.Delta.X, Y = window.windowRect.Y - pointer.Delta.Y };
    }
}
