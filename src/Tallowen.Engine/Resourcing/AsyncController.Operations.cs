namespace Tallowen.Engine.Resourcing;

/// <content>The operations themselves; a routine waits for them with <see cref="Wait.For"/>.</content>
public sealed partial class AsyncController
{
    /// <summary>Work that is served every frame until it needs no more steps.</summary>
    public abstract class BaseOperation : IOperation
    {
        public abstract bool IsDone { get; }

        /// <summary>One step; false when it needs no further one.</summary>
        public abstract bool Update();
    }

    /// <summary>One asset on its way; it starts at the controller's next step.</summary>
    public abstract class ResourceLoadOperation(string assetPath) : BaseOperation
    {
        /// <summary>The asset, or null while it is on its way, missing or of another type.</summary>
        public T? GetAsset<T>()
            where T : class => Asset as T;

        public override string ToString() => $"(ResourceLoadOperation assetPath=\"{assetPath}\")";

        protected abstract object? Asset { get; }
    }

    /// <summary>One asset of a known type on its way.</summary>
    public sealed class ResourceLoadOperation<T>(string assetPath) : ResourceLoadOperation(assetPath)
        where T : class
    {
        private readonly string assetPath = assetPath;
        private Load<T>? request;

        public override bool IsDone => request is { IsDone: true };

        protected override object? Asset => request?.Asset;

        public override bool Update()
        {
            request = Resources.LoadAsync<T>(assetPath);
            return false;
        }
    }

    /// <summary>Done when all of a group are.</summary>
    public sealed class WaitAllOperation(IEnumerable<BaseOperation> operations) : BaseOperation
    {
        private readonly BaseOperation[] operationList = [.. operations];

        public override bool IsDone => Array.TrueForAll(operationList, static operation => operation.IsDone);

        public override bool Update() => false;

        public override string ToString() => $"(WaitAllOperation operationCount={operationList.Length})";
    }
}
