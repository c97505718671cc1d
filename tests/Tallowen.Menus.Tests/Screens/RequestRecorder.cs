using System.Reflection;
using Tallowen.Server;

namespace Tallowen.Menus.Tests.Screens;

/// <summary>Notes what the screens ask of the game's rules, and passes it on. Questions that change nothing are left out.</summary>
public class RequestRecorder : DispatchProxy
{
    private IServerService rules = null!;

    public List<string> Asked { get; } = [];

    public static RequestRecorder Attach()
    {
        var requests = Create<IServerService, RequestRecorder>();
        var recorder = (RequestRecorder)(object)requests;
        recorder.rules = ClientService.Instance.ServerService;
        ClientService.Instance.ServerService = requests;
        return recorder;
    }

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
    {
        if (!targetMethod!.Name.StartsWith("Get", StringComparison.Ordinal)) Asked.Add($"{targetMethod.Name} {string.Join(' ', args ?? [])}");
        return targetMethod.Invoke(rules, args);
    }
}
