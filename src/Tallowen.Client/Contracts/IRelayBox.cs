namespace Tallowen.Client.Contracts;

/// <summary>Lets the player choose who takes over after a fall.</summary>
public interface IRelayBox
{
    static IRelayBox? Instance => Scene.Find<IRelayBox>();

    void OpenCharacterRelay();
}
