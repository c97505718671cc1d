namespace Tallowen.Client.Contracts;

/// <summary>Leads new players through the menus.</summary>
public interface IMenuGuide
{
    static IMenuGuide? Instance => Scene.Find<IMenuGuide>();

    /// <summary>Begins, and asks the game's rules how far the player has come.</summary>
    void Init();

    /// <summary>Notes that the player runs without end; true for the first time.</summary>
    bool BeginFirstEndlessRun() => false;
}
