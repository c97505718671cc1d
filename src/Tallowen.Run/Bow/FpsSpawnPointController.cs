namespace Tallowen.Run.Bow;

/// <summary>The places from which the targets of a bow episode come, seen from where he stands and shoots.</summary>
public sealed class FpsSpawnPointController : Component
{
    /// <summary>Places higher than this are in the air.</summary>
    public static readonly float GroundHeight = 1;

    public SceneObject[] normalEnemyPoints = [];
    public SceneObject[] flyingEnemyPoints = [];

    /// <summary>How high those hover who come from above.</summary>
    public List<float> topHeightRange = [];

    /// <summary>The same for those who rise from the ground.</summary>
    public List<float> downHeightRange = [];

    private readonly List<SceneObject> left = new(8);

    public void GetNormalSpawnPoints(int count, List<SceneObject> container) => GetSpawnPoints(count, container, normalEnemyPoints);

    public void GetFlyingSpawnPoints(int count, List<SceneObject> container) => GetSpawnPoints(count, container, flyingEnemyPoints);

    /// <summary>Adds so many different places, drawn by chance; no more than there are.</summary>
    public void GetSpawnPoints(int count, List<SceneObject> container, SceneObject[] source)
    {
        left.Clear();
        foreach (var point in source) left.Add(point);
        for (; count > 0 && left.Count > 0; count--) container.Add(Rng.Run.Draw(left));
    }

    /// <summary>The height in the world at which somebody from this place hovers.</summary>
    public float GetTargetHeight(SceneObject point)
    {
        var heights = point.Position.Y > GroundHeight ? topHeightRange : downHeightRange;
        return Owner.WorldPosition.Y + heights[Rng.Run.Next(0, heights.Count)];
    }

    public override IEnumerable<string> Problems()
    {
        if (topHeightRange.Count == 0 || downHeightRange.Count == 0) yield return "Nobody knows how high to hover";
        foreach (var row in GameDataSet.Instance.fpsSpawnConfigDictionary.Values)
        {
            if (row.ConfigItems.Exists(wave => wave.NormalCount > normalEnemyPoints.Length || wave.FlyingCount > flyingEnemyPoints.Length))
                yield return $"The bow episode of level {row.LevelID} has more targets in a wave than there are places";
        }
    }
}
