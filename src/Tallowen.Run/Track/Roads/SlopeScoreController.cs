/*
 * Pays score once a second between the enter sensor and the exit sensor. OnStart ties both to
 * OnEnterSlope and OnExitSlope, and OnUpdate runs two clocks while IsOnSlope holds. The slope in
 * force is shared through LevelManager.currentSlope, so entering one ends the one before.
 */
namespace Tallowen.Run.Track.Roads;

/// <summary>A slope that pays score by the second while the runner slides down it, if his things give him that.</summary>
public sealed class SlopeScoreController : Component
{
    private const string SkillTag = nameof(SlopeScoreController);

    public required SensorController enterSensor;
    public required SensorController exitSensor;

    /// <summary>Seconds that it pays in all.</summary>
    public float protectDuration = 20;

    private Timer timer = new(1);
    private Timer protectTimer;

    /// <summary>The slope that he is on, or null.</summary>
    public static SlopeScoreController? CurrentController => LevelManager.Instance?.currentSlope;

    public bool IsOnSlope { get; private set; }

    public void OnEnterSlope(Collider other)
    {
        // The old slope has to go first: both use the same SkillTag, so its switching off, done
        // later, would undo the switching on below.
        CurrentController?.OnExitSlope(other);
        if (LevelManager.Instance is { } level) level.currentSlope = this;
        IsOnSlope = true;
        timer.Reset();
        SkillManager.Instance?.CharacterSkill?.SetEnableSkill(SkillTag, true);
    }

    public void OnExitSlope(Collider other)
    {
        Leave();
        SkillManager.Instance?.CharacterSkill?.SetEnableSkill(SkillTag, false);
    }

    protected override void OnStart()
    {
        protectTimer = new Timer(protectDuration);
        enterSensor.TriggerEnter += OnEnterSlope;
        exitSensor.TriggerEnter += OnExitSlope;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!IsOnSlope) return;
        timer.Update();
        protectTimer.Update();
        if (protectTimer.IsEnd) Leave();
        if (!timer.IsEnd) return;
        timer.Reset();
        if (GameData.Instance is not { } run) return;
        // The score takes the exact gain and the display a rounded one: 2.5 adds 2.5 but shows 2.
        var gain = run.DataSource.GetFloatParameter(ModifyDataType.SlopeScore);
        run.Score += gain;
        ScoreAddController.Instance?.AddScoreItem((int)MathF.Round(gain));
    }

    private void Leave()
    {
        IsOnSlope = false;
        // Clears the shared slope only if it is this one, so a newer slope stays in force.
        if (LevelManager.Instance is { } level && level.currentSlope == this) level.currentSlope = null;
    }
}
