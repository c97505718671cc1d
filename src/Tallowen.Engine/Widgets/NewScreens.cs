namespace Tallowen.Engine.Widgets;

/// <summary>Lets the window know of a screen that is shown for the first time: it waits a moment for its pictures.</summary>
public sealed class NewScreens
{
    public static NewScreens Instance => RunningGame.Get<NewScreens>();

    /// <summary>The frame in which the last one was made.</summary>
    public long Since { get; private set; } = long.MinValue;

    public void Tell() => Since = Clock.Frame;
}
