/*
 * Binds the largest, current and next value of a UIPointProgress straight to three optional paths,
 * so no value is kept or checked here; without that component nothing is bound.
 */
using Tallowen.Engine.Widgets.Pages;

namespace Tallowen.Engine.Binding.Controls;

/// <summary>Ties a row of points to the view model.</summary>
public sealed class UIPointProgressBinder : Binder
{
    public SourcePath? maxValueSourcePath;
    public SourcePath? currentValueSourcePath;
    public SourcePath? nextValueSourcePath;

    protected override void OnBind()
    {
        if (Require<UIPointProgress>("Require UIPointProgress Component") is not { } points) return;
        Bind(maxValueSourcePath, points, nameof(UIPointProgress.MaxValue));
        Bind(currentValueSourcePath, points, nameof(UIPointProgress.CurrentValue));
        Bind(nextValueSourcePath, points, nameof(UIPointProgress.NextValue));
    }
}
