namespace Tallowen.Server.Objectives;

/// <summary>Something that the player's deeds bring closer until it is done.</summary>
public interface IObjective
{
    /// <summary>The record that the objective works on, by which it is found again.</summary>
    object Tag { get; }

    bool Completed { get; }

    void ReceiveEvent(KPIType type, int value);

    void OnComplete();
}
