using System.Security.Cryptography;
using Tallowen.Engine.Objects;

namespace Tallowen.Engine.Hosting;

/// <summary>What <see cref="Application"/> knows of the running game.</summary>
internal sealed class ApplicationState
{
    private const string IdFile = "installation";
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);
    private static readonly Log Log = new(typeof(Application));

    private readonly List<Task> held = [];
    private string? installationId;

    public event Action? Quitting;

    public event Action<bool>? PauseChanged;

    public string DataFolder { get; set; } = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Tallowen");

    public string ContentFolder { get; set; } = Path.Combine(AppContext.BaseDirectory, "content");

    public bool IsOnline { get; set; }

    public bool IsRepeatable { get; set; } = true;

    public string Clipboard { get; set; } = "";

    public bool HasFocus { get; set; } = true;

    public bool Paused { get; private set; }

    public bool IsQuitting { get; private set; }

    public string InstallationId => installationId ??= ReadOrMakeId();

    public void SetPaused(bool paused)
    {
        if (Paused == paused) return;
        Paused = paused;
        Faults.Tell(PauseChanged, nameof(PauseChanged), listener => listener(Paused));
    }

    public void Quit()
    {
        if (IsQuitting) return;
        IsQuitting = true;
        Faults.Tell(Quitting, nameof(Quitting), static listener => listener());
    }

    public void Hold(Task work)
    {
        held.RemoveAll(static task => task.IsCompletedSuccessfully);
        held.Add(work);
    }

    public void FinishQuit()
    {
        Quit();
        try
        {
            if (!Task.WaitAll([.. held], Patience)) Log.Error("Gave up waiting for the last save");
        }
        catch (AggregateException exception)
        {
            Log.Error("The last save failed", exception);
        }

        Faults.Summarise();
    }

    private string ReadOrMakeId()
    {
        var path = Path.Combine(DataFolder, IdFile);
        try
        {
            if (File.Exists(path) && File.ReadAllText(path) is { Length: 32 } known) return known;
            var made = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16));
            Directory.CreateDirectory(DataFolder);
            SafeFile.Write(path, System.Text.Encoding.ASCII.GetBytes(made));
            return made;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error("Can't keep the installation's name", exception);
            return Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16));
        }
    }
}
