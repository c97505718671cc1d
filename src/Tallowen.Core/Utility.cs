using System.Buffers.Binary;
using System.Reflection;
using System.Security.Cryptography;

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
    public static object? GetPropertyValue(object obj, string propertyName)
    {
        var (owner, property) = Walk(obj, propertyName);
        return owner is null ? null : property.GetValue(owner);
    }

    /// <summary>False when the object that owns the last property is null.</summary>
    public static bool SetPropertyValue(object obj, string propertyName, object? value)
    {
        var (owner, property) = Walk(obj, propertyName);
        if (owner is null) return false;
        property.SetValue(owner, value);
        return true;
    }

    public static MethodInfo? GetMethod(Type type, string name) => type.GetMethod(name);

    /// <summary>The last property of a path and the object that has it.</summary>
    private static (object? Owner, PropertyInfo Property) Walk(object obj, string path)
    {
        if (string.IsNullOrEmpty(path)) throw new ArgumentException("propertyName is null");
        if (obj is null) throw new ArgumentException("obj is null");

        var parts = path.Split('.');
        object? owner = obj;
        var type = obj.GetType();
        for (var i = 0; ; i++)
        {
            // The value may have more to offer than the property that holds it declares.
            var property = (owner?.GetType() ?? type).GetProperty(parts[i])
                ?? throw new ArgumentException($"Failed to find property {path} in {obj}");
            if (i == parts.Length - 1) return (owner, property);
            owner = owner is null ? null : property.GetValue(owner);
            type = property.PropertyType;
        }
    }
}
