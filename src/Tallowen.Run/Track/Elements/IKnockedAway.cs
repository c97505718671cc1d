namespace Tallowen.Run.Track.Elements;

/// <summary>A thing whose end changes what lies around it.</summary>
public interface IKnockedAway
{
    /// <summary>Learns from its point what goes with it and which sides of the lane it frees.</summary>
    void Prepare(GameElementPoint point);
}
