using System.Reflection;

namespace Tallowen.Engine.Art;

/// <summary>Finds what the game declares as public static fields, so that nobody keeps a list of it.</summary>
internal static class StaticFields
{
    public static IEnumerable<T> Of<T>() where T : class =>
        from assembly in AppDomain.CurrentDomain.GetAssemblies()
        where assembly.GetName().Name!.StartsWith(nameof(Tallowen), StringComparison.Ordinal)
        from type in assembly.GetExportedTypes()
        where !type.ContainsGenericParameters
        from field in type.GetFields(BindingFlags.Public | BindingFlags.Static)
        where field.FieldType == typeof(T) || typeof(IEnumerable<T>).IsAssignableFrom(field.FieldType)
        from item in field.GetValue(null) as IEnumerable<T> ?? [(T)field.GetValue(null)!]
        select item;
}
