namespace Tallowen.Client.Online;

/// <summary>What was done to a message before it was sent; the last byte of each frame.</summary>
[Flags]
public enum ControlFlag : byte
{
    None = 0,
    Compression = 1,
    Encryption = 2,
}
