/*
 * Runs the tasks of the start in the order of configs, one at a time, and joins their progress
 * into one value for the bar. OnBegin works out the shares and fills the queue, OnStart begins the
 * first task, and OnUpdate then either moves on, tells of a failure or refreshes Progress. When
 * the queue is empty, Progress becomes 1 and IsDone true.
 */
namespace Tallowen.Menus.Startup;

/// <summary>Runs the tasks of the start one after another, and tells the bar how far they are together.</summary>
[BindingName("Startup")]
public sealed class StartupController : ScreenModel
{
    public TaskConfig[] configs = [];
    public bool enableDebug = true;
    public string messageBoxName = ScreenStates.GeneralTextMessagebox;

    private static readonly Log Log = new(typeof(StartupController));

    private readonly Queue<(ITask Task, TaskConfig Config)> pendingList = new();
    private (ITask Task, TaskConfig Config)? currentTask;
    /// <summary>
    /// Shares of the tasks that have ended; the running task's part is added on top without being
    /// stored here.
    /// </summary>
    private float doneProgress;
    private bool isFaultTold;

    /// <summary>From 0 to 1.</summary>
    public float Progress { get; private set => SetProperty(ref field, value); }

    public bool IsDone { get; private set; }

    protected override void OnBegin()
    {
        var sum = configs.Sum(static config => config.weight);
        foreach (var config in configs)
        {
            // Weights count only against each other: with a sum of 11.5, a weight of 4 takes about
            // 0.35 of the bar. A sum of zero gives shares of 0 instead of a division by zero.
            config.Percentage = sum > 0 ? config.weight / sum : 0;
            if (config.worker.Get<ITask>() is { } task) pendingList.Enqueue((task, config));
            else Log.Error($"Invalid worker {config.worker.Name}");
        }
    }

    protected override void OnStart() => StartNextTask();

    protected override void OnUpdate(in FrameTime time)
    {
        if (currentTask is not var (task, config)) return;
        // Being done is asked before failure, so a finished task lets the start go on.
        if (task.IsDone) StartNextTask();
        else if (!isFaultTold && (HasFailed || task is Component { HasFailed: true })) TellFault(config);
        else Progress = doneProgress + (task.Progress * config.Percentage);
    }

    /// <summary>Nobody watches a bar that can't go on.</summary>
    private void TellFault(TaskConfig config)
    {
        isFaultTold = true;
        const string Message = "后台绊了一跤，这次开不了场。\n重开一次游戏多半就好；要是老这样，请重新安装。";
        LastNotice.Show(messageBoxName, "开不了场", Message, $"{config.worker.Name} has failed");
    }

    private void StartNextTask()
    {
        if (pendingList.TryDequeue(out var next))
        {
            // The first call finds no current task and adds nothing.
            if (currentTask is { } ended) Progress = doneProgress += ended.Config.Percentage;
            currentTask = next;
            if (enableDebug) Log.Info($"Start next task {next.Config.worker.Name}");
            next.Task.StartTask();
            return;
        }

        if (enableDebug) Log.Info("All done");
        // Without a current task OnUpdate returns early, so nothing overwrites the full bar.
        currentTask = null;
        Progress = 1;
        IsDone = true;
    }

    /// <summary>A task and how much of the bar it takes.</summary>
    public sealed class TaskConfig
    {
        /// <summary>Has the task among its components.</summary>
        public required SceneObject worker;
        public float weight = 1;

        public float Percentage { get; internal set; }
    }
}
