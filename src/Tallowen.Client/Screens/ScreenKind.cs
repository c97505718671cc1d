namespace Tallowen.Client.Screens;

/// <summary>What a screen is to the stack that shows it.</summary>
[Flags]
public enum ScreenKind
{
    /// <summary>Shown by states that list it, such as a bar over several screens.</summary>
    Panel = 0,

    /// <summary>A step on the way through the menus: it can be gone back to.</summary>
    State = 1,

    /// <summary>Opened over any state, with a text and an answer or with a model of its own.</summary>
    Box = 2,
}
