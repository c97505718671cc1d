namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of a change to name, icon or account.</summary>
public enum AccountResult
{
    Success,
    UsernameAlreadyExists,
    DeviceAlreadyExists,
    InvalidUsername,
    InvalidPassword,
    InvalidDeviceID,
    InvalidIcon,
    NeedOnline,
}
