using System.Collections.Concurrent;

namespace Tallowen.Data.Tables;

/// <summary>The tables that this process has read already: their rows never change, so each new game takes them as they are.</summary>
internal static class KnownTables
{
    private static readonly ConcurrentDictionary<(string File, DateTime Written, Type Type), Lazy<object?>> Known = [];

    /// <summary>Who comes while another thread reads the file waits for it. What was faulty is read, and told, again.</summary>
    public static object? Read(TableReader reader, string path, Type type, string file, FileFormat format)
    {
        var key = (file, File.GetLastWriteTimeUtc(file), type);
        var table = Known.GetOrAdd(key, key => new(() =>
        {
            reader.LeftOut += Forget;
            var data = reader.Read(path, type, File.ReadAllBytes(file), format);
            reader.LeftOut -= Forget;
            return data;

            void Forget(RowPlace place, string fault) => Known.TryRemove(key, out _);
        }));
        try
        {
            return table.Value;
        }
        catch
        {
            Known.TryRemove(key, out _);
            throw;
        }
    }
}
