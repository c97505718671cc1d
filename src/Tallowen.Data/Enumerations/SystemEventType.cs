namespace Tallowen.Data.Enumerations;

/// <summary>What the online service can demand at any time.</summary>
public enum SystemEventType
{
    ForceLogout,
}
