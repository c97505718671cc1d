namespace Tallowen.Engine.Hosting;

/// <summary>The program around the game: its folders, its name on this machine, its end.</summary>
public static class Application
{
    /// <summary>Raised once, however the game is closed.</summary>
    public static event Action Quitting
    {
        add => State.Quitting += value;
        remove => State.Quitting -= value;
    }

    /// <summary>Where saves and preferences live.</summary>
    public static string DataFolder
    {
        get => State.DataFolder;
        set => State.DataFolder = value;
    }

    /// <summary>Where files lie that only spare the next start work. They may be deleted, so no other program has a folder of that name.</summary>
    public static string CacheFolder => SpareFiles.Instance.Folder ?? Path.Combine(DataFolder, "tallowen-cache");

    public static string ContentFolder
    {
        get => State.ContentFolder;
        set => State.ContentFolder = value;
    }

    /// <summary>A random name for this installation, made at its first start.</summary>
    public static string InstallationId => State.InstallationId;

    public static string Version => "1.0.0";

    public static bool IsOnline
    {
        get => State.IsOnline;
        set => State.IsOnline = value;
    }

    /// <summary>False while a person plays and nobody records it: then nothing has to happen in the same frame another time.</summary>
    public static bool IsRepeatable
    {
        get => State.IsRepeatable;
        set => State.IsRepeatable = value;
    }

    public static string Clipboard
    {
        get => State.Clipboard;
        set => State.Clipboard = value;
    }

    /// <summary>False while another program has taken the keys from the window.</summary>
    public static bool HasFocus
    {
        get => State.HasFocus;
        set => State.HasFocus = value;
    }

    /// <summary>Minimised; losing the focus is not a pause.</summary>
    public static bool Paused
    {
        get => State.Paused;
        set => State.SetPaused(value);
    }

    /// <summary>Heard when the window is minimised and when it comes back.</summary>
    public static event Action<bool> PauseChanged
    {
        add => State.PauseChanged += value;
        remove => State.PauseChanged -= value;
    }

    public static bool IsQuitting => State.IsQuitting;

    private static ApplicationState State => RunningGame.Get<ApplicationState>();

    /// <summary>Ends the game after this frame.</summary>
    public static void Quit() => State.Quit();

    /// <summary>The process waits up to 5 s for this work before it ends.</summary>
    public static void HoldQuit(Task work) => State.Hold(work);

    /// <summary>Waits for all that was held; the host calls it last.</summary>
    public static void FinishQuit() => State.FinishQuit();
}
