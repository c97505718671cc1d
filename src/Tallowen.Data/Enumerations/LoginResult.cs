namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of logging in or out.</summary>
public enum LoginResult
{
    Success,
    InvalidUsername,
    InvalidPassword,
    PasswordNotMatch,
    AlreadyLogin,
}
