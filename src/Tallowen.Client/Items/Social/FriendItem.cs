namespace Tallowen.Client.Items.Social;

/// <summary>Somebody on a list of people, with what he has scored.</summary>
public sealed class FriendItem : BindableObject
{
    /// <summary>As the player typed it.</summary>
    public string Name { get; set => SetProperty(ref field, value); } = "";

    public string Icon
    {
        get => PlayerCharacter.IconOrDefault(field);
        set => SetProperty(ref field, value);
    } = "";

    public long Score { get; set => SetProperty(ref field, value); }

    public long Rank { get; set => SetProperty(ref field, value); }
}
