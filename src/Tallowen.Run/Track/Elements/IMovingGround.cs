namespace Tallowen.Run.Track.Elements;

/// <summary>Ground that goes to and fro.</summary>
public interface IMovingGround
{
    /// <summary>Both ends, beside the place where it appears.</summary>
    void SetWay(Vector3 start, Vector3 end);
}
