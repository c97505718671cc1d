/*
 * Shows texts with a fixed set of items built in advance. Show takes an item from itemPool, moves
 * it to popItemList and activates it, which starts its run; the item hands itself back through
 * ReleaseToastItem when its time is over.
 */
namespace Tallowen.Menus.Toasts;

/// <summary>Lets texts rise and fade; when all its items are in use, the oldest one goes.</summary>
public sealed class ToastController : Component
{
    private static readonly Log Log = new(typeof(ToastController));

    /// <summary>Items hang below it.</summary>
    public required SceneObject content;
    public required Template itemPrefab;
    public int preloadNumber = 3;

    private readonly List<ToastItem> itemPool = [];
    /// <summary>
    /// Items on show, oldest first, because Show appends at the end.
    /// </summary>
    private readonly List<ToastItem> popItemList = [];

    public static ToastController? Instance => Scene.Find<ToastController>(Log, "Can not find ToastController instance");

    public void Show(string text)
    {
        // With three items on show, a fourth text takes back the first one and reuses it. This
        // needs at least one item, so preloadNumber must be 1 or more.
        if (itemPool.Count == 0) ReleaseToastItem(popItemList[0]);
        var item = itemPool[0];
        itemPool.RemoveAt(0);
        popItemList.Add(item);
        item.Text = text;
        item.Owner.Index = int.MaxValue;
        // Comes last, so the text is in place when the item starts.
        item.Owner.Active = true;
    }

    public void ReleaseToastItem(ToastItem item)
    {
        item.Owner.Active = false;
        popItemList.Remove(item);
        itemPool.Add(item);
    }

    public void TestShowText() => Show("SHow Test");

    public override IEnumerable<string> Problems()
    {
        if (preloadNumber < 1) yield return "There is nothing to show a text with";
    }

    protected override void OnCreate()
    {
        for (var i = 0; i < preloadNumber; i++)
        {
            var made = itemPrefab.Build();
            // Kept inactive in the pool, since activation is what starts an item's run.
            made.Active = false;
            var item = made.Get<ToastItem>()!;
            item.SetUp(this);
            content.Hang(made);
            itemPool.Add(item);
        }
    }
}
