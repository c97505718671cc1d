namespace Tallowen.Core;

/// <summary>The game's sources of chance: separate streams of one seed, so that none disturbs another.</summary>
public static class Rng
{
    /// <summary>What happens on the track.</summary>
    public static RandomStream Run => RunningGame.Current.Streams.Run;

    public static RandomStream Menu => RunningGame.Current.Streams.Menu;

    public static RandomStream Server => RunningGame.Current.Streams.Server;

    /// <summary>For what is only drawn or heard.</summary>
    public static RandomStream Looks => RunningGame.Current.Streams.Looks;
}
