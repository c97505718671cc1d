namespace Tallowen.Menus.Profile;

/// <summary>A face that the player can choose for himself.</summary>
public sealed class PlayerAvaterItemModel(PlayerAvaterItemData row) : BindableObject
{
    public string IconName => row.iconName;

    public ICommand? SelectCommand { get; set => SetProperty(ref field, value); }

    public bool IsSelect { get; set => SetProperty(ref field, value); }
}
