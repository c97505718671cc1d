namespace Tallowen.Menus.Startup;

/// <summary>Lets phones log in through their network. Whatever it answers, the start goes on.</summary>
public sealed class VerifyMobileNumber : Component, ITask
{
    private PlimServiceProvider? network;

    public float Progress => IsDone ? 1 : 0;

    public bool IsDone { get; private set; }

    public void StartTask()
    {
        if (network is null) IsDone = true;
        else network.Login();
    }

    protected override void OnCreate()
    {
        network = PlimServiceProvider.Instance;
        network?.OauthComplete += OnLogin;
    }

    protected override void OnDestroy() => network?.OauthComplete -= OnLogin;

    private void OnLogin(bool isSuccess) => IsDone = true;
}
