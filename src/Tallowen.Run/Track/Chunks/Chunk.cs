using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Track.Chunks;

/// <summary>One piece of track: three lanes from its start to its end, and the points where things will stand on them.</summary>
/// <remarks>Starts before the track is laid: the points of the first piece come first.</remarks>
[Order(FrameOrder.LevelManager - 1)]
public sealed partial class Chunk : Component, ILaneSections
{
    // Authored where the piece is built
    public required SceneObject startNode;
    public required SceneObject endNode;

    /// <summary>The middle lane of the first section.</summary>
    public required Lane centerLane;

    /// <summary>The sections that follow the first, in driving order.</summary>
    public Lane[] extraLanes = [];

    /// <summary>Ends of side ways, such as that of a bumper, that lead onto a lane.</summary>
    public ConnectPointsPeer[] connectPointsPeer = [];

    /// <summary>Where the runner meets the volume that tells he is here.</summary>
    public required SceneObject trigger;

    /// <summary>In the order of their distance.</summary>
    public List<GameElementPoint> elementsPoints = [];
    public List<ChunkManagedParticle> particleList = [];
    public string style = "";

    /// <summary>Laid by hand in a scene: it hands over its points itself.</summary>
    public bool autoPushSpawnPoint;

    /// <summary>A template shown on the piece when the scene starts.</summary>
    public string introAnimation = "";

    /// <summary>Metres along the middle lanes.</summary>
    public float distance;

    /// <summary>Metres from the start to the entry volume.</summary>
    public float startTriggerDistance;

    // Run
    /// <summary>Laid and not yet left behind.</summary>
    public bool markInUse;
    public Chunk? lastChunk;
    public Chunk? nextChunk;
    public string templateName = "";

    /// <summary>Effects, bullets and drops that hang below it beside the things of its own points.</summary>
    private const int RoomForOthers = 32;

    private static readonly Log Log = new(typeof(Chunk));
    private readonly List<SceneObject> effectList = [];
    private readonly List<IRecyclableInstance> recyclableInstances = [];
    private readonly List<IDynamicGroupElement> dynamicElements = [];
    private readonly List<BrokenRoad> brokenRoadList = [];
    private readonly List<TemplateLightmapData> lightmaps = [];
    private readonly List<ChunkMetaData> metaData = [];
    private SceneryVariants? variants;
    private BendTrigger? bend;
    private bool triggered;

    /// <summary>Everything that appears on the piece during a run hangs here.</summary>
    public SceneObject DynamicGroup { get; private set; } = null!;

    public Spline StartSpline { get; private set; } = null!;

    /// <summary>The middle ways of the later sections.</summary>
    public List<Spline> NextSplines { get; } = [];

    Lane ILaneSections.CenterLane => centerLane;

    IReadOnlyList<Lane> ILaneSections.ExtraLanes => extraLanes;

    /// <summary>Lays the piece: its start comes to lie on the given place.</summary>
    public void SetPosition(Vector3 position, Quaternion rotation)
    {
        Owner.WorldRotation = Maths.Rotation(-startNode.WorldAngles) * rotation;
        Owner.WorldPosition = position + Owner.WorldPosition - startNode.WorldPosition;
    }

    /// <summary>Makes it the next piece after another and joins their lanes.</summary>
    public void Init(Chunk previous)
    {
        triggered = false;
        lastChunk = previous;
        previous.nextChunk = this;
        nextChunk = null;
        markInUse = true;
        foreach (var part in recyclableInstances) part.ActiveInstance();
        foreach (var road in brokenRoadList) road.DisableRoad();
        foreach (var light in lightmaps) light.InitTemplateLightmapData();
        if (ChunkManager.Instance is { } track)
        {
            var turn = track.NextLook();
            variants?.Show(turn, track.FaceOf(style));
            if (bend is not null) bend.bendDirection = RoadBend.DirectionAt(turn);
        }

        ShowSceneEffects();
        Join(previous);
    }

    /// <summary>Measures the places of its points from the origin that the runner's way is counted from.</summary>
    public void AddGameElementDistance(float generateDistance)
    {
        foreach (var point in elementsPoints) point.distanceToStart = point.totalDistance + generateDistance;
        foreach (var particle in particleList) particle.distanceToStart = particle.totalDistance + generateDistance;
    }

    public void PushSpawnPointToController()
    {
        if (GameElementController.Instance is not { } spawner) return;
        spawner.AddGameElementPoint(elementsPoints);
        spawner.AddParticleElementPoint(particleList, this);
    }

    /// <summary>Takes away what has appeared on it; the piece itself stays where it lies.</summary>
    public void RecycleChunk()
    {
        foreach (var part in recyclableInstances) part.DeActiveInstance();
        markInUse = triggered = false;
        var spawner = GameElementController.Instance;
        if (spawner is null) Log.Error($"GameElementController null");
        dynamicElements.Clear();
        DynamicGroup.GetAllBelow(dynamicElements);
        foreach (var element in dynamicElements) element.Kill();
        if (spawner is null) return;
        foreach (var effect in effectList)
            if (!effect.IsDestroyed) spawner.pool.SetFreeObject(effect);
        effectList.Clear();
    }

