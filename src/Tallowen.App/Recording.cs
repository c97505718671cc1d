using System.Text;

namespace Tallowen.App;

/// <summary>A file with all input of a session, and the scene, seed and date that it began with.</summary>
public sealed class Recording : IDisposable
{
    private const string Mark = "Tallowen input 2";

    private static readonly Log Log = new(typeof(Recording));

    private readonly BinaryWriter? writer;
    private readonly BinaryReader? reader;

    private Recording(Stream file, string scene, int seed, DateTime start)
    {
        (Scene, Seed, Start) = (scene, seed, start);
        writer = new(file, Encoding.UTF8);
        writer.Write(Mark);
        writer.Write(scene);
        writer.Write(seed);
        writer.Write(start.Ticks);
    }

    private Recording(BinaryReader reader)
    {
        this.reader = reader;
        (Scene, Seed, Start) = (reader.ReadString(), reader.ReadInt32(), new(reader.ReadInt64(), DateTimeKind.Local));
    }

    public string Scene { get; }

    public int Seed { get; }

    /// <summary>The local date and time; from here on only frames count.</summary>
    public DateTime Start { get; }

    public static Recording Begin(string path, string scene, int seed, DateTime start)
    {
        try
        {
            return new(File.Create(path), scene, seed, start);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new UsageException($"Can't write {path}: {exception.Message}");
        }
    }

    public static Recording Open(string path)
    {
        try
        {
            var reader = new BinaryReader(File.OpenRead(path), Encoding.UTF8);
            if (reader.ReadString() == Mark) return new(reader);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or FormatException or ArgumentException)
        {
        }

        throw new UsageException($"{path} holds no recorded input");
    }

    public void Write(InputFrame frame) => frame.Write(writer!);

    /// <summary>False at the end of the recording.</summary>
    public bool Read(InputFrame frame)
    {
        if (reader!.BaseStream.Position >= reader.BaseStream.Length) return false;
        try
        {
            frame.Read(reader);
            return true;
        }
        catch (Exception exception) when (exception is IOException or FormatException)
        {
            Log.Warning($"The recording can't be read beyond frame {Clock.Frame}");
            return false;
        }
    }

    public void Dispose()
    {
        writer?.Dispose();
        reader?.Dispose();
    }
}
