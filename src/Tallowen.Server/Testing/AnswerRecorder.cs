using System.Reflection;

namespace Tallowen.Server.Testing;

/// <summary>Stands in for the game and writes down all that the rules tell it.</summary>
public class AnswerRecorder : DispatchProxy
{
    private readonly List<ServerAnswer> answers = [];

    /// <summary>Lets a test react as a screen would.</summary>
    public Action<ServerAnswer>? Answered { get; set; }

    public static (IClientService Client, AnswerRecorder Recorder) Create()
    {
        var client = Create<IClientService, AnswerRecorder>();
        return (client, (AnswerRecorder)(object)client);
    }

    /// <summary>What was told since the last call.</summary>
    public List<ServerAnswer> Take()
    {
        List<ServerAnswer> taken = [.. answers];
        answers.Clear();
        return taken;
    }

    /// <summary>RaiseReplyUseHeartEvent becomes ReplyUseHeart.</summary>
    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
    {
        var answer = new ServerAnswer(Clock.Frame, targetMethod!.Name["Raise".Length..^"Event".Length], args ?? []);
        answers.Add(answer);
        Answered?.Invoke(answer);
        return null;
    }
}
