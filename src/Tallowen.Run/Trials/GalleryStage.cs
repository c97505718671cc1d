/*
 * Creates one audio source for each sound in Names, then on each update plays those whose digit
 * key was pressed. Names and sources share an index, which is also the offset from Digit1: index
 * 2, Bumper, answers to key 3.
 */
using Tallowen.Engine.Sound;

namespace Tallowen.Run.Trials;

/// <summary>Plays a sound on each of the keys 1 to 5.</summary>
public sealed class GalleryStage : Component
{
    private static readonly AudioName[] Names = [AudioName.Confirm_Click, AudioName.CollectCoin, AudioName.Bumper, AudioName.Celebrate, AudioName.Explosion];

    private readonly AudioSource[] sources = new AudioSource[Names.Length];

    protected override void OnCreate()
    {
        Air.Now = new Air();
        Shading.Set(Shading.BendSize, Vector4.Zero);
        for (var i = 0; i < Names.Length; i++)
            sources[i] = Owner.Add(new AudioSource { clip = SoundBank.Instance[Names[i]].Clip, playOnStart = false });
    }

    protected override void OnUpdate(in FrameTime time)
    {
        for (var i = 0; i < Names.Length; i++)
            if (Input.WasPressed(Key.Digit1 + i)) sources[i].Play();
    }
}
