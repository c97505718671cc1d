namespace Tallowen.Server;

/// <summary>Tells when the player's online session begins and ends, also by a lost connection.</summary>
public interface IOnlineSession
{
    event Action? LoggedIn;

    event Action? LoggedOut;

    /// <summary>How many logins were asked for so far.</summary>
    int LoginCount { get; }
}
