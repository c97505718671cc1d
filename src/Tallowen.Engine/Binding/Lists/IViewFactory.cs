namespace Tallowen.Engine.Binding.Lists;

/// <summary>Makes the views of a list's items and takes them back.</summary>
public interface IViewFactory
{
    SceneObject CreateViewItem();

    void ReleaseViewItem(SceneObject view);
}
