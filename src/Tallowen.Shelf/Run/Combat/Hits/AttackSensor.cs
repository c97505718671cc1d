namespace Tallowen.Run.Combat.Hits;

/// <summary>Tells its owner once that the runner has come into sight.</summary>
public sealed class AttackSensor : Component
{
    /// <summary>Hears "OnTargetInsight" with the runner's object.</summary>
    public SceneObject? owner;

    /// <summary>He was seen; whoever wants to hear of him again clears it.</summary>
    public bool triggered;
    public bool enableDebug;

    private static readonly Log Log = new(typeof(AttackSensor));

    public override IEnumerable<string> Problems()
    {
        if (owner is null) yield return "Nobody hears what it sees";
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (triggered || other.Owner.Tag != Tags.Player) return;
        if (enableDebug) Log.Debug($"Target in sight");
        if (owner?.Send("OnTargetInsight", other.Owner) != true) Log.Error($"Nobody at {owner} hears that the runner is in sight");
        triggered = true;
    }
}
