namespace Tallowen.Engine.Binding.Controls;

/// <summary>Ties a toggle to a switch of the view model, both ways.</summary>
public sealed class ToggleBinder() : ValueBinder<ToggleControl, bool>("Toggle", nameof(ToggleControl.IsOn))
{
    public required SourcePath path;

    protected override SourcePath ValuePath => path;
}
