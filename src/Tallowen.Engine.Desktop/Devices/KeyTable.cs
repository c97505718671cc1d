using Raylib_cs;

namespace Tallowen.Engine.Desktop.Devices;

/// <summary>Which key of the keyboard is which of the game's.</summary>
internal static class KeyTable
{
    public static readonly (Key Key, KeyboardKey Code)[] Codes =
    [
        .. from key in Enum.GetValues<Key>()
           let code = CodeOf(key)
           where code != KeyboardKey.Null
           select (key, code),
        (Key.Shift, KeyboardKey.RightShift), (Key.Control, KeyboardKey.RightControl), (Key.Alt, KeyboardKey.RightAlt), (Key.Enter, KeyboardKey.KpEnter),
    ];

    private static readonly Dictionary<KeyboardKey, Key> Keys = Codes.ToDictionary(pair => pair.Code, pair => pair.Key);

    public static Key Find(KeyboardKey code) => Keys.GetValueOrDefault(code);

    private static KeyboardKey CodeOf(Key key) => key switch
    {
        >= Key.A and <= Key.Z => KeyboardKey.A + (key - Key.A),
        >= Key.Digit0 and <= Key.Digit9 => KeyboardKey.Zero + (key - Key.Digit0),
        >= Key.F1 and <= Key.F12 => KeyboardKey.F1 + (key - Key.F1),
        Key.Shift => KeyboardKey.LeftShift,
        Key.Control => KeyboardKey.LeftControl,
        Key.Alt => KeyboardKey.LeftAlt,
        _ => Enum.TryParse<KeyboardKey>(key.ToString(), out var same) ? same : KeyboardKey.Null,
    };
}
