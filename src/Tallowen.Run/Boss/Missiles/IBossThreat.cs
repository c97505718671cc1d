namespace Tallowen.Run.Boss.Missiles;

/// <summary>Something on the road that shows the runner where a boss will hit.</summary>
public interface IBossThreat
{
    Vector3 Place { get; }

    /// <summary>Metres to each side of the place.</summary>
    float HalfWidth { get; }

    /// <summary>It hits there whatever the runner does.</summary>
    bool IsSettled { get; }

    /// <summary>So low that he can jump it.</summary>
    bool IsLow => false;
}
