namespace Tallowen.Engine.Binding.Lists;

/// <summary>What all lists do with their rows.</summary>
internal static class Rows
{
    /// <summary>A fresh row; its widgets show the item that its own data context gets.</summary>
    public static SceneObject Make(Template template, SceneObject? parent)
    {
        var row = template.Build();
        if (row.Get<IDataContext>() is null) row.Add(new DataContext());
        if (parent is null) Scene.Add(row);
        else row.SetParent(parent, keepWorldPose: false);
        return row;
    }

    public static void Show(this SceneObject row, object? item) => row.Get<IDataContext>()!.Source = item;

    /// <summary>Empties a row and hands it back to its list.</summary>
    public static void Release(this IViewFactory factory, SceneObject row)
    {
        row.Show(null);
        factory.ReleaseViewItem(row);
    }

    /// <summary>Puts a row at a place among its siblings, if it isn't there.</summary>
    public static void MoveTo(this SceneObject row, int position)
    {
        if (row.Parent is { } parent && position < parent.Children.Count && parent.Children[position] != row) row.Index = position;
    }
}
