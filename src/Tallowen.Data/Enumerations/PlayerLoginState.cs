namespace Tallowen.Data.Enumerations;

/// <summary>Whether the player is here for the first time.</summary>
public enum PlayerLoginState
{
    None,
    FirstLogin,
    NormalLogin,
}
