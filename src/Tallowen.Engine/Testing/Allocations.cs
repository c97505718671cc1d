namespace Tallowen.Engine.Testing;

/// <summary>Counts the memory that some work takes.</summary>
public static class Allocations
{
    /// <summary>Bytes on this thread.</summary>
    public static long During(Action action)
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        action();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
