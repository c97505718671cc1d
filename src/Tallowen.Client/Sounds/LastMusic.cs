namespace Tallowen.Client.Sounds;

/// <summary>Remembers where the music of a scene was, so that it goes on when the next one has the same.</summary>
internal sealed class LastMusic
{
    /// <summary>A scene that follows later than after a short look at the loading page begins its music anew.</summary>
    private const long MostFrames = 2 * Clock.FramesPerSecond;

    private string name = "";
    private float time;
    private long frame;

    public static LastMusic Instance => RunningGame.Get<LastMusic>();

    public void Note(string music, float at) => (name, time, frame) = (music, at, Clock.Frame);

    public float TimeOf(string music) => music == name && Clock.Frame - frame <= MostFrames ? time : 0;
}
