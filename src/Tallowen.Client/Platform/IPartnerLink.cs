namespace Tallowen.Client.Platform;

/// <summary>Carries calls to the distribution partner's own code. It answers through <see cref="QuenServiceProvider.NotifyCallback"/>, if ever.</summary>
public interface IPartnerLink
{
    void Send(string method, params object[] args);
}
