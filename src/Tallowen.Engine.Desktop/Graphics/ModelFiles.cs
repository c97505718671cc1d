using System.Runtime.InteropServices;
using Tallowen.Engine.Art;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>Keeps models that take long to make from one start of the game to the next. Another build makes them anew.</summary>
internal sealed class ModelFiles
{
    private readonly BuildCache cache;

    public ModelFiles(string cacheFolder) => cache = new(Path.Combine(cacheFolder, "models"));

    /// <summary>Called by workers.</summary>
    public ModelData Make(Model model, float detail)
    {
        if (model.Paint is not { } paint) return model.Make(detail);
        var name = $"{model}_{detail}";
        if (cache.Read(model.Build, name, file => Read(file, paint)) is { } known) return known;
        var made = model.Make(detail);
        cache.Write(model.Build, name, file => Write(file, made));
        return made;
    }

    private static ModelData Read(BinaryReader file, Func<PaintedTexture?> paint) => new()
    {
        Min = Row<Vector3>(file)[0], Max = Row<Vector3>(file)[0], Outline = file.ReadSingle(),
        Mesh = ReadMesh(file), Shadow = ReadMesh(file), Shade = ReadShade(file), Paint = paint(),
    };

    private static void Write(BinaryWriter file, ModelData model)
    {
        Row(file, [model.Min]);
        Row(file, [model.Max]);
        file.Write(model.Outline);
        WriteMesh(file, model.Mesh);
        WriteMesh(file, model.Shadow);
        WriteShade(file, model.Shade);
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
