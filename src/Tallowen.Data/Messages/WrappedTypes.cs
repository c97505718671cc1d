namespace Tallowen.Data.Messages;

/// <summary>The types that a wrapped value may name: a stream from outside must not choose what is created.</summary>
internal static class WrappedTypes
{
    private static readonly Type[] Plain =
    [
        typeof(bool), typeof(byte), typeof(short), typeof(ushort), typeof(int), typeof(uint), typeof(long), typeof(ulong),
        typeof(float), typeof(double), typeof(decimal), typeof(string), typeof(DateTime), typeof(TimeSpan),
    ];

    /// <summary>By "full name, module".</summary>
    public static Type Find(string name)
    {
        var fullName = name.Split(',')[0];
        var found = Array.Find(Plain, type => type.FullName == fullName) ?? typeof(ItemType).Assembly.GetType(fullName);
        if (found is not null && (found.IsEnum || Array.IndexOf(Plain, found) >= 0)) return found;
        throw new InvalidDataException($"A message may not create {fullName}");
    }
}
