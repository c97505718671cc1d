namespace Tallowen.Engine.Resourcing;

/// <summary>Steps loads and other long operations once a frame, across changes of scene.</summary>
public sealed partial class AsyncController : Component
{
    private static readonly Log Log = new(typeof(AsyncController));

    private readonly List<BaseOperation> inProgressOperations = [];

    /// <summary>Made when it is first asked for.</summary>
    public static AsyncController Instance => Scene.Find<AsyncController>() ?? Make();

    public void Add(BaseOperation operation) => inProgressOperations.Add(operation);

    public void AddRange(IEnumerable<BaseOperation> operations) => inProgressOperations.AddRange(operations);

    protected override void OnUpdate(in FrameTime time)
    {
        for (var i = 0; i < inProgressOperations.Count;)
        {
            // Taken out first: one that fails doesn't hold up the others for ever.
            var operation = inProgressOperations[i];
            inProgressOperations.RemoveAt(i);
            if (operation.Update()) inProgressOperations.Insert(i++, operation);
            else Log.Debug($"{operation} is done");
        }
    }

    private static AsyncController Make()
    {
        var runner = new AsyncController();
        Scene.Keep(Scene.Add(new SceneObject(nameof(AsyncController)) { Components = [runner] }));
        return runner;
    }
}
