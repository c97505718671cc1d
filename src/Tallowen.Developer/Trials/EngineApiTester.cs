namespace Tallowen.Developer.Trials;

/// <summary>Asks for its neighbours again and again, with a new list each time or without: look at the times and the memory.</summary>
public sealed class EngineApiTester : Component
{
    public static readonly DeveloperTool Tool = DeveloperTool.Of<EngineApiTester>("Overlap Load");

    private const float Radius = 10;

    public int callsPerFrame = 100;
    public bool normalMode;

    private readonly Collider[] cached = new Collider[10];

    protected override void OnUpdate(in FrameTime time)
    {
        for (var i = 0; i < callsPerFrame; i++)
        {
            if (normalMode) Physics.Overlap(Owner.WorldPosition, Radius, -1, new List<Collider>());
            else Physics.Overlap(Owner.WorldPosition, Radius, -1, cached);
        }
    }
}
