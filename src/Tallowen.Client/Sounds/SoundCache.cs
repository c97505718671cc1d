using Tallowen.Art.Synth;
using Tallowen.Core;
using Tallowen.Engine.Sound;

namespace Tallowen.Client.Sounds;

/// <summary>Keeps finished music in a folder for the next start; a new build of the game plays it anew.</summary>
public sealed class SoundCache(string folder)
{
    private static readonly Log Log = new(typeof(SoundCache));

    private readonly string current = Path.Combine(folder, typeof(SoundCache).Module.ModuleVersionId.ToString("N"));

    /// <summary>Any one thread at a time.</summary>
    public AudioSamples Get(string name, Func<AudioSamples> make)
    {
        var path = Path.Combine(current, name + ".wav");
        if (Read(path) is { } kept) return kept;
        var made = make();
        Keep(path, made);
        return made;
    }

    private static AudioSamples? Read(string path)
    {
        try
        {
            return File.Exists(path) ? WaveFile.Read(path) : null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Log.Info($"{path} is played anew: {exception.Message}");
            return null;
        }
    }

    private void Keep(string path, AudioSamples made)
    {
        try
        {
            if (!Directory.Exists(current))
            {
                if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true);
                Directory.CreateDirectory(current);
            }

            SafeFile.Write(path, WaveFile.BytesOf(made));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Info($"{path} can't be kept: {exception.Message}");
        }
    }
}
