namespace Tallowen.Client.Platform;

/// <summary>Hears how the partner's exit dialog was answered.</summary>
public interface IServiceProviderListener
{
    void OnGameExit(bool quit);

    /// <summary>The partner has no dialog: the game shows its own.</summary>
    void OnShowGameExit();
}
