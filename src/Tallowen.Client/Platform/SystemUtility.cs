using System.Globalization;

namespace Tallowen.Client.Platform;

/// <summary>The one way to the device's utilities, whatever the device.</summary>
public sealed class SystemUtility : ISystemUtility
{
    public bool enableDebug;

    private static readonly Log Log = new(typeof(SystemUtility));

    public static SystemUtility Instance => RunningGame.Get<SystemUtility>();

    public ISystemUtility Implementation { get; set; } = new DesktopUtility();

    /// <summary>1.2.3 is 10203; anything but three numbers is 0.</summary>
    public static int CodeOf(string? version)
    {
        var code = 0;
        var parts = (version ?? "").Split('.');
        foreach (var part in parts)
        {
            if (parts.Length != 3 || !int.TryParse(part, NumberStyles.None, null, out var number)) return 0;
            code = (code * 100) + number;
        }

        return code;
    }

    public int GetVersionCode() => CodeOf(Application.Version);

    // What players copy is nobody's business: the log only says that they did.
    public void SetClipboard(string text)
    {
        if (enableDebug) Log.Info("SetClipboard");
        Implementation.SetClipboard(text);
    }

    public void GetClipboard(Action<string> callback)
    {
        if (enableDebug) Log.Info("GetClipboard");
        Implementation.GetClipboard(callback);
    }

    public string GetChannelID()
    {
        var channel = Implementation.GetChannelID();
        if (enableDebug) Log.Info($"GetChannelID: {channel}");
        return channel;
    }
}
