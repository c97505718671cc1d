namespace Tallowen.Run.Track.Collectables;

/// <summary>Decides what falls out of an enemy, a boss or a crate.</summary>
public sealed class DropController : Component
{
    /// <summary>Copies of a thing that can lie on the road at a time.</summary>
    public const int MostCopies = 20;

    /// <summary>What always falls.</summary>
    public DropData[] drops = [];

    /// <summary>Of these one, by weight, and only if its chance comes true.</summary>
    public RandomDropData[] randomDrops = [];

    /// <summary>What falls drifts to the runner's lane.</summary>
    public bool enableClosePlayer;
    public bool enableDebug;

    private static readonly Log Log = new(typeof(DropController));

    public void Drop()
    {
        DropWithoutDogFood();
        if (GameElementController.Instance is { dogFood: { } bone } spawner && Rng.Run.Between(0, 1) <= spawner.dropDogFoodP && spawner.dropDogFoodP > 0)
            Spawn(bone, Rng.Run.Next(spawner.dogFoodMin, spawner.dogFoodMax));
    }

    public void DropWithoutDogFood()
    {
        if (Choose() is { } chosen && Rng.Run.Between(0, 1) <= chosen.Probability) Spawn(chosen.DropItem, Number(chosen.Number, chosen.NumberRandom));
        DropSKill();
    }

    /// <summary>Only what always falls.</summary>
    public void DropSKill()
    {
        foreach (var drop in drops) Spawn(drop.DropItem, Number(drop.Number, drop.NumberRandom));
    }

    public override IEnumerable<string> Problems()
    {
        if (randomDrops.Length > 0 && randomDrops.Sum(static drop => drop.Weight) <= 0) yield return "Invalid weight";
    }

    private static int Number(int number, int spread) => number + Rng.Run.Next(-spread, spread);

    private RandomDropData? Choose()
    {
        if (randomDrops.Length == 0) return null;
        var total = 0f;
        foreach (var drop in randomDrops) total += drop.Weight;
        var left = Rng.Run.Between(0, total);
        foreach (var drop in randomDrops)
        {
            left -= drop.Weight;
            if (left > 0) continue;
            if (enableDebug) Log.Debug($"Choose drop: {drop.DropItem} at {Owner}");
            return drop;
        }

        return randomDrops[0];
    }

    private void Spawn(Template template, int count)
    {
        if (GameElementController.Instance is not { pool: var pool } spawner) return;
        if (count > 0 && !pool.CheckTemplateInPool(template)) pool.RegisterTemplate(template, MostCopies, willGrow: false, MostCopies);
        var group = Scene.Find<ICurrentTrack>()?.GroupAt(Owner.WorldPosition);
        for (var i = 0; i < count; i++)
        {
            if (pool.GetFreeObject(template) is not { } made) return;
            if (group is not null) made.SetParent(group, keepWorldPose: false);
            made.WorldPosition = Owner.WorldPosition;
            if (made.Get<ItemDropping>() is { } fall) fall.enableClosePlayer = enableClosePlayer;
            spawner.Wake(made);
        }
    }

    /// <summary>So many of a thing, more or less by the spread.</summary>
    public sealed record DropData(Template DropItem, int Number, int NumberRandom = 0);

    /// <summary>The same with a chance.</summary>
    public sealed record RandomDropData(Template DropItem, int Number, int NumberRandom = 0, float Probability = 1, float Weight = 1);
}
