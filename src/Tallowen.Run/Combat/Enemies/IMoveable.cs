namespace Tallowen.Run.Combat.Enemies;

/// <summary>An enemy who can walk and change his lane.</summary>
public interface IMoveable
{
    bool IsMoving { get; }

    bool CanMove { set; }

    EenemySwitchDirection SwitchLane { set; }
}
