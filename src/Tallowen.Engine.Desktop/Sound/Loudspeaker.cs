using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using Tallowen.Engine.Sound;

namespace Tallowen.Engine.Desktop.Sound;

/// <summary>Lets the machine's sound device listen to the game's mixer. Without a device the game is silent.</summary>
internal sealed unsafe class Loudspeaker : IDisposable
{
    private const int Channels = 2;
    private const int BufferFrames = 1024;
    private static readonly Log Log = new(typeof(Loudspeaker));

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(1);

    // A sound server that only starts now takes a moment.
    private static readonly TimeSpan OpeningPatience = TimeSpan.FromSeconds(5);

    // The device asks from its own thread.
    private static volatile AudioMixer? mixer;
    private readonly AudioStream stream;

    public Loudspeaker()
    {
        HushSystem();

        // A sound server that hangs would never answer, and the window could not even be closed. The workers are busy with what is read ahead.
        var opening = Task.Factory.StartNew(Raylib.InitAudioDevice, CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);
        if (!opening.Wait(OpeningPatience) || !Raylib.IsAudioDeviceReady())
        {
            Log.Warning("There is no sound device: the game is silent");
            return;
        }

        mixer = Audio.Mixer;
        mixer.Open();
        Raylib.SetAudioStreamBufferSizeDefault(BufferFrames);
        stream = Raylib.LoadAudioStream(AudioSamples.Rate, sizeof(float) * 8, Channels);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
    }

    public void Dispose()
    {
        if (!Raylib.IsAudioDeviceReady()) return;
        mixer = null;

        // Should the system's sound server have ended during the game, the library would wait for it for ever.
        Task.Run(Close).Wait(Patience);
    }

    private void Close()
    {
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
    }

    /// <summary>The system's sound library would write a page of its own about a missing device.</summary>
    private static void HushSystem()
    {
        if (NativeLibrary.TryLoad("libasound.so.2", out var library) && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var place))
            _ = ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void*, int, void*, int, void*, void>, int>)place)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore(void* file, int line, void* function, int error, void* text)
    {
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(void* buffer, uint frames)
    {
        var stereo = new Span<float>(buffer, (int)frames * Channels);
        if (mixer is { } playing) playing.Mix(stereo);
        else stereo.Clear();
    }
}
