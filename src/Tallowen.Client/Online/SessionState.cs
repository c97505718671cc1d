namespace Tallowen.Client.Online;

/// <summary>The player's session with the online service.</summary>
public enum SessionState
{
    /// <summary>There is no connection.</summary>
    Invalid,
    Logout,
    Login,
    LoggingIn,
    LoggingOut,
}
