namespace Tallowen.Engine.Tests.Collisions;

/// <summary>Writes down whom it meets.</summary>
internal sealed class Witness(List<string> heard) : Component
{
    public Action? OnEnter { get; set; }

    public bool HearsStay { get; init; }

    protected override void OnTriggerEnter(Collider other)
    {
        Note("enter", other);
        OnEnter?.Invoke();
    }

    protected override void OnTriggerExit(Collider other) => Note("exit", other);

    protected override void OnTriggerStay(Collider other)
    {
        if (HearsStay) Note("stay", other);
    }

    private void Note(string what, Collider other) => heard.Add($"{Clock.Frame} {Owner.Name} {what} {other.Owner.Name}");
}
