using System.Collections.Concurrent;
using System.Reflection;

namespace Tallowen.Engine.Objects;

/// <summary>What the engine knows of a component class: its place in the order, the steps it takes part in, its messages.</summary>
internal sealed class ComponentInfo
{
    private const BindingFlags Members = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
    private static readonly ConcurrentDictionary<Type, ComponentInfo> Known = new();

    private readonly Dictionary<string, Action<Component, object?>> messages = [];

    private ComponentInfo(Type type)
    {
        (Type, Name) = (type, type.Name);
        Order = type.GetCustomAttribute<OrderAttribute>()?.Order ?? 0;
        Steps = (Overrides("OnFrameBegin") ? 1 << (int)FrameStep.Begin : 0)
            | (Overrides("OnUpdate") ? 1 << (int)FrameStep.Update : 0)
            | (Overrides("OnAnimate") ? 1 << (int)FrameStep.Animate : 0)
            | (Overrides("OnLateUpdate") ? 1 << (int)FrameStep.Late : 0);
        HearsTriggers = Overrides("OnTriggerEnter") || Overrides("OnTriggerStay") || Overrides("OnTriggerExit");
        HearsStay = Overrides("OnTriggerStay");
        NeedsStart = Steps != 0 || HearsTriggers || Overrides("OnStart");

        foreach (var method in type.GetMethods(BindingFlags.Instance | BindingFlags.Public))
            if (method.GetCustomAttribute<MessageAttribute>() is not null) messages[method.Name] = Call(method);
    }

    public Type Type { get; }

    /// <summary>Asked of the type each time it would now and then be made anew.</summary>
    public string Name { get; }

    public int Order { get; }

    public int Steps { get; }

    public bool HearsTriggers { get; }

    public bool HearsStay { get; }

    /// <summary>Has anything to do once it is started.</summary>
    public bool NeedsStart { get; }

    public static ComponentInfo Of(Type type) => Known.GetOrAdd(type, static t => new ComponentInfo(t));

    public Action<Component, object?>? MessageNamed(string name) => messages.GetValueOrDefault(name);

    private static Action<Component, object?> Call(MethodInfo method)
    {
        var parameters = method.GetParameters();
        var maker = parameters.Length == 0 ? nameof(Plain) : nameof(WithArgument);
        Type[] types = parameters.Length == 0 ? [method.DeclaringType!] : [method.DeclaringType!, parameters[0].ParameterType];
        return (Action<Component, object?>)typeof(ComponentInfo).GetMethod(maker, BindingFlags.Static | BindingFlags.NonPublic)!
            .MakeGenericMethod(types).Invoke(null, [method])!;
    }

    private static Action<Component, object?> Plain<T>(MethodInfo method)
        where T : class
    {
        if (method.ReturnType != typeof(void)) return (target, _) => method.Invoke(target, null);
        var call = method.CreateDelegate<Action<T>>();
        return (target, _) => call((T)(object)target);
    }

    private static Action<Component, object?> WithArgument<T, TArgument>(MethodInfo method)
        where T : class
    {
        if (method.ReturnType != typeof(void)) return (target, argument) => method.Invoke(target, [argument]);
        var call = method.CreateDelegate<Action<T, TArgument>>();
        return (target, argument) => call((T)(object)target, (TArgument)argument!);
    }

    private bool Overrides(string method)
    {
        for (var type = Type; type is not null && type != typeof(Component); type = type.BaseType)
            foreach (var member in type.GetMember(method, MemberTypes.Method, Members | BindingFlags.DeclaredOnly))
                if (member is MethodInfo { IsVirtual: true } found && found.GetBaseDefinition().DeclaringType == typeof(Component)) return true;
        return false;
    }
}
