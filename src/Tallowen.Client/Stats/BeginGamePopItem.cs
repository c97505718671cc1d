namespace Tallowen.Client.Stats;

/// <summary>What opens by itself when the game begins; combined, what has been opened already.</summary>
[Flags]
public enum BeginGamePopItem
{
    None = 0,
    VIPPopItem = 1,
    NoticePopItem = 2,
    SignInPopItem = 4,
}
