using System.Reflection;
using System.Runtime.CompilerServices;

namespace Tallowen.App.Tests;

public sealed class StaticStateTests
{
    private static readonly string[] Known =
    [
        "RunningGame.current",
        // The log outlives games.
        "Log.Written", "Log.Level", "ClassLogger.LogLevel", "ClassLogger.TypeFilter",
        // The sound device asks from outside.
        "Loudspeaker.mixer",
    ];

    [Fact]
    public void All_that_changes_belongs_to_the_running_game()
    {
        var changing =
            from assembly in Ours(typeof(Session).Assembly)
            from type in assembly.GetTypes()
            where !type.IsDefined(typeof(CompilerGeneratedAttribute), inherit: false) && !type.ContainsGenericParameters
            from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            where !field.IsInitOnly && !field.IsLiteral && !field.IsDefined(typeof(ThreadStaticAttribute))
            let name = field.Name.StartsWith('<') ? field.Name[1..field.Name.IndexOf('>')] : field.Name
            select $"{type.Name}.{name}";

        Assert.Equal([], changing.Except(Known));
    }

    private static IEnumerable<Assembly> Ours(Assembly root)
    {
        var found = new List<Assembly> { root };
        for (var i = 0; i < found.Count; i++)
            found.AddRange(found[i].GetReferencedAssemblies().Where(name => name.Name!.StartsWith("Tallowen.")).Select(Assembly.Load).Except(found));
        return found;
    }
}
