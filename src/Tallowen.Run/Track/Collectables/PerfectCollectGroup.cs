namespace Tallowen.Run.Track.Collectables;

/// <summary>Patterns that count as one great one; once in a scene.</summary>
public sealed class PerfectCollectGroup : Component
{
    private float sectionScore;
    private int spwanItemCount;

    public bool IsSpwanItemEmpty() => spwanItemCount < 1;

    public void SpwanItemCountIncrease() => spwanItemCount++;

    public void SpwanItemCountDecrease(float score)
    {
        if (spwanItemCount < 1) return;
        sectionScore += score;
        if (--spwanItemCount > 0) return;
        ScoreAddController.Instance?.PlayPerfectCollection(sectionScore);
        sectionScore = 0;
    }

    protected override void OnStart()
    {
        foreach (var child in Owner.Children)
        {
            if (child.Get<CollectableItemSpwanPoint>() is not { } pattern) continue;
            pattern.groupOwner = this;
            spwanItemCount++;
        }
    }
}
