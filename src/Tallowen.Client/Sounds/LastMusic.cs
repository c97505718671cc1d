namespace Tallowen.Client.Sounds;

/// <summary>Remembers where the music of a scene was, so that it goes on when the same scene begins again.</summary>
internal sealed class LastMusic
{
    /// <summary>A scene that follows later begins its music anew.</summary>
    private const long MostFrames = 3;

    private string name = "";
    private float time;
    private long frame;

    public static LastMusic Instance => RunningGame.Get<LastMusic>();

    public void Note(string music, float at) => (name, time, frame) = (music, at, Clock.Frame);

    public float TimeOf(string music) => music == name && Clock.Frame - frame <= MostFrames ? time : 0;
}
