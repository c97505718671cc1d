/*
 * Lets a developer pick a model of the running scene and watch its properties, together with one
 * item of one of its lists. OnStart collects the models once, registers this component as a
 * binding source and adds the view. From then on the two index properties drive everything: a new
 * model index runs ShowInstance, a new list index runs ShowList, and both end in ShowItem.
 * LeaveInstance undoes all subscriptions before another model is shown or the tool goes away.
 */
using System.Collections;
using System.Reflection;

namespace Tallowen.Developer.Inspector;

/// <summary>Finds the models of the scene, shows their properties live and lets their commands be run.</summary>
public sealed class ViewModelTester : BindableComponent
{
    public const string BindName = nameof(ViewModelTester);

    public static readonly DeveloperTool Tool = DeveloperTool.Of<ViewModelTester>("View Models");

    private const string None = "None";

    private readonly List<BindableComponent> instances = [];
    private readonly CollectionModelContainer container = new();
    /// <summary>
    /// Remembers the list object subscribed to, because the model's property may return another one
    /// by the time the handler has to be removed.
    /// </summary>
    private INotifyCollectionChanged? followed;
    private BindableComponent? shown;
    private SceneObject? view;
    private int itemIndex;

    public ViewModelTester()
    {
        PrevCommand = new RelayCommand(() => Step(-1));
        NextCommand = new RelayCommand(() => Step(1));
    }

    public List<string> InstanceNameList { get; private set => SetProperty(ref field, value); } = [];

    public int CurrentSelectedInstance
    {
        get;
        set
        {
            if (SetProperty(ref field, value)) ShowInstance();
        }
    }

    public ObservableList<PropertyModel> PropertyList { get; } = [];

    public List<string> ContainerPropertyList { get; private set => SetProperty(ref field, value); } = [None];

    public int ContainerItemIndex
    {
        get;
        set
        {
            if (SetProperty(ref field, value)) ShowList();
        }
    }

    /// <summary>The item of the chosen list that is looked at.</summary>
    public ObservableList<PropertyModel> CollectionModelList { get; } = [];

    public ICommand PrevCommand { get; }

    public ICommand NextCommand { get; }

    /// <summary>
    /// The entry None, or an index outside the names, finds no property in the container and gives
    /// null.
    /// </summary>
    private IList? ChosenList => container.GetList(ContainerPropertyList.ElementAtOrDefault(ContainerItemIndex) ?? None);

    protected override void OnStart()
    {
        var all = new List<BindableComponent>();
        Scene.FindAll(all);
        // One model stands for each type, the first that was found, and testers are left out. The
        // names below are made from the same sorted list, so an index means the same in both.
        instances.AddRange(all.Where(static model => model is not ViewModelTester)
            .DistinctBy(static model => model.GetType())
            .OrderBy(static model => model.GetType().Name, StringComparer.Ordinal));
        InstanceNameList = [.. instances.Select(static model => model.GetType().Name)];
        BindingManager.Instance.AddSource(this, BindName);
        ShowInstance();
        view = Scene.Add(ViewModelTesterView.Build());
    }

    protected override void OnDestroy()
    {
        LeaveInstance();
        view?.Destroy();
        BindingManager.Instance.RemoveSource(this);
    }

    private static void Clear(ObservableList<PropertyModel> rows)
    {
        // Each row listens to its model; clearing the list alone would leave those subscriptions
        // in place.
        foreach (var row in rows) row.Dispose();
        rows.Clear();
    }

    private void ShowInstance()
    {
        LeaveInstance();
        shown = instances.ElementAtOrDefault(CurrentSelectedInstance);
        if (shown is null) return;
        if (shown is IViewTestHandler handler) handler.Init();
        container.Owner = shown;
        foreach (var property in shown.GetType().GetProperties(BindingFlags.Instance | BindingFlags.Public))
        {
            // A property that fits neither case, such as an object that is not a list, is left
            // out.
            if (PropertyModel.CanShow(property)) PropertyList.Add(new PropertyModel(shown, property));
            else if (typeof(IList).IsAssignableFrom(property.PropertyType) && property.GetIndexParameters().Length == 0) container.Add(property);
        }

        ContainerPropertyList = container.Names.Count > 0 ? [.. container.Names] : [None];
        // Setting the index to 0 when it is 0 already changes nothing and would not run ShowList,
        // so that case calls it directly.
        if (ContainerItemIndex == 0) ShowList();
        else ContainerItemIndex = 0;
    }

    private void LeaveInstance()
    {
        Follow(null);
        Clear(PropertyList);
        Clear(CollectionModelList);
        // Release answers the Init of ShowInstance; a model that has been destroyed meanwhile is
        // not called.
        if (shown is IViewTestHandler handler && !shown.IsDestroyed) handler.Release();
        container.Reset();
        ContainerPropertyList = [None];
        shown = null;
    }

    private void ShowList()
    {
        itemIndex = 0;
        // A list that does not announce changes gives null here; its item is then read again only
        // on a step or a new choice.
        Follow(ChosenList as INotifyCollectionChanged);
        ShowItem();
    }

    private void Follow(INotifyCollectionChanged? list)
    {
        if (followed is not null) followed.CollectionChanged -= OnListChanged;
        followed = list;
        if (followed is not null) followed.CollectionChanged += OnListChanged;
    }

    private void OnListChanged(object list, NotifyCollectionChangedEventArgs change) => ShowItem();

    private void ShowItem()
    {
        Clear(CollectionModelList);
        // The list may have shrunk since the last step: with itemIndex 4 and three entries left,
        // the entry at 2 is shown. An empty list or a null entry leaves no rows.
        if (ChosenList is not { Count: > 0 } list || list[Math.Min(itemIndex, list.Count - 1)] is not { } item) return;
        // Unlike the rows of the model, these leave out inherited properties.
        foreach (var property in item.GetType().GetProperties(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly))
            if (PropertyModel.CanShow(property)) CollectionModelList.Add(new PropertyModel(item, property));
    }

    private void Step(int by)
    {
        if (ChosenList is not { Count: > 0 } list) return;
        // Adding the count keeps a step back from going negative: from 0 in a list of three, (0 -
        // 1 + 3) % 3 gives 2, the last entry.
        itemIndex = (itemIndex + by + list.Count) % list.Count;
        ShowItem();
    }
}
