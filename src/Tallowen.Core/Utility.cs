using System.Buffers.Binary;
using System.Reflection;
using System.Security.Cryptography;
using Tallowen.Core.Binding;

namespace Tallowen.Core;

/// <summary>Fresh identifiers, and properties reached by their dotted names.</summary>
public static class Utility
{
    public static Guid GenerateGuid() => new(RandomNumberGenerator.GetBytes(16));

    public static string GenerateGuidString() => GenerateGuid().ToString();

    /// <summary>A seed that nobody can foresee.</summary>
    public static int GenerateRandomInt32() => BinaryPrimitives.ReadInt32LittleEndian(RandomNumberGenerator.GetBytes(4));

    /// <summary>The last property of a dotted path, or null when a part is missing.</summary>
    public static PropertyInfo? FindProperty(Type type, string propertyName)
    {
        PropertyInfo? property = null;
        foreach (var part in propertyName.Split('.'))
        {
            property = type.GetProperty(part);
            if (property is null) return null;
            type = property.PropertyType;
        }

        return property;
    }

    /// <summary>The value at the end of a dotted path; null once something on the way is null.</summary>
    public static object? GetPropertyValue(object obj, string propertyName) => PathOf(obj, propertyName).Get(obj);

    /// <summary>False when the object that owns the last property is null.</summary>
    public static bool SetPropertyValue(object obj, string propertyName, object? value) => PathOf(obj, propertyName).Set(obj, value);

    public static MethodInfo? GetMethod(Type type, string name) => type.GetMethod(name);

    public static void Swap<T>(ref T lhs, ref T rhs) => (lhs, rhs) = (rhs, lhs);

    private static PropertyPath PathOf(object obj, string path)
    {
        if (string.IsNullOrEmpty(path)) throw new ArgumentNullException(nameof(path), "propertyName is null");
        if (obj is null) throw new ArgumentNullException(nameof(obj), "obj is null");
        return PropertyPath.Of(path);
    }
}
