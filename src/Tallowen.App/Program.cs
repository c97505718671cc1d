using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;
using Tallowen.App;
using Tallowen.Data.Saves;
using Tallowen.Engine.Art;
using Tallowen.Engine.Desktop;
using Tallowen.Engine.Desktop.Devices;

// A variable of the system can switch languages on again, and then no number in the game's own texts could be read.
CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;

try
{
    var switches = Switches.Parse(args);
    if (switches.WantsHelp)
    {
        Console.WriteLine(Switches.Help);
        return 0;
    }

    if (switches.Screen is "")
    {
        Console.WriteLine(string.Join('\n', ScreenTrial.Names));
        return 0;
    }

    var display = switches.Headless ? null : SystemDisplay.Open();

    // The first screen names its pictures while the window still opens.
    if (display is not null) _ = Task.Run(static () => Painting.Named(""));
    _ = Task.Run(static () =>
    {
        GameDataSet.ReadAhead();
        SaveHelper.WarmUp();
        Template.Named("");
    });
    using var session = new Session(switches);
    using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Quit);
    using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Quit);

    // The terminal that the game was started from is closed: a window has a cross of its own.
    using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, switches.Headless ? Quit : static signal => signal.Cancel = true);
    try
    {
        if (switches.Headless) RunHeadless(session);
        else RunInWindow(display, session, switches);
    }
    catch (Exception exception) when (exception is not NoDisplayException)
    {
        // What the player has reached is still saved.
        new Log(typeof(Session)).Fatal($"The game has to end: {exception}");
    }

    var result = session.Finish();
    try
    {
        if (session.Times is { } times) Console.WriteLine(times.Report());
        Console.WriteLine(result);
    }
    catch (IOException)
    {
        // The terminal that the game was started from is closed.
    }

    return session.HasErrors ? 1 : 0;

    void Quit(PosixSignalContext signal)
    {
        signal.Cancel = true;
        session.AskToQuit();
    }
}
catch (UsageException problem)
{
    Console.Error.WriteLine(problem.Message);
    return 2;
}
catch (NoDisplayException)
{
    Console.Error.WriteLine("There is no display with OpenGL to open a window on; --headless plays without one");
    return 2;
}

static void RunHeadless(Session session)
{
    var nothing = new InputFrame();
    while (!session.IsOver)
    {
        var start = Stopwatch.GetTimestamp();
        session.Step(nothing);
        session.Times?.Add(Stopwatch.GetTimestamp() - start);
    }
}

static void RunInWindow(SystemDisplay? display, Session session, Switches switches)
{
    var settings = new WindowSettings
    {
        Width = switches.Size.Width, Height = switches.Size.Height, Quality = switches.Quality, Speed = switches.Speed, Screenshot = switches.Screenshot,
        CoverFocus = Titles.Focus,
    };
    using var window = new GameWindow(display ?? throw new NoDisplayException(), settings, session.Step);
    window.Run(() => session.IsOver, ticks => session.Times?.Add(ticks));
    if (session.Times is not null) Console.WriteLine(window.Figures);
}
