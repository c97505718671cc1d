namespace Tallowen.Client.Platform;

/// <summary>Passes on to the menus what the distribution partner decides about leaving the game.</summary>
public sealed class ServiceProviderManager : Component, IServiceProviderListener
{
    private static readonly Log Log = new(typeof(ServiceProviderManager));

    public event Action<bool>? GameExit;

    public event Action? ShowGameExit;

    public static ServiceProviderManager? Instance => Scene.Find<ServiceProviderManager>(Log, "Can not find PlatformManager instance");

    public void OnGameExit(bool quit) => GameExit?.Invoke(quit);

    public void OnShowGameExit() => ShowGameExit?.Invoke();

    protected override void OnCreate() => QuenServiceProvider.Instance.Setup(this);
}
