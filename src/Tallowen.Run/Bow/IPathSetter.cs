namespace Tallowen.Run.Bow;

/// <summary>Flies in along points that it is given.</summary>
public interface IPathSetter
{
    void SetPathList(IReadOnlyList<Vector3> positions);
}
