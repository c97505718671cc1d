namespace Tallowen.Engine.Tests.Objects;

/// <summary>Does something to anybody in each of its callbacks, and notes when those come out of order.</summary>
internal sealed class Meddler(Random chance, List<SceneObject> all, List<string> faults) : Component
{
    private readonly List<string> heard = [];
    private bool isCreated, isStarted, isDestroyed;

    public bool IsOn { get; private set; }

    protected override void OnCreate() => Meddle("create", !isCreated && !isDestroyed, isCreated = true);

    protected override void OnActivate() => Meddle("activate", isCreated && !IsOn && !isDestroyed, IsOn = true);

    protected override void OnStart() => Meddle("start", IsOn && !isStarted, isStarted = true);

    protected override void OnDeactivate() => Meddle("deactivate", IsOn, IsOn = false);

    protected override void OnDestroy() => Meddle("destroy", isCreated && !IsOn && !isDestroyed, isDestroyed = true);

    protected override void OnUpdate(in FrameTime time) => Meddle("update", IsOn && isStarted, true);

    protected override void OnLateUpdate(in FrameTime time) => Meddle("late", IsOn && isStarted, true);

    /// <param name="call">What is called.</param>
    /// <param name="isInOrder">Judged before the next argument changes what is known.</param>
    /// <param name="_">That change.</param>
    private void Meddle(string call, bool isInOrder, bool _)
    {
        heard.Add(call);
        if (!isInOrder) faults.Add($"{Owner}: {string.Join(' ', heard)}");
        if (chance.Next(4) > 0) return;

        SceneObject one = all[chance.Next(all.Count)], other = all[chance.Next(all.Count)];
        if (!one.IsInGame || !other.IsInGame) return;
        switch (chance.Next(9))
        {
            case 0 or 1 or 2: one.Active = !one.Active; break;
            case 3: Enabled = !Enabled; break;
            case 4: one.Destroy(); break;
            case 5: Destroy(); break;
            case 6: Recycle(one); break;
            case 7: if (!IsBelow(other, one)) one.SetParent(other, keepWorldPose: true); break;
            case 8 when all.Count < 40: all.Add(one.Hang(new SceneObject("late") { Components = [new Meddler(chance, all, faults)] })); break;
        }
    }

    private static void Recycle(SceneObject one)
    {
        if (one.IsParked) one.Reuse();
        else one.Park();
    }

    private static bool IsBelow(SceneObject? at, SceneObject root) => at is not null && (at == root || IsBelow(at.Parent, root));
}
