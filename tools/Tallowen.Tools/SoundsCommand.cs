using Tallowen.Art.Synth;

namespace Tallowen.Tools;

/// <summary>Writes every sound of the game to a folder, to be listened to in any player.</summary>
public sealed class SoundsCommand : IToolCommand
{
    public string Name => "sounds";

    public string Usage => "FOLDER [NAME...]: write the game's sounds and music as WAV files";

    public int Run(string[] arguments)
    {
        if (arguments is not [var folder, .. var names]) return IToolCommand.WrongArguments;
        Directory.CreateDirectory(folder);
        foreach (var (clip, _, _) in SoundBank.Instance.All)
        {
            if (names.Length > 0 && !names.Contains(clip.Name)) continue;
            clip.Make();
            if (clip.Samples is not { } samples) return 1;
            File.WriteAllBytes(Path.Combine(folder, clip.Name + ".wav"), WaveFile.BytesOf(samples));
        }

        return 0;
    }
}
