/*
 * Binds the path straight to MaxItemCount of the UIOrderActivateItem, so no value is kept here;
 * without that component nothing is bound.
 */
using Tallowen.Engine.Widgets.Pages;

namespace Tallowen.Engine.Binding.Controls;

/// <summary>Lets as many items appear as a property says.</summary>
public sealed class UIOrderActivateItemBinder : Binder
{
    public required SourcePath maxItemCountSourcePath;

    protected override void OnBind()
    {
        if (Require<UIOrderActivateItem>("Require UIOrderActivateItem Component") is { } items)
            Bind(maxItemCountSourcePath, items, nameof(UIOrderActivateItem.MaxItemCount));
    }
}
