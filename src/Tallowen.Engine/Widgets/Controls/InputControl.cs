/*
 * Edits a text with a mark in it, while the pointer system's Focus says which field has the keys.
 * BeginEdit takes the focus and EndEdit gives it up; between them OnUpdate turns each frame's keys
 * into typing, deleting and moving the mark. Typed and pasted letters go through Type, which asks
 * the validators, and each change of the text ends in the Text setter, which redraws and tells
 * Changed. The mark stays between 0 and the length of the text.
 */
namespace Tallowen.Engine.Widgets.Controls;

/// <summary>A field to type into; a click gives it the keys.</summary>
public sealed class InputControl : Selectable, IPointerClick
{
    private const float FirstRepeat = 0.4f;
    private const float NextRepeat = 0.05f;
    private static readonly Key[] Repeating = [Key.Backspace, Key.Delete, Key.Left, Key.Right];

    /// <summary>Shows the text as it was typed.</summary>
    public TextGraphic? label;

    /// <summary>Shown while the field is empty.</summary>
    public SceneObject? placeholder;

    /// <summary>Stands where the next letter goes.</summary>
    public SceneObject? caret;

    /// <summary>0 for no limit.</summary>
    public int characterLimit;
    public bool isMultiline;

    private string text = "";
    private int position;
    private float repeatIn;
    private bool isLeaving;

    /// <summary>Each change, by code too.</summary>
    public event Action<string>? Changed;

    /// <summary>The player has finished.</summary>
    public event Action<string>? Ended;

    /// <summary>Enter was pressed in a field of one line.</summary>
    public event Action? Submitted;

    /// <summary>Asked for each letter in the order attached; 0 refuses it.</summary>
    public event InputValidator? Validate;

    /// <summary>Letters before the mark.</summary>
    public int Position => position;

    /// <summary>Some field has the keys.</summary>
    public static bool IsTyping => PointerSystem.Instance.Focus.Value is not null;

    public bool IsEditing => PointerSystem.Instance.Focus.Value == this;

    public string? Text
    {
        get => text;
        set
        {
            value ??= "";
            if (text == value) return;
            text = value;
            // While editing, the mark stays where it is unless the text became too short: at 5, a
            // change to "hi" puts it at 2. Without the focus it goes to the end.
            position = Math.Min(position, text.Length);
            if (!IsEditing) position = text.Length;
            Show();
            // Told last, so that listeners see the new text with its mark already in place.
            Changed?.Invoke(text);
        }
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (CanUse) BeginEdit();
    }

    public void BeginEdit()
    {
        if (IsEditing) return;
        // The other field ends while it still has the focus, since EndEdit does nothing without
        // it; its Ended is told before this field begins.
        PointerSystem.Instance.Focus.Value?.EndEdit();
        PointerSystem.Instance.Focus = this;
        // An Escape left over from an earlier edit would otherwise end this one at its first
        // update.
        isLeaving = false;
        position = text.Length;
        Show();
    }

    public void EndEdit()
    {
        if (!IsEditing) return;
        PointerSystem.Instance.Focus = default;
        Show();
        Ended?.Invoke(text);
    }

    /// <summary>Enters letters at the mark, as if they were typed.</summary>
    public void Type(ReadOnlySpan<char> letters)
    {
        foreach (var letter in letters)
        {
            // Checked for each letter, so a long paste fills the field up to the limit and the
            // rest is dropped.
            if (characterLimit > 0 && text.Length >= characterLimit) return;
            // Tabs and carriage returns are skipped, and line breaks too in a field of one line;
            // the letters after them still enter.
            if (char.IsControl(letter) && !(isMultiline && letter == '\n')) continue;
            var allowed = Ask(letter);
            if (allowed != '\0') Insert(allowed);
        }
    }

    protected override void OnCreate()
    {
        if (label is not null) (label.PlainText, label.IsTyped) = (true, true);
        position = text.Length;
        Show();
    }

    protected override void OnDeactivate()
    {
        base.OnDeactivate();
        EndEdit();
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!IsEditing) return;
        // Escape was released in the frame before; the field now gives up the keys without
        // handling any others.
        if (isLeaving)
        {
            isLeaving = false;
            EndEdit();
            return;
        }

