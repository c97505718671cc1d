using System.Reflection;

namespace Tallowen.Engine.Hosting;

/// <summary>The parts that the game is built from, a file each.</summary>
public static class GameCode
{
    /// <summary>Those of the game among these parts, and all that they call, also through others; in a fixed order.</summary>
    public static IReadOnlyList<Assembly> Below(params IEnumerable<Assembly> parts)
    {
        var found = new Dictionary<string, Assembly>();
        foreach (var part in parts) Follow(part.GetName());
        return [.. found.Values.OrderBy(static part => part.FullName, StringComparer.Ordinal)];

        void Follow(AssemblyName name)
        {
            if (name.Name?.StartsWith("Tallowen.", StringComparison.Ordinal) != true || found.ContainsKey(name.Name)) return;
            found[name.Name] = Assembly.Load(name);
            foreach (var next in found[name.Name].GetReferencedAssemblies()) Follow(next);
        }
    }

    /// <summary>A name for what these parts are together: another one as soon as one of them is built from other code.</summary>
    public static string BuildOf(IReadOnlyList<Assembly> parts)
    {
        var build = new byte[16];
        foreach (var part in parts)
        {
            var version = part.ManifestModule.ModuleVersionId.ToByteArray();
            for (var i = 0; i < build.Length; i++) build[i] ^= version[i];
        }

        return Convert.ToHexStringLower(build);
    }
}
