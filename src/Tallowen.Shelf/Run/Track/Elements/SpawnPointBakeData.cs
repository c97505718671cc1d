/*
 * Holds plain values beside references to splines, templates, points and scene objects, and has no
 * logic of its own. The fields stay writable after creation. A copy made by a with expression
 * shares the referenced objects, so a change inside one of them shows in both records.
 */
namespace Tallowen.Run.Track.Elements;

/// <summary>All that a point says about the thing that stands there, without the point itself.</summary>
public sealed record SpawnPointBakeData
{
    public Vector3 position;
    public Vector3 localScale;

    /// <summary>Degrees.</summary>
    public Vector3 rotation;
    public bool usePhysicsTrigger;
    public GameElementPoint.PointType pointType;
    public Spline? spline;
    public Template? template;
    public float distance;
    public int splineIndex;
    public float totalDistance;
    public float distanceToStart;
    public float triggerDistance;
    public Spline? moveItemspline;
    public EnemySpawnPoint? enemyPointRef;
    public CollectableItemSpwanPoint? gpePointRef;
    public CollectableGPEType gpeType;
    public int reviveDirection = 1;
    public Spline? overrideReviveSpline;
    public bool reviveWithSafePoint;
    public bool overrideEffectDuration;
    public float duration;
    public bool overrideSpawnDistance;
    public float spawnDistance;
    /// <summary>
    /// Record equality compares this array by reference: two records with equal entries in separate
    /// arrays are not equal.
    /// </summary>
    public SceneObject[] effectedSceneObjects = [];
    public Chunk? owner;
}
