namespace Tallowen.Menus.Startup;

/// <summary>A pause among the tasks of the start, with a bar that moves in steps.</summary>
public sealed class DummyTask : Component, ITask
{
    public int stepNumber = 4;

    /// <summary>Seconds.</summary>
    public float duration = 1;

    public float Progress { get; private set; }

    public bool IsDone { get; private set; }

    public void StartTask() => StartRoutine(Pause());

    private IEnumerator<Wait> Pause()
    {
        for (var i = 0; i < stepNumber; i++)
        {
            Progress = (float)i / stepNumber;
            yield return Wait.Seconds(duration / stepNumber);
        }

        Progress = 1;
        IsDone = true;
    }
}
