namespace Tallowen.Menus.Results;

/// <summary>A row of a leaderboard.</summary>
public sealed class FriendItem : BindableObject
{
    public string Name { get; set => SetProperty(ref field, value); } = "";

    public string Icon
    {
        get => PlayerCharacter.IconOrDefault(field);
        set => SetProperty(ref field, value);
    }
    = "";

    public long Score { get; set => SetProperty(ref field, value); }

    public long Rank { get; set => SetProperty(ref field, value); }
}
