namespace Tallowen.Run.Boss.Fighters;

/// <summary>An attack that comes in waves, as many as are drawn when it begins.</summary>
public abstract class WaveAttackConfig
{
    /// <summary>Bounds of the draw; from the plan of attack.</summary>
    public int attackWaveMin;
    public int attackWaveMax;

    internal int currentWaveCount;
    internal int runningTimeWaveMax;

    internal bool HasMoreWaves => currentWaveCount < runningTimeWaveMax;

    internal void DrawWaves() => (currentWaveCount, runningTimeWaveMax) = (0, Rng.Run.Next(attackWaveMin, attackWaveMax));
}
