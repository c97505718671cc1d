namespace Tallowen.Data.Saves;

/// <summary>Runs one piece of work in the background each time it is asked to, and a last time when it is stopped.</summary>
public sealed class WorkerThread(Action action)
{
    private static readonly Log Log = new(typeof(WorkerThread));

    private readonly AutoResetEvent runEvent = new(false);
    private readonly TaskCompletionSource ended = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private volatile bool quit;

    public void Start() => new Thread(Proc) { Name = "Worker", IsBackground = true }.Start();

    /// <summary>Requests that come before the thread wakes are answered by one run.</summary>
    public void DoWork() => runEvent.Set();

    /// <summary>Ends when the last run is done.</summary>
    public Task Stop()
    {
        quit = true;
        runEvent.Set();
        return ended.Task;
    }

    private void Proc()
    {
        for (var last = false; !last;)
        {
            runEvent.WaitOne();
            last = quit;
            Run();
        }

        ended.SetResult();
    }

    private void Run()
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            Log.Error("Background work failed", exception);
        }
    }
}
