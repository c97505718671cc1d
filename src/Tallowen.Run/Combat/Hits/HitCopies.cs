namespace Tallowen.Run.Combat.Hits;

/// <summary>The hits under way: one may cause the next, so each depth has a record of its own.</summary>
internal sealed class HitCopies
{
    private readonly List<DamageArgs> copies = [];
    private int underWay;

    public DamageArgs Take(DamageArgs pattern)
    {
        if (underWay == copies.Count) copies.Add(new());
        var hit = copies[underWay++];
        hit.CopyFrom(pattern);
        return hit;
    }

    public void GiveBack() => underWay--;
}
