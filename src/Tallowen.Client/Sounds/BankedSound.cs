using Tallowen.Engine.Sound;

namespace Tallowen.Client.Sounds;

/// <summary>A sound with the volume at which it sits well among the others.</summary>
public sealed record BankedSound(AudioClip Clip, float Volume, bool Loop)
{
    /// <summary>A silent source that is ready to play it.</summary>
    public AudioSource MakeSource() => new() { clip = Clip, volume = Volume, loop = Loop, playOnStart = false };
}
