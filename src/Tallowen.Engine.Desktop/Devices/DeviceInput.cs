using System.Text;
using Raylib_cs;

namespace Tallowen.Engine.Desktop.Devices;

/// <summary>
/// Turns keys and mouse into the input of single frames. Devices are asked more often than frames are played: what was pressed
/// in between is kept, so that each press is seen in exactly one frame.
/// </summary>
internal sealed class DeviceInput(SystemDisplay display)
{
    private readonly InputFrame last = new();
    private readonly StringBuilder typed = new();
    private UInt128 held;
    private UInt128 pressed;
    private UInt128 commands;
    private bool isButtonHeld;
    private bool isButtonPressed;
    private bool isButtonOld;
    private int missedClicks;
    private float wheel;
    private string clipboard = "";

    /// <summary>After each time that the window has heard from the system.</summary>
    public void Listen()
    {
        held = 0;
        foreach (var (key, code) in KeyTable.Codes)
            if (Raylib.IsKeyDown(code)) held |= UInt128.One << (int)key;
        for (var code = Raylib.GetKeyPressed(); code != 0; code = Raylib.GetKeyPressed())
            if (KeyTable.Find((KeyboardKey)code) is var key and not Key.None) Press(UInt128.One << (int)key);
        for (var letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed())
            if (Rune.TryCreate(letter, out var rune)) typed.Append(rune.ToString());
        var isDown = (bool)Raylib.IsMouseButtonDown(MouseButton.Left);
        isButtonOld &= isDown;
        isButtonHeld = isDown && !isButtonOld;
        isButtonPressed |= Raylib.IsMouseButtonPressed(MouseButton.Left) && !isButtonOld;
        var missed = display.TakeMissedClicks(isDown || isButtonPressed);
        if (Raylib.IsCursorOnScreen()) missedClicks += missed;
        wheel += Raylib.GetMouseWheelMove();
    }

    /// <summary>Nobody meant what he pressed before he could see it.</summary>
    public void Forget()
    {
        // The second look tells of a short click that the first one heard.
        Listen();
        Listen();
        (pressed, isButtonPressed, missedClicks, wheel) = (0, false, 0, 0);
        (isButtonOld, isButtonHeld) = (isButtonHeld || isButtonOld, false);
        typed.Clear();
    }

    /// <summary>For keys that are the window's own: true once for each press.</summary>
    public bool TakePress(Key key)
    {
        var bit = UInt128.One << (int)key;
        var isPressed = (commands & bit) != 0;
        commands &= ~bit;
        return isPressed;
    }

    /// <summary>Fills the next frame with all that has come since the last one.</summary>
    public void Fill(InputFrame frame)
    {
        // Pressed again since the last frame: that one must first see it let go.
        var again = pressed & last.Keys;
        frame.Keys = (held | pressed) & ~again;
        pressed = again;
        frame.IsPointerDown = (isButtonHeld || isButtonPressed) && !(isButtonPressed && last.IsPointerDown);
        isButtonPressed &= last.IsPointerDown;
        if (missedClicks > 0 && !frame.IsPointerDown && !last.IsPointerDown)
        {
            missedClicks--;
            frame.IsPointerDown = true;
        }

        frame.Pointer = Pointer();
        frame.Wheel = wheel;
        frame.Typed = typed.Length == 0 ? "" : typed.ToString();
        wheel = 0;
        typed.Clear();
        last.CopyFrom(frame);
    }

    /// <summary>The game's clipboard is the system's: taken when something may be pasted, given when something was copied.</summary>
    public void ShareClipboard(InputFrame frame)
    {
        if (Application.Clipboard != clipboard) Raylib.SetClipboardText(clipboard = Application.Clipboard);
        else if (frame.IsDown(Key.Control) && (pressed | frame.Keys & ~last.Keys) != 0) Application.Clipboard = clipboard = Raylib.GetClipboardText_();
    }

    private void Press(UInt128 key) => (pressed, commands) = (pressed | key, commands | key);

    private static Vector2 Pointer()
    {
        var mouse = Raylib.GetMousePosition();
        return new Vector2(mouse.X / Raylib.GetScreenWidth(), 1 - (mouse.Y / Raylib.GetScreenHeight())) * Display.CanvasSize;
    }
}
