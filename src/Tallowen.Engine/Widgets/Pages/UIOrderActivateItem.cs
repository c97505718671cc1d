namespace Tallowen.Engine.Widgets.Pages;

/// <summary>Lets its items appear one after another, as stars and rewards do.</summary>
public sealed class UIOrderActivateItem : Component
{
    public ActivateItem[] itemList = [];

    /// <summary>Seconds before the first.</summary>
    public float startTime;

    /// <summary>Shows only the newest.</summary>
    public bool onceActivateOneItem;

    /// <summary>Keeps a count that is higher than there are items; the row ends with the last all the same.</summary>
    public bool isDebug;

    private int maxItemCount;
    private int nextIndex;
    private float startTimer;
    private float itemTimer;
    private bool isDone;

    /// <summary>How many appear.</summary>
    public int MaxItemCount
    {
        get => maxItemCount;
        set => maxItemCount = isDebug ? value : Math.Min(value, itemList.Length);
    }

    protected override void OnCreate()
    {
        foreach (var item in itemList) item.Obj.Active = false;
    }

    protected override void OnActivate() => (startTimer, isDone) = (0, false);

    protected override void OnUpdate(in FrameTime time)
    {
        if (isDone || maxItemCount == 0) return;
        startTimer += time.Delta;
        if (startTimer < startTime)
        {
            (itemTimer, nextIndex) = (0, 0);
            return;
        }

        isDone = nextIndex >= Math.Min(maxItemCount, itemList.Length);
        if (isDone) return;
        itemTimer += time.Delta;
        if (itemTimer > itemList[nextIndex].DelayTime) ShowNext();
    }

    private void ShowNext()
    {
        for (var i = 0; onceActivateOneItem && i < nextIndex; i++) itemList[i].Obj.Active = false;
        itemList[nextIndex++].Obj.Active = true;
        itemTimer = 0;
    }

    /// <summary>An object and the seconds it waits after the one before.</summary>
    public sealed record ActivateItem(SceneObject Obj, float DelayTime);
}
