using Newtonsoft.Json;

namespace Tallowen.Client.Platform;

/// <summary>The bridge to the login of phone networks. A desktop is in none: whoever asks hears at once that all is well.</summary>
public sealed class PlimServiceProvider : Component
{
    public bool enableDebug;

    private const string Success = "000";

    private static readonly Log Log = new(typeof(PlimServiceProvider));

    public event Action<bool>? OauthComplete;

    public event Action<bool>? SilentVerifyMobileComplete;

    public static PlimServiceProvider? Instance => Scene.Find<PlimServiceProvider>(Log, "Can not find PlimServiceProvider instance");

    public void Login() => OauthComplete?.Invoke(true);

    /// <param name="mobileNumber">Nobody here can check it.</param>
    public void VerifyPhoneNumber(string mobileNumber) => SilentVerifyMobileComplete?.Invoke(true);

    /// <summary>Takes the network's answer to a login.</summary>
    public void OnOauthResult(string json) => OauthComplete?.Invoke(IsSuccess(Read<PlimLoginResult>(json)?.resultcode));

    /// <summary>Takes its answer to a check of the number.</summary>
    public void OnSilentVerifyMobile(string json) => SilentVerifyMobileComplete?.Invoke(IsSuccess(Read<VerifyMobileResult>(json)?.resultcode));

    private static T? Read<T>(string json)
        where T : class
    {
        try
        {
            return JsonConvert.DeserializeObject<T>(json);
        }
        catch (JsonException fault)
        {
            Log.Warning($"The network's answer can't be read: {fault.Message}");
            return null;
        }
    }

    // The rest of an answer would let others log in: it stays out of the log.
    private bool IsSuccess(string? code)
    {
        if (enableDebug) Log.Info($"resultcode={code}");
        return code == Success;
    }
}
