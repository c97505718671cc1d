namespace Tallowen.Client.Screens;

/// <summary>A model that developers can work with while its screen is closed.</summary>
public interface IViewTestHandler
{
    /// <summary>As if its screen had opened.</summary>
    void Init();

    void Release();
}