        // Until the next frame the key belongs to the field: whoever closes boxes with it sees that somebody is typing.
        isLeaving = Input.WasReleased(Key.Escape);
        if (Input.IsDown(Key.Control))
        {
            if (Input.WasPressed(Key.V)) Type(Application.Clipboard);
            if (Input.WasPressed(Key.C)) Application.Clipboard = text;
            // While Control is held nothing else is handled, so the V of a paste isn't typed as
            // well.
            return;
        }

        if (Input.Typed.Length > 0) Type(Input.Typed);
        foreach (var key in Repeating)
            if (IsDue(key, time.RealDelta)) Press(key);
        if (Input.WasPressed(Key.Home)) MoveTo(0);
        if (Input.WasPressed(Key.End)) MoveTo(text.Length);
        if (!Input.WasPressed(Key.Enter)) return;
        if (isMultiline)
        {
            // Goes through Type, so the limit and the validators apply to line breaks too.
            Type("\n");
            return;
        }

        // Ended is told before Submitted, and the focus is already free: a listener of Submitted
        // may call BeginEdit to go on typing.
        EndEdit();
        Submitted?.Invoke();
    }

    private char Ask(char typed)
    {
        if (Validate is null) return typed;
        // Calling the event directly would return only the last validator's answer. Here each one
        // gets the letter as the one before left it, and the first 0 ends the round.
        foreach (var validator in Delegate.EnumerateInvocationList(Validate))
        {
            typed = validator(text, position, typed);
            if (typed == '\0') break;
        }

        return typed;
    }

    private void Insert(char letter)
    {
        // The mark moves before the text is set, so Show and Changed already see it behind the new
        // letter: "ac" with the mark at 1 and a "b" becomes "abc" with the mark at 2.
        var at = position++;
        Text = text.Insert(at, letter.ToString());
    }

    /// <summary>
    /// True at the press, after 0.4 seconds of holding, then about every 0.05. The keys share one
    /// countdown, which any new press starts again; a long frame still gives a key one repeat at
    /// most.
    /// </summary>
    private bool IsDue(Key key, float seconds)
    {
        if (Input.WasPressed(key))
        {
            repeatIn = FirstRepeat;
            return true;
        }

        if (!Input.IsDown(key)) return false;
        repeatIn -= seconds;
        if (repeatIn > 0) return false;
        repeatIn = NextRepeat;
        return true;
    }

    private void Press(Key key)
    {
        switch (key)
        {
            case Key.Left: MoveTo(position - 1); break;
            case Key.Right: MoveTo(position + 1); break;
            case Key.Delete when position < text.Length: Text = text.Remove(position, 1); break;
            case Key.Backspace when position > 0:
                // Moved first, for the same reason as in Insert: "abc" with the mark at 2 becomes
                // "ac" with the mark at 1.
                position--;
                Text = text.Remove(position, 1);
                break;
        }
    }

    private void MoveTo(int wanted)
    {
        position = Math.Clamp(wanted, 0, text.Length);
        Show();
    }

    private void Show()
    {
        // Text may be set before the field belongs to an object; OnCreate shows it then.
        if (Owner is null) return;
        if (label is not null) label.Text = text;
        if (placeholder is not null) placeholder.Active = text.Length == 0 && !IsEditing;
        if (caret is null) return;
        caret.Active = IsEditing;
        if (IsEditing && label is not null && caret.Rect is { } mark) mark.AnchoredPosition = CaretPlace(label);
    }

    /// <summary>Counted from the middle of the label's left edge, where the mark is anchored.</summary>
    private Vector2 CaretPlace(TextGraphic shown)
    {
        var room = shown.Rect.Local;
        var line = shown.Size * shown.LineSpacing;
        // Where the mark stands when there are no letters: half a line below the top, or in the
        // middle of a field of one line.
        var place = new Vector2(room.X, isMultiline ? room.Max.Y - (line / 2) : room.Center.Y);
        foreach (ref readonly var letter in shown.Letters)
        {
            var area = letter.Area;
            // The mark goes to the left edge of the first letter at or after its position. If
            // there is none, it keeps the place behind the last letter: in "ab" at 2, the right
            // edge of "b".
            if (letter.Index >= position)
            {
                place = new(area.X, area.Center.Y);
                break;
            }

            // After a line break the mark belongs at the left edge, one letter area lower, even if
            // nothing follows there yet.
            place = letter.Rune.Value == '\n' ? new(room.X, area.Center.Y - area.Height) : new(area.Max.X, area.Center.Y);
        }

        return place - new Vector2(room.X, room.Center.Y);
    }
}
