namespace Tallowen.Engine.Binding.Lists;

/// <summary>Shows every item of a collection as a row of its container.</summary>
public sealed class CollectionBinder : Binder, IViewFactory
{
    public required SourcePath collectionPath;

    /// <summary>The property of the view model that gets the <see cref="ICollectionView"/>, to filter and sort.</summary>
    public SourcePath? collectionViewPath;
    public required Template viewTemplate;

    /// <summary>Parent of the rows, by default the binder's own object.</summary>
    public SceneObject? container;
    public bool usePool;

    private CollectionBinding? collectionBinding;
    private ViewPool? viewPool;

    public ICollectionView? CollectionView => collectionBinding?.CollectionView;

    public SceneObject CreateViewItem()
    {
        var parent = container ?? Owner;
        if (viewPool is null) return Rows.Make(viewTemplate, parent);
        var view = viewPool.GetViewItem();
        view.SetParent(parent, keepWorldPose: false);
        return view;
    }

    public void ReleaseViewItem(SceneObject view)
    {
        if (viewPool is null) view.Destroy();
        else viewPool.ReleaseViewItem(view);
    }

    protected override void OnBind()
    {
        if (usePool) viewPool = ViewPoolManager.Instance?.GetPool(viewTemplate);
        collectionBinding = new CollectionBinding(collectionPath, this);
        if (collectionViewPath is not null) collectionBinding.CreateCollectionView();
        Add(collectionBinding, collectionPath.SourceName);
        BindToSource(collectionViewPath, nameof(CollectionView));
    }
}
