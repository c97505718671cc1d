/*
 * Logs each callback as the component's name and the call, in a list that several recorders can
 * share, so that the order between them shows. A test may hang an action on a call through On, to
 * act from inside that callback.
 */
namespace Tallowen.Engine.Tests.Objects;

/// <summary>Writes down each call it gets, and may do something on the way.</summary>
internal class Recorder(string name, List<string> calls) : Component
{
    public Dictionary<string, Action> On { get; } = [];

    public string Name => name;

    [Message]
    public void Greet(string whom) => Note($"greets {whom}");

    protected override void OnCreate() => Note("create");

    protected override void OnActivate() => Note("activate");

    protected override void OnStart() => Note("start");

    protected override void OnDeactivate() => Note("deactivate");

    protected override void OnReuse() => Note("reuse");

    protected override void OnDestroy() => Note("destroy");

    protected override void OnFrameBegin(in FrameTime time) => Note("begin");

    protected override void OnUpdate(in FrameTime time) => Note("update");

    protected override void OnLateUpdate(in FrameTime time) => Note("late");

    private void Note(string call)
    {
        // Written before the action runs, so calls the action causes come later in the log. The
        // key is the call without the name; for a greeting it includes the guest, as in "greets
        // guest".
        calls.Add($"{name} {call}");
        if (On.TryGetValue(call, out var action)) action();
    }
}
