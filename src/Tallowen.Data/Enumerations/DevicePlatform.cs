namespace Tallowen.Data.Enumerations;

/// <summary>Platform that the online service is told.</summary>
public enum DevicePlatform
{
    Android,
    iOS,
}
