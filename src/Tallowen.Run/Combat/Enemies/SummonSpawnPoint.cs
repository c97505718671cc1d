namespace Tallowen.Run.Combat.Enemies;

/// <summary>Where a boss calls somebody in.</summary>
public sealed class SummonSpawnPoint : Component
{
    public float enemyHP;
    public float enemyScore;
    public float feverEnergy;
    public bool canMove;
    public Spline? spline;

    /// <summary>Puts the mark onto the nearest point of its lane.</summary>
    public void Snap()
    {
        if (spline is not null) Owner.WorldPosition = spline.NearestWorld(Owner.WorldPosition);
    }
}
