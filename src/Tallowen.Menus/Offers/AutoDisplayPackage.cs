namespace Tallowen.Menus.Offers;

/// <summary>A button that shows one package after another of those that the player hasn't got yet; a click opens the offer on show.</summary>
public sealed class AutoDisplayPackage : Component
{
    public ItemUnit[] packageItemConfig = [];

    /// <summary>Shows the present one; the picture below this widget, if nobody sets it.</summary>
    public ImageGraphic? iconImage;

    private readonly List<ItemUnit> units = [];
    private ItemUnit? current;
    private int index;

    /// <summary>Opens the offer of the package on show.</summary>
    public void OpenCurrentPackage()
    {
        if (current is null) return;
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        IOffers.Instance?.PopItemWithNoramlState(current.Category);
    }

    protected override void OnStart()
    {
        iconImage ??= Owner.Find("Icon")?.Get<ImageGraphic>();
        units.AddRange(packageItemConfig);
        DropOwned();
        if (units.Count > 0) Show(0);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (current is null) return;
        if (current.Timer.IsEnd || IsOwned(current))
        {
            DropOwned();
            if (units.Count == 0) return;
            Show(index + 1 < units.Count ? index + 1 : 0);
        }

        current.Timer.Update();
    }

    private static bool IsOwned(ItemUnit unit) => BagManager.Instance.packageItemDic.GetValueOrDefault(unit.Category) is { IsOwnPackage: true };

    /// <summary>Without any left the button goes, too.</summary>
    private void DropOwned()
    {
        units.RemoveAll(IsOwned);
        if (units.Count > 0) return;
        current = null;
        Owner.Active = false;
    }

    private void Show(int next)
    {
        index = next;
        current = units[next];
        current.Timer = new(current.Duration);
        if (iconImage is not null) iconImage.Sprite = Sprite.Find(current.Icon);
    }

    /// <summary>One of the packages.</summary>
    /// <param name="category">Which one.</param>
    /// <param name="icon">Name of its sprite.</param>
    /// <param name="duration">Seconds that it is shown.</param>
    public sealed class ItemUnit(PackageCategoryFlag category, string icon, float duration)
    {
        public PackageCategoryFlag Category => category;

        public string Icon => icon;

        public float Duration => duration;

        internal Timer Timer;
    }
}
