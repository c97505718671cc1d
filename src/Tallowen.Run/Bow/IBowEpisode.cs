namespace Tallowen.Run.Bow;

/// <summary>The stretch in which the runner stands and shoots arrows.</summary>
public interface IBowEpisode
{
    static IBowEpisode? Instance => Scene.Find<IBowEpisode>();

    /// <summary>Seconds between two arrows.</summary>
    float ReloadSpeed { get; }

    /// <summary>Begins it.</summary>
    void EnterFPSMode();
}
