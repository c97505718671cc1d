namespace Tallowen.Client.Platform;

/// <summary>What a phone network answers to the check of a number.</summary>
public sealed class VerifyMobileResult
{
    public string? resultcode;
    public string? desc;
    public string? rnd;
    public bool isLocalMobile;
}