    /// <summary>Gives back to their pools what is left when the piece itself is taken up, such as a crate that still flies.</summary>
    public void ReturnLeftovers(List<ObjectPool> pools)
    {
        for (var i = DynamicGroup.Children.Count - 1; i >= 0; i--)
        {
            var left = DynamicGroup.Children[i];
            foreach (var pool in pools)
            {
                if (!pool.Holds(left)) continue;
                pool.SetFreeObject(left);
                break;
            }
        }
    }

    /// <summary>Goes once through what laying it needs for the first time.</summary>
    public void WarmUp()
    {
        foreach (var way in (ReadOnlySpan<Spline?>)[centerLane.leftSpline, StartSpline, centerLane.rightSpline])
        {
            if (way is not { First: { } first, Last: { Connection: null } last }) continue;
            last.Join(first);
            last.Leave();
        }

        Owner.Active = true;
        Owner.Active = false;
    }

    /// <summary>The runner has come to this piece.</summary>
    public void Enter(ChunkManager track)
    {
        triggered = true;
        var previous = track.currentChunk;
        track.RecycleLastChunk(this);
        track.currentChunk = this;
        if (previous is { style.Length: > 0 } && previous.style != style) GameElementController.Instance?.DeleteUnusedResource();
    }

    /// <summary>Measures the lanes.</summary>
    public void CalculateDistance()
    {
        distance = StartSpline.Length + NextSplines.Sum(static spline => spline.Length);
        startTriggerDistance = SplinePathHelper.GetDistanceByPosition(trigger.WorldPosition, StartSpline);
    }

    public override IEnumerable<string> Problems()
    {
        if (centerLane.leftSpline is null || centerLane.rightSpline is null) yield return "A piece of track needs a lane on both sides of the middle one";
        if (elementsPoints.Zip(elementsPoints.Skip(1)).Any(static pair => pair.First.totalDistance > pair.Second.totalDistance))
            yield return "Its points are not in the order of their distance";
    }

    protected override void OnCreate()
    {
        StartSpline = centerLane.Owner.Get<Spline>()!;
        foreach (var lane in extraLanes) NextSplines.Add(lane.Owner.Get<Spline>()!);
        DynamicGroup = Owner.Hang(new SceneObject(nameof(DynamicGroup)));
        DynamicGroup.Reserve(elementsPoints.Count + RoomForOthers);
        dynamicElements.EnsureCapacity(elementsPoints.Count + RoomForOthers);
        Owner.GetAllBelow(recyclableInstances);
        Owner.GetAllBelow(brokenRoadList);
        Owner.GetAllBelow(lightmaps);
        Owner.GetAllBelow(metaData);
        variants = Owner.GetBelow<SceneryVariants>();
        bend = Owner.Get<BendTrigger>();
        foreach (var point in elementsPoints) point.owner = this;
        foreach (var particle in particleList) particle.parentNode.Reserve(particle.parentNode.Children.Count + particleList.Count);
        CalculateDistance();
        JoinSections();
    }

    protected override void OnStart()
    {
        if (autoPushSpawnPoint)
        {
            AddGameElementDistance(0);
            PushSpawnPointToController();
            foreach (var light in lightmaps) light.InitTemplateLightmapData();
        }

        if (introAnimation.Length > 0) Resources.Load<Template>(introAnimation)?.Make(parent: Owner);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!markInUse || triggered || other.Owner.Tag != Tags.Player) return;
        if (ChunkManager.Instance is { } track) Enter(track);
    }

    private void ShowSceneEffects()
    {
        if (GameElementController.Instance is not { } spawner) return;
        foreach (var place in metaData)
        {
            if (place.sceneEffect is null || !place.IsActive || spawner.GetFreeObject(place.sceneEffect) is not { } effect) continue;
            effectList.Add(effect);
            effect.Active = true;
            effect.WorldPosition = place.Owner.WorldPosition;
        }
    }

    /// <summary>Once for all: the sections of a piece never part.</summary>
    private void JoinSections()
    {
        var lane = centerLane;
        foreach (var next in extraLanes)
        {
            for (var index = SplinePathHelper.ConnectChunkIndex.Left; index <= SplinePathHelper.ConnectChunkIndex.Right; index++)
                SplinePathHelper.ConnectLane(lane, next, index);
            lane = next;
        }
    }

    private void Join(Chunk previous)
    {
        for (var index = SplinePathHelper.ConnectChunkIndex.Left; index <= SplinePathHelper.ConnectChunkIndex.Right; index++)
            SplinePathHelper.ConnectChunk(previous, this, index);
        foreach (var peer in connectPointsPeer) SplinePathHelper.ConnectControlPointsPeer(peer.firstNode, peer.nextNode);
    }

    /// <summary>A way that ends on a joint of the lanes.</summary>
    public sealed record ConnectPointsPeer(ControlPoint firstNode, ControlPoint nextNode);
}
