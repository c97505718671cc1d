using Tallowen.Art.Synth;
using Tallowen.Engine.Sound;

namespace Tallowen.Client.Sounds;

/// <summary>Keeps finished music in a folder for the next start; a new build of the code that plays it plays it anew.</summary>
public sealed class SoundCache(string folder)
{
    private readonly BuildCache cache = new(folder);

    /// <summary>Any one thread at a time.</summary>
    public AudioSamples Get(string name, Func<AudioSamples> make)
    {
        var (build, file) = ($"{make.Method.Module.ModuleVersionId:N}", name + ".wav");
        if (cache.Read(build, file, Read) is { } kept) return kept;
        var made = make();
        cache.Write(build, file, writer => writer.Write(WaveFile.BytesOf(made)));
        return made;
    }

    private static AudioSamples Read(BinaryReader file) => WaveFile.Read(file.ReadBytes((int)(file.BaseStream.Length - file.BaseStream.Position)));
}
