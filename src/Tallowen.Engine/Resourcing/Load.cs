namespace Tallowen.Engine.Resourcing;

/// <summary>An asset on its way.</summary>
public sealed class Load<T> : IOperation
    where T : class
{
    public bool IsDone { get; private set; }

    /// <summary>Null until it is done, and when it is missing.</summary>
    public T? Asset { get; private set; }

    internal void End(T? asset) => (IsDone, Asset) = (true, asset);
}
