namespace Tallowen.Client.Contracts;

/// <summary>Holds the menus back while a purchase is on its way.</summary>
public interface IWaitingMask
{
    static IWaitingMask? Instance => Scene.Find<IWaitingMask>();

    void StartMask();

    void StopMaskTask();
}
