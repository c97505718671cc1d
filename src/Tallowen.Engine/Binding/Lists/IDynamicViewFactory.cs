namespace Tallowen.Engine.Binding.Lists;

/// <summary>A long list on the screen: it knows which entries can be seen.</summary>
public interface IDynamicViewFactory : IViewFactory
{
    /// <summary>The places of all entries in view; the same list each time.</summary>
    List<int> GetDynamicList();

    /// <summary>Puts the rows where their entries lie.</summary>
    void RefreshView();
}
