/*
 * Reads a component class by reflection and keeps the result for its type. Of makes an entry on
 * first demand; the constructor gets the parent's entry first and adds what the class itself
 * declares. World and StepList then use Order, Steps and NeedsStart to sort, start and list
 * components, while MessageNamed hands out the delegates made here.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Tallowen.Engine.Objects;

/// <summary>What the engine knows of a component class: its place in the order, the steps it takes part in, its messages.</summary>
internal sealed class ComponentInfo
{
    private const BindingFlags Members = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
    private static readonly ConcurrentDictionary<Type, ComponentInfo> Known = new();

    private readonly Dictionary<string, Action<Component, object?>> messages;

    private ComponentInfo(Type type)
    {
        (Type, Name) = (type, type.Name);
        Order = type.GetCustomAttribute<OrderAttribute>()?.Order ?? 0;

        // What a class inherits is known already: looking for it again in each would take megabytes, and time at each start.
        var parent = type.BaseType is { } above && above != typeof(Component) && above.IsSubclassOf(typeof(Component)) ? Of(above) : null;
        // One bit for each FrameStep, on top of the inherited ones: overriding OnUpdate and
        // OnLateUpdate gives 1 << 1 | 1 << 3 = 10.
        Steps = (parent?.Steps ?? 0)
            | (Overrides("OnFrameBegin") ? 1 << (int)FrameStep.Begin : 0)
            | (Overrides("OnUpdate") ? 1 << (int)FrameStep.Update : 0)
            | (Overrides("OnAnimate") ? 1 << (int)FrameStep.Animate : 0)
            | (Overrides("OnLateUpdate") ? 1 << (int)FrameStep.Late : 0);
        HearsStay = parent is { HearsStay: true } || Overrides("OnTriggerStay");
        HearsTriggers = HearsStay || parent is { HearsTriggers: true } || Overrides("OnTriggerEnter") || Overrides("OnTriggerExit");
        // World queues only components with this set, and only its Start makes them live and lists
        // them for their steps. So steps and triggers count even without an OnStart.
        NeedsStart = Steps != 0 || HearsTriggers || parent is { NeedsStart: true } || Overrides("OnStart");

        // A copy, so that what is added here doesn't reach the parent class. A method of the same
        // name replaces the inherited entry.
        messages = parent is null ? [] : new(parent.messages);
        foreach (var method in type.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly))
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

    /// <summary>
    /// Closes Plain or WithArgument over the declaring class and the parameter's type; a message
    /// method takes one parameter at most.
    /// </summary>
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
        // Action<T> can't bind to a method that returns something, so such a method is invoked by
        // reflection and its result dropped.
        if (method.ReturnType != typeof(void)) return (target, _) => method.Invoke(target, null);
        var call = method.CreateDelegate<Action<T>>();
        return (target, _) => call((T)(object)target);
    }

    private static Action<Component, object?> WithArgument<T, TArgument>(MethodInfo method)
        where T : class
    {
        if (method.ReturnType != typeof(void)) return (target, argument) => method.Invoke(target, [argument]);
        var call = method.CreateDelegate<Action<T, TArgument>>();
        // A value type must match exactly: a boxed int doesn't unbox to a float parameter.
        return (target, argument) => call((T)(object)target, (TArgument)argument!);
    }

    private bool Overrides(string method)
    {
        // The base definition must belong to Component, so a method that only shares the name, or
        // hides the base one with new, doesn't count.
        foreach (var member in Type.GetMember(method, MemberTypes.Method, Members | BindingFlags.DeclaredOnly))
            if (member is MethodInfo { IsVirtual: true } found && found.GetBaseDefinition().DeclaringType == typeof(Component)) return true;
        return false;
    }
}
