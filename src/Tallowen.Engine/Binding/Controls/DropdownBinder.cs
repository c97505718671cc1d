namespace Tallowen.Engine.Binding.Controls;

/// <summary>Gives a dropdown its options and ties the chosen one to the view model, both ways.</summary>
public sealed class DropdownBinder() : ValueBinder<DropdownControl, int>("Dropdown", nameof(DropdownControl.Value))
{
    public required SourcePath valuePath;
    public SourcePath? stringOptionsPath;

    public IEnumerable<string>? StringOptions
    {
        set
        {
            Target!.Clear();
            foreach (var option in value ?? []) Target.Add(option);
            Target.Refresh();
            ShowValue();
        }
    }

    protected override SourcePath ValuePath => valuePath;

    protected override void BindRange(DropdownControl target) => Bind(stringOptionsPath, this, nameof(StringOptions));
}
