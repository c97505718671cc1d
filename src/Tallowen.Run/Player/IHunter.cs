namespace Tallowen.Run.Player;

/// <summary>The car behind the runner: what hurts him lets it catch up.</summary>
public interface IHunter
{
    void EnableFastMove();
}
