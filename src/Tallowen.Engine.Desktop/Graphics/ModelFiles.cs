using System.Runtime.InteropServices;
using Tallowen.Engine.Art;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>Keeps models that take long to make from one start of the game to the next. Another build makes them anew.</summary>
internal sealed class ModelFiles
{
    private const int Mark = 0x544D4431;
    private static readonly Log Log = new(typeof(ModelFiles));

    private readonly string folder;
    private readonly Lock gate = new();

    public ModelFiles(string dataFolder) => folder = Path.Combine(dataFolder, "cache", "models");

    /// <summary>Called by workers.</summary>
    public ModelData Make(Model model, float detail)
    {
        if (model.Paint is not { } paint) return model.Make(detail);
        var build = Path.Combine(folder, model.Build);
        var file = Path.Combine(build, $"{model}_{detail}");
        if (Read(file, paint) is { } known) return known;
        var made = model.Make(detail);
        Write(build, file, made);
        return made;
    }

    private static ModelData? Read(string path, Func<PaintedTexture?> paint)
    {
        try
        {
            if (!File.Exists(path)) return null;
            using var file = new BinaryReader(new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete, bufferSize: 0));
            if (file.ReadInt32() != Mark) return null;
            var model = new ModelData
            {
                Min = Row<Vector3>(file)[0], Max = Row<Vector3>(file)[0], Outline = file.ReadSingle(), Mesh = ReadMesh(file), Shadow = ReadMesh(file), Shade = ReadShade(file), Paint = paint(),
            };
            return file.ReadInt32() == Mark ? model : null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or ArgumentException or IndexOutOfRangeException or OverflowException)
        {
            Log.Debug($"{path} can't be read: {exception.Message}");
            return null;
        }
    }

    private void Write(string build, string path, ModelData model)
    {
        try
        {
            PrepareFolder(build);
            var next = $"{path}.{Environment.ProcessId}";
            using (var file = new BinaryWriter(File.Create(next)))
            {
                file.Write(Mark);
                Row(file, [model.Min]);
                Row(file, [model.Max]);
                file.Write(model.Outline);
                WriteMesh(file, model.Mesh);
                WriteMesh(file, model.Shadow);
                WriteShade(file, model.Shade);
                file.Write(Mark);
            }

            File.Move(next, path, overwrite: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // The next start takes as long as this one, that is all.
            Log.Debug($"{path} can't be written: {exception.Message}");
        }
    }

    /// <summary>What another build has left behind goes.</summary>
    private void PrepareFolder(string build)
    {
        lock (gate)
        {
            if (Directory.Exists(build)) return;
            if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true);
            Directory.CreateDirectory(build);
        }
    }

    private static MeshData ReadMesh(BinaryReader file) => new()
    {
        Positions = Row<Vector3>(file), Normals = Row<Vector3>(file), Uvs = Row<Vector2>(file), Colours = Row<byte>(file), Indices = Row<ushort>(file),
        Extra = Row<Vector4>(file) is { Length: > 0 } extra ? extra : null,
    };

    private static void WriteMesh(BinaryWriter file, MeshData mesh)
    {
        Row(file, mesh.Positions);
        Row(file, mesh.Normals);
        Row(file, mesh.Uvs);
        Row(file, mesh.Colours);
        Row(file, mesh.Indices);
        Row(file, mesh.Extra ?? []);
    }

    private static GroundShade? ReadShade(BinaryReader file)
    {
        var (pixels, place) = (Row<byte>(file), Row<Vector2>(file));
        return place is [var min, var size, var picture] ? new(new((int)picture.X, (int)picture.Y, pixels) { IsGrey = true }, min, size) : null;
    }

    private static void WriteShade(BinaryWriter file, GroundShade? shade)
    {
        Row(file, shade?.Picture.Pixels ?? []);
        Row<Vector2>(file, shade is null ? [] : [shade.Min, shade.Size, new(shade.Picture.Width, shade.Picture.Height)]);
    }

    private static T[] Row<T>(BinaryReader file)
        where T : unmanaged
    {
        var row = GC.AllocateUninitializedArray<T>(checked((int)Math.Min(file.ReadUInt32(), (uint)file.BaseStream.Length)));
        file.BaseStream.ReadExactly(MemoryMarshal.AsBytes(row.AsSpan()));
        return row;
    }

    private static void Row<T>(BinaryWriter file, T[] row)
        where T : unmanaged
    {
        file.Write(row.Length);
        file.Write(MemoryMarshal.AsBytes(row.AsSpan()));
    }
}
