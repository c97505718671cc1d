namespace Tallowen.Run.Track.Collectables;

/// <summary>Lets what the runner gains fly to the counters on the screen.</summary>
public sealed partial class GameElementSplineMove : Component, IHudFlights
{
    /// <summary>Seen by the camera of the flights alone.</summary>
    public const int Layer = Layers.Stage;

    private const int maxSplineMoveCount = 5;

    /// <summary>Seconds of every flight.</summary>
    public float lerpTime = 0.5f;

    /// <summary>How small it sets out: nothing may hide the road.</summary>
    public float startScale = 1;

    /// <summary>How small a thing arrives, as a share of its size.</summary>
    public Vector3 targetScale = new(0.2f);

    /// <summary>Shapes of the way sideways; each flight draws one.</summary>
    public Curve[] xAxisCurve = [];

    /// <summary>The small coin of coin streams.</summary>
    public Template? goldModel;
    public Template? perfectCoinWreck;
    public Template? bigCoinWreck;
    public int explodeCoinNumber = 5;
    public int bigExplodeCoinNumber = 10;

    /// <summary>Seconds between two coins of a stream.</summary>
    public float instantiateModelSpan = 0.1f;
    public Template? trailFxTemplate;
    public int maxTrailFxNumber = 10;

    /// <summary>Draws the flights over the game, below its counters.</summary>
    public Camera? trailCamera;

    /// <summary>Flights go on while the game stands still.</summary>
    public bool ignoreTimeScale;

    /// <summary>Ordinary flights under way.</summary>
    public int currentSplineMoveItemCount;

    private readonly List<SceneObject> aliveGoldModelList = [];
    private readonly Dictionary<SceneObject, Action> arrivals = [];
    private readonly Dictionary<(int Coins, bool IgnoresTimeScale), Action> streams = [];
    private int currentPendingNumber;
    private float timer;

    public static GameElementSplineMove? Instance => Scene.Find<GameElementSplineMove>();

    public Camera? TrailCamera => trailCamera;

    /// <summary>There are counters to fly to.</summary>
    public bool CanFlying() => trailCamera is not null && GameGUIInstance.Instance is { goldTarget: not null, scoreTarget: not null };

    /// <summary>Flies a collected thing to its counter; when five are under way it arrives at once.</summary>
    public void OnCollectItem(SceneObject moveItem, Action recycle, SceneObject? target, bool ignoreMaxCount)
    {
        if ((currentSplineMoveItemCount >= maxSplineMoveCount && !ignoreMaxCount) || Camera.Main is not { } eye)
        {
            recycle();
            return;
        }

        // It arrives even if its piece of road is cleared meanwhile.
        moveItem.SetParent(Owner, keepWorldPose: true);
        Mover(moveItem).Fly(this, eye.ToCanvas(moveItem.WorldPosition), target, AnyCurve(), recycle, counts: true);
    }

    /// <summary>Sends coins from the runner to the counter, one after the other; each pays when it arrives.</summary>
    public void StartInstantiateModel(int number, bool ignoreTimeScale)
    {
        currentPendingNumber += number;
        this.ignoreTimeScale = ignoreTimeScale;
    }

    /// <summary>Credits all coins in flight at once.</summary>
    public void ForceDestroyAliveGold()
    {
        for (var i = aliveGoldModelList.Count - 1; i >= 0; i--) Arrive(aliveGoldModelList[i]);
    }

    /// <summary>A burst of coins that then fly to the counter.</summary>
    public void ApplyCoinExplode(Vector3 wreckOffset, SceneObject? target, bool ignoreTimeScale, bool moveToTrackTarget) =>
        Burst(perfectCoinWreck, wreckOffset, target, explodeCoinNumber, ignoreTimeScale, moveToTrackTarget);

    public void ApplyBigCoinExplode(Vector3 wreckOffset, SceneObject? target, bool ignoreTimeScale) =>
        Burst(bigCoinWreck, wreckOffset, target, bigExplodeCoinNumber, ignoreTimeScale, moveToTrackTarget: false);

