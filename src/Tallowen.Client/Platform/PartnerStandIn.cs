namespace Tallowen.Client.Platform;

/// <summary>In place of a partner, where the game is distributed without one: remembers the last calls.</summary>
public sealed class PartnerStandIn : IPartnerLink
{
    private const int Remembered = 100;

    private readonly Queue<(string Method, object[] Args)> calls = new();

    /// <summary>The oldest first.</summary>
    public IReadOnlyCollection<(string Method, object[] Args)> Calls => calls;

    public void Send(string method, params object[] args)
    {
        if (calls.Count == Remembered) calls.Dequeue();
        calls.Enqueue((method, args));
    }
}
