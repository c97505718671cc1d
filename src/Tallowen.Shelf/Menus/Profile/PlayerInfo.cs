namespace Tallowen.Menus.Profile;

/// <summary>What a card says of a player. The widgets' source of this name is the player's own mirror.</summary>
public sealed class PlayerInfo : BindableObject
{
    public string Name { get; set => SetProperty(ref field, value); } = "";

    public int Level { get; set => SetProperty(ref field, value); }

    public string Title { get; set => SetProperty(ref field, value); } = "";

    public int Experience { get; set => SetProperty(ref field, value); }

    public int Stamina { get; set => SetProperty(ref field, value); }

    public int Coin { get; set => SetProperty(ref field, value); }

    public int Diamond { get; set => SetProperty(ref field, value); }

    public string HeadIcon { get; set => SetProperty(ref field, value); } = "";
}
