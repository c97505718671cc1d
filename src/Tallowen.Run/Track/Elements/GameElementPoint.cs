using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Track.Elements;

/// <summary>A place on a piece of track where something will stand when the runner comes near.</summary>
public sealed class GameElementPoint : Component
{
    public PointType pointType;

    /// <summary>What a normal or triggered point makes; enemies and things to collect come from points of their own.</summary>
    public Template? template;

    /// <summary>The thing goes off when the runner touches its volume, not by distance.</summary>
    public bool usePhysicsTrigger;

    /// <summary>Metres from the start of the piece.</summary>
    public float totalDistance;

    /// <summary>Metres from the origin that the runner's way is counted from.</summary>
    public float distanceToStart;

    /// <summary>Metres before the runner at which it goes off.</summary>
    public float triggerDistance;

    /// <summary>Seconds that an effect collected here lasts; 0 leaves that to the effect.</summary>
    public float duration;

    /// <summary>Metres before the runner at which an enemy comes; null is as usual.</summary>
    public float? spawnDistance;

    /// <summary>What is knocked away together with the thing that stands here.</summary>
    public SceneObject[] effectedSceneObjects = [];
    public Chunk owner = null!;

    /// <summary>What came out of it last.</summary>
    public Ref<IDynamicGroupElement> elementInstance;

    /// <summary>Who serves the point.</summary>
    public enum PointType
    {
        NormalElement,
        TriggeredElement,
        EnemyElement,
        CollectElement,
    }

    /// <summary>The sides of the lane that the thing here blocks.</summary>
    public GameElementExtension? Extension { get; private set; }

    /// <summary>Metres before the runner.</summary>
    public float Distance2Player() => distanceToStart - (PlayerController.Instance?.calculatedDistance ?? 0);

    public void GetEffectedInstances(List<IRecyclableInstance> found)
    {
        foreach (var thing in effectedSceneObjects)
            if (thing.GetBelow<IRecyclableInstance>() is { } part) found.Add(part);
    }

    public void GetDynamicInstances(List<GameElementPoint> found)
    {
        foreach (var thing in effectedSceneObjects)
            if (thing.Get<GameElementPoint>() is { } point) found.Add(point);
    }

    public override IEnumerable<string> Problems()
    {
        if (pointType is PointType.NormalElement or PointType.TriggeredElement && template is null) yield return "The point doesn't say what stands there";
    }

    protected override void OnCreate() => Extension = Owner.Get<GameElementExtension>();
}
