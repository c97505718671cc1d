namespace Tallowen.Data.Messages;

/// <summary>Where and in which version the game runs.</summary>
public sealed class PlatformInfo
{
    public DevicePlatform devicePlatform;
    public string? analyticsDeviceID;
    public string? channelID;
    public string? clientVersionCode;
}
