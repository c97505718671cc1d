/*
 * Keeps a friend's identity, level and ladder standing as numbered values, so that when the score
 * alone has changed since the last sending, just bit 6 is marked and LadderScore travels alone.
 */
namespace Tallowen.Data.Messages;

/// <summary>A friend and his standing.</summary>
public sealed class Friend : Message<Friend>, INetworkObject
{
    public int InstanceID { get; set => Set(ref field, value, 0); }
    public string? UserID { get; set => Set(ref field, value, 1); }
    public string? UserName { get; set => Set(ref field, value, 2); }
    public string? Icon { get; set => Set(ref field, value, 3); }
    public int PlayerLevel { get; set => Set(ref field, value, 4); }
    public LadderTournamentGroup LadderGroup { get; set => Set(ref field, value, 5); }
    public long LadderScore { get; set => Set(ref field, value, 6); }
}
