namespace Tallowen.Run.Combat.Enemies.Looks;

/// <summary>Lets the player read an enemy: a sign and a red pulse before his blow, white at each hit, and at his end he turns to paper.</summary>
[Order(FrameOrder.Followers)]
public sealed class EnemyLook : Component
{
    /// <summary>What bows, stretches and vanishes.</summary>
    public required SceneObject figure;

    /// <summary>Pops up beside his head while he winds up.</summary>
    public SceneObject? alert;

    /// <summary>Lies on the road meanwhile.</summary>
    public RoadMark? mark;

    /// <summary>The mark stays while he rolls.</summary>
    public bool marksWhileMoving;

    /// <summary>Goes round him while he rolls.</summary>
    public SceneObject? wake;

    /// <summary>Seconds from his death until nothing is left.</summary>
    public float goneAfter = 0.7f;
    public Template? goneFx = GameEffects.InkSplash;

    /// <summary>The last blow throws him before the runner, so that his bow is seen.</summary>
    public bool isThrownBack = true;

    /// <summary>How white a hit makes him: less for who is large.</summary>
    public float flashStrength = 0.6f;

    /// <summary>Metres from the runner within which it does; how high; and his pace as a share of the runner's.</summary>
    private const float ThrowReach = 9, ThrowHeight = 0.7f, ThrowPace = 0.95f;
    private const float FlashSeconds = 0.08f, PopSeconds = 0.1f, PulsesPerSecond = 3.4f, VanishSeconds = 0.16f;

    private static readonly Color Paper = Color.Hex("#FFF8E8");
    private static readonly Color Hot = Color.Hex(FightPictures.Danger);

    private readonly List<Renderer> renderers = [];
    private IEnemy enemy = null!;
    private IWindUp? windUp;
    private IMoveable? mover;
    private SkillFate? fate;
    private Vector3 stature;
    private Vector3 rest;
    private Quaternion turn;
    private Life life;

    protected override void OnCreate()
    {
        enemy = Owner.Get<IEnemy>()!;
        windUp = Owner.Get<IWindUp>();
        mover = Owner.Get<IMoveable>();
        (stature, rest, turn) = (figure.Scale, figure.Position, figure.Rotation);
        figure.GetAllBelow(renderers);
        if (Owner.Get<IBossBattleElement>() is null) fate = new(figure);
    }

    protected override void OnActivate()
    {
        life = new Life { hp = enemy.HP };
        fate?.Reset();
        (figure.Position, figure.Rotation, figure.Scale) = (rest, turn, stature);
        if (alert is not null) alert.Active = false;
        Paint(Color.Clear);
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (enemy.HP < life.hp) life.flash = FlashSeconds;
        life.hp = enemy.HP;
        life.flash = MathF.Max(0, life.flash - time.Delta);
        if (enemy.IsBeaten)
        {
            FadeAway(time.Delta);
            return;
        }

        var isWarning = windUp is { IsWindingUp: true };
        Warn(isWarning, time.Delta);
        var isRolling = !isWarning && mover is { IsMoving: true };
        if (mark is not null) mark.IsOn = isWarning || (marksWhileMoving && isRolling);
        if (wake is not null && wake.Active != isRolling) wake.Active = isRolling;
        if (life.flash > 0) Paint(Color.White with { A = flashStrength });
        else if (isWarning) Paint(Hot with { A = 0.22f * MathF.Abs(MathF.Sin(life.warned * MathF.PI * PulsesPerSecond)) });
        else Paint(Color.Clear);
    }

    private void Warn(bool isOn, float delta)
    {
        life.warned = isOn ? life.warned + delta : 0;
        if (alert is null) return;
        if (alert.Active != isOn) alert.Active = isOn;
        if (!isOn) return;
        var share = Maths.Clamp01(life.warned / PopSeconds);
        alert.Scale = new(share * (1.5f - (0.5f * share)));
    }

    private void FadeAway(float delta)
    {
        if (life.dead == 0)
        {
            Warn(false, delta);
            if (mark is not null) mark.IsOn = false;
            if (wake is not null) wake.Active = false;
            life.isTaken = fate?.Begin() == true;
        }

        life.dead += delta;
        var share = Maths.Clamp01(life.dead / goneAfter);
        Paint(life.flash > 0 ? Color.White with { A = flashStrength } : (life.isTaken ? fate!.Tint : null) ?? Paper with { A = 0.45f + (0.4f * share) });
        if (life.isTaken) fate!.Play(life.dead, share);
        else if (isThrownBack) ThrowBack(share, delta);
        var left = Maths.Clamp01((goneAfter - life.dead) / VanishSeconds);
        if (left < 1) figure.Scale = stature * new Vector3(left, 0.4f + (0.6f * left), left);
        if (left > 0.5f || life.isGone) return;
        life.isGone = true;
        if (goneFx is not null) ParticlePool.Instance?.CreateFx(goneFx, figure.WorldPosition + new Vector3(0, 0.7f, 0), Quaternion.Identity);
    }

    private void ThrowBack(float share, float delta)
    {
        if (PlayerController.Instance is { } runner && Owner.WorldPosition.Z - runner.Owner.WorldPosition.Z < ThrowReach)
            life.thrown += runner.MoveSpeed * ThrowPace * (1 - (share * share)) * delta;
        figure.Position = rest + new Vector3(0, ThrowHeight * 4 * share * (1 - share), life.thrown);
    }

    private void Paint(Color color)
    {
        if (color == life.shown) return;
        life.shown = color;
        foreach (var renderer in renderers) renderer.flash = color;
    }

    private struct Life
    {
        public float hp;
        public float flash;
        public float warned;
        public float dead;
        public float thrown;
        public bool isGone;

        /// <summary>A skill does with him what it wants.</summary>
        public bool isTaken;
        public Color shown;
    }
}
