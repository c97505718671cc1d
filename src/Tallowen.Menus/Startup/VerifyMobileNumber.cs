namespace Tallowen.Menus.Startup;

/// <summary>Where phones ask their network for the player's number. A desktop has none to ask: whatever the answer, the start goes on.</summary>
public sealed class VerifyMobileNumber : Component, ITask
{
    public float Progress => IsDone ? 1 : 0;

    public bool IsDone { get; private set; }

    public void StartTask() => IsDone = true;
}
