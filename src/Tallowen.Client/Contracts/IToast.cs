namespace Tallowen.Client.Contracts;

/// <summary>Shows short notes over the menus.</summary>
public interface IToast
{
    static IToast? Instance => Scene.Find<IToast>();

    /// <summary>Nothing for an empty text.</summary>
    void ShowGeneralText(string text);

    /// <summary>The player's strength; a change is shown.</summary>
    void ShowFighting(int attack);
}
