namespace Tallowen.Engine.Sound;

/// <summary>One sound that should be heard now, as the mixer needs to know it.</summary>
public readonly record struct AudioVoice(long Id, AudioClip Clip, float Volume, float Pitch, bool Loop, bool Held, float Time);
