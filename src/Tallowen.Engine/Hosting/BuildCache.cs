using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.InteropServices;

namespace Tallowen.Engine.Hosting;

/// <summary>Files that spare the next start of the game work. They belong to one build of the code that made them; another build makes them anew.</summary>
public sealed class BuildCache(string folder)
{
    // More than all kept files take together: the room that a full disk got back isn't filled again.
    private const long RoomForOthers = 256 << 20;

    private static readonly Log Log = new(typeof(BuildCache));

    private static readonly ConcurrentDictionary<Module, string> Builds = new();

    private readonly Lock gate = new();
    private string prepared = "";

    /// <summary>Another one for each build of this code or of any of the game's code below it: what is painted from a model changes with the model.</summary>
    public static string BuildOf(Module code) => Builds.GetOrAdd(code, static code => GameCode.BuildOf(GameCode.Below(code.Assembly)));

    /// <summary>Whether there is no such file, but room for it.</summary>
    public bool Lacks(string build, string name) => !File.Exists(Path.Combine(PlaceOf(build), name)) && HasRoom();

    /// <summary>Null when there is no such file, or none that can be read. Called by workers.</summary>
    public T? Read<T>(string build, string name, Func<BinaryReader, T?> read)
        where T : class
    {
        var path = Path.Combine(PlaceOf(build), name);
        try
        {
            if (!File.Exists(path)) return null;
            using var file = new BinaryReader(new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete, bufferSize: 0));
            var sum = file.ReadUInt32();
            if (sum != SumOf(file.BaseStream)) throw new InvalidDataException("it has changed since it was written");
            file.BaseStream.Position = sizeof(uint);
            return read(file);
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException or UnauthorizedAccessException or ArgumentException
            or IndexOutOfRangeException or OverflowException)
        {
            Log.Debug($"{path} can't be read: {exception.Message}");
            return null;
        }
    }

    public void Write(string build, string name, Action<BinaryWriter> write)
    {
        var path = Path.Combine(PlaceOf(build), name);
        var next = $"{path}.{Environment.ProcessId}";
        try
        {
            PrepareFolder(PlaceOf(build));
            if (!HasRoom()) return;

            // In memory first: a packer whose file can't be written goes on reading pixels that may have gone.
            using var content = new MemoryStream();
            write(new BinaryWriter(content));
            content.Position = 0;
            try
            {
                using (var file = new BinaryWriter(File.Create(next)))
                {
                    file.Write(SumOf(content));
                    content.WriteTo(file.BaseStream);
                }

                File.Move(next, path, overwrite: true);
            }
            catch (IOException)
            {
                // A full disk needs the room that half a file takes.
                File.Delete(next);
                throw;
            }
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // The next start takes as long as this one, that is all.
            Log.Debug($"{path} can't be written: {exception.Message}");
        }
    }

    private string PlaceOf(string build) => Path.Combine(folder, SpareFiles.Mark + build);

    /// <summary>Another number for almost any change in what is left of the stream.</summary>
    private static uint SumOf(Stream rest)
    {
        var sum = (uint)(rest.Length - rest.Position);
        Span<byte> part = stackalloc byte[1 << 14];
        while (rest.ReadAtLeast(part, part.Length, throwOnEndOfStream: false) is > 0 and var size)
        {
            part[size..].Clear();
            foreach (var word in MemoryMarshal.Cast<byte, ulong>(part)) sum = BitOperations.Crc32C(sum, word);
        }

        return sum;
    }

    private bool HasRoom()
    {
        try
        {
            return new DriveInfo(Directory.CreateDirectory(folder).FullName).AvailableFreeSpace > RoomForOthers;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or ArgumentException)
        {
            return false;
        }
    }

    /// <summary>What another build has left behind goes, once: a game of that build may still run and keep files of its own.</summary>
    private void PrepareFolder(string build)
    {
        lock (gate)
        {
            Directory.CreateDirectory(build);
            if (prepared == build) return;
            foreach (var other in Directory.GetDirectories(folder, SpareFiles.Mark + "*"))
                if (other != build) SpareFiles.Delete(other);
            prepared = build;
        }
    }
}
