/*
 * Catches collectable things that enter its trigger and pulls them to the runner, faster with each
 * frame. While the effect runs, the parameterless OnUpdate moves them. OnRemoveEffect shuts the
 * trigger but leaves the caught things in movingTargets, and from then on the component's own
 * frame update pulls them until the list is empty and the effect is given back. ResetData makes it
 * ready for another start.
 */
namespace Tallowen.Run.Powers;

/// <summary>Draws everything that can be collected to the runner.</summary>
public sealed class MagnetEffect : CombinableEffect
{
    /// <summary>Metres a frame that a thing gains with each second.</summary>
    public float acceleration = 4;

    /// <summary>Where on him it flies.</summary>
    public Vector3 offset = new(0, 0.8f, 0);

    /// <summary>Seconds after which a thing is simply there.</summary>
    public float maxMoveTime = 2;

    /// <summary>Streaks behind what it pulls; where there are more things, the last go without.</summary>
    public LineRenderer[] tails = [];

    /// <summary>Its time stands still.</summary>
    public bool ignoreUpdateTimer;

    private readonly List<Pull> movingTargets = new(64);
    private Collider? volume;

    /// <summary>Catches nothing more; what it has caught still arrives.</summary>
    private bool disabled;

    public override string EffectName => nameof(EffectType.MagnetEffect);

    public override ModifyDataType ExtraDurationType => ModifyDataType.MagnetExtraDuration;

    public override void ResetData()
    {
        base.ResetData();
        movingTargets.Clear();
        // Undoes what OnRemoveEffect switched off; without it a reused magnet would catch nothing.
        if (volume is not null) volume.Enabled = true;
        disabled = false;
    }

    public override void OnAddEffect()
    {
        base.OnAddEffect();
        AddExtraDuration(ModifyDataType.MagnetExtraDuration);
        GameAudioManager.GetInstance()?.PlayMultipleAudio(AudioName.Magnet, this);
    }

    public override void OnUpdate()
    {
        // Only the timer is skipped; the pulling goes on.
        if (!ignoreUpdateTimer) base.OnUpdate();
        if (LevelStateMachine.GetInstance() is not { IsPaused: true }) PullAll();
    }

    public override void OnRemoveEffect()
    {
        // A second removal would report the duration again, and could give the effect back twice.
        if (disabled) return;
        disabled = true;
        if (volume is not null) volume.Enabled = false;
        ParticleSystemPlayHelper.PlayFx(effectFx, false);
        TaskViewModel.Instance?.AddData(EffectDuration - CurrentTimer, KPIType.MagnetDuration);
        GameAudioManager.GetInstance()?.StopMultipleAudio(AudioName.Magnet, this);
        End();
        // With things still in flight, the frame update gives it back later.
        if (movingTargets.Count == 0) GiveBack();
    }

    /// <summary>Takes what it pulls off the road.</summary>
    public void ClearTarget()
    {
        foreach (var pull in movingTargets) pull.Item.Value?.Kill();
        movingTargets.Clear();
    }

    /// <summary>
    /// Several tails may sit on one object, which is then named once.
    /// </summary>
    internal override IEnumerable<SceneObject> Parts() => tails.Select(static tail => tail.Owner).Distinct();

    protected override void OnCreate() => volume = Owner.Get<Collider>();

    protected override void OnUpdate(in FrameTime time)
    {
        // While the effect runs this does nothing, or things would be moved twice a frame.
        if (!disabled) return;
        PullAll();
        if (movingTargets.Count == 0) GiveBack();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        // The mark keeps a thing from being listed twice, also by another magnet whose trigger it
        // enters.
        if (other.Owner.Tag != Tags.Collectable || other.Entity.Get<CollectableItem>() is not { splineMove: false, markedAsMagnetEffected: false } item) return;
        item.markedAsMagnetEffected = true;
        movingTargets.Add(new(new(item), 0, 0));
    }

    private void PullAll()
    {
        if (movingTargets.Count == 0)
        {
            // DrawTails isn't reached with an empty list, so the last streaks would stay on the
            // road.
            foreach (var tail in tails) tail.Enabled = false;
            return;
        }

        // A step depends on the speed already gained and not on the frame's time, so things would
        // fly on while time stands still.
        if (MathUtility.Approximately(Clock.Scale, 0, 0.001f) || PlayerController.Instance is not { Owner: var runner }) return;
        // Backwards, so that RemoveAt doesn't shift entries that are still to be visited.
        for (var i = movingTargets.Count - 1; i >= 0; i--)
        {
            var pull = movingTargets[i];
            if (pull.Item.Value is not { splineMove: false, Owner: { ActiveInScene: true } thing })
            {
                movingTargets.RemoveAt(i);
                continue;
            }

            pull = new(pull.Item, pull.Speed + (acceleration * Clock.Delta), pull.Time + Clock.Delta);
            movingTargets[i] = pull;
            var way = runner.WorldPosition + offset - thing.WorldPosition;
            var distance = way.Length();
            // Until then a step is the speed in metres, capped at the whole way so that it can't
            // overshoot: 0.1 seconds at an acceleration of 4 give 0.4, a fifth of a distance of 2.
            // An arrived thing stays listed until it goes inactive or starts a spline move.
            if (pull.Time >= maxMoveTime) thing.WorldPosition = runner.WorldPosition;
            else if (distance > 0) thing.WorldPosition += way * MathF.Min(1, pull.Speed / distance);
        }

        DrawTails(runner.WorldPosition + offset);
    }

    private void DrawTails(Vector3 aim)
    {
        const float length = 1.2f;
        for (var i = 0; i < tails.Length; i++)
        {
            var thing = i < movingTargets.Count ? movingTargets[i].Item.Value?.Owner : null;
            tails[i].Enabled = thing is not null;
            if (thing is null) continue;
            var at = thing.WorldPosition;
            // Points away from the runner, so the streak trails behind the thing. From 3 metres
            // off it is scaled by 0.4 to 1.2 metres; from 0.5 metres it keeps its 0.5 and ends at
            // the aim's mirror image.
            var back = at - aim;
            (tails[i].points[0], tails[i].points[1]) = (at + (back * (length / MathF.Max(length, back.Length()))), at);
        }
    }

    /// <summary>A thing on its way to him.</summary>
    private readonly record struct Pull(Ref<CollectableItem> Item, float Speed, float Time);
}
