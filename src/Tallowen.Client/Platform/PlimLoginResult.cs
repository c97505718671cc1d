namespace Tallowen.Client.Platform;

/// <summary>What a phone network answers to a login.</summary>
public sealed class PlimLoginResult
{
    public string? resultcode;
    public string? resultdesc;
    public string? authtype;
    public string? uniqueid;
    public string? passId;
    public string? expiresIn;
    public string? accessToken;
}
