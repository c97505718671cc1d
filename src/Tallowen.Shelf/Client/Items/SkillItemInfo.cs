namespace Tallowen.Client.Items;

/// <summary>A skill as a row of a list, with a button for its details.</summary>
public sealed class SkillItemInfo : BindableObject
{
    public int SkillID { get; set; }

    public string SkillName { get; set => SetProperty(ref field, value); } = "";

    public string SkillIconName { get; set => SetProperty(ref field, value); } = "";

    public string SkillDesc { get; set => SetProperty(ref field, value); } = "";

    public ICommand? ClickDetailCommond { get; set => SetProperty(ref field, value); }
}