    /// <summary>Flies a fresh thing from a point of the canvas to a counter, whatever else is under way.</summary>
    public void CreateSplineMoveItemInGUISpace(Template template, Vector3 position, SceneObject target, Action? moveOver, Template? moveOverFx)
    {
        var made = template.Make();
        Mover(made).Fly(this, position, target, AnyCurve(), Arrived, counts: false);

        void Arrived()
        {
            if (moveOverFx is not null) ParticlePool.Instance?.CreateFxWithoutDynamicGroup(moveOverFx, made.WorldPosition, Quaternion.Identity);
            made.Destroy();
            moveOver?.Invoke();
        }
    }

    public override IEnumerable<string> Problems()
    {
        if (xAxisCurve.Length < 3) yield return "Flights need at least three curves";
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (currentPendingNumber < 1) return;
        timer += ignoreTimeScale ? time.RealDelta : time.Delta;
        if (timer <= instantiateModelSpan) return;
        timer = 0;
        currentPendingNumber--;
        SendGold();
    }

    private static SplineMoveItem Mover(SceneObject thing) => thing.Get<SplineMoveItem>() ?? thing.Add(new SplineMoveItem());

    private static void Pay()
    {
        if (GameData.Instance is { } run) run.GoldNumber += GameData.CalculateFloatGold(1);
    }

    private Curve AnyCurve() => xAxisCurve[Rng.Looks.Next(0, xAxisCurve.Length)];

    private void SendGold()
    {
        if (goldModel is null || PlayerController.Instance is not { } runner || GameElementController.Instance is not { } spawner || !CanFlying())
        {
            Pay();
            return;
        }

        if (!spawner.pool.CheckTemplateInPool(goldModel)) spawner.pool.RegisterTemplate(goldModel, bigExplodeCoinNumber, willGrow: false, bigExplodeCoinNumber);
        if (spawner.pool.GetFreeObject(goldModel) is not { } coin)
        {
            Pay();
            return;
        }

        coin.WorldPosition = runner.Owner.WorldPosition + new Vector3(0, 0.9f, 0);
        coin.Active = true;
        aliveGoldModelList.Add(coin);
        OnCollectItem(coin, ArrivalOf(coin), GameGUIInstance.Instance?.goldTarget, ignoreMaxCount: false);
    }

    // Kept, for each would take memory anew.
    private Action ArrivalOf(SceneObject coin)
    {
        if (arrivals.TryGetValue(coin, out var known)) return known;
        return Make(this, coin);

        static Action Make(GameElementSplineMove flights, SceneObject coin) => flights.arrivals[coin] = () => flights.Arrive(coin);
    }

    private Action StreamOf(int coins, bool ignoreTimeScale)
    {
        if (streams.TryGetValue((coins, ignoreTimeScale), out var known)) return known;
        return Make(this, coins, ignoreTimeScale);

        static Action Make(GameElementSplineMove flights, int coins, bool ignore) =>
            flights.streams[(coins, ignore)] = () => flights.StartInstantiateModel(coins, ignore);
    }

    private void Arrive(SceneObject coin)
    {
        aliveGoldModelList.Remove(coin);
        GameElementController.Instance?.pool.SetFreeObject(coin);
        Pay();
    }

    private void Burst(Template? template, Vector3 offset, SceneObject? target, int coins, bool ignoreTimeScale, bool moveToTrackTarget)
    {
        if (template is null || target is null || GameElementController.Instance is not { } spawner || spawner.GetFreeObject(template) is not { } burst
            || burst.Get<WreckController>() is not { } wreck)
        {
            StartInstantiateModel(coins, ignoreTimeScale);
            return;
        }

        burst.WorldPosition = target.WorldPosition + offset;
        (wreck.offsetToTarget, wreck.targetTrack, wreck.ignoreTimeScale, wreck.moveToTrackTarget) = (offset, target, ignoreTimeScale, moveToTrackTarget);
        wreck.Init(StreamOf(coins, ignoreTimeScale));
    }
}
