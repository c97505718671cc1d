namespace Tallowen.Client.Items.Social;

/// <summary>Somebody on a list of people, with what he has scored.</summary>
public class FriendItem : BindableObject
{
    private const string Stranger = "Icon_juese_touxiang_1";

    /// <summary>As the player typed it.</summary>
    public string Name { get; set => SetProperty(ref field, value); } = "";

    public string Icon
    {
        get => field.Length == 0 ? Stranger : field;
        set => SetProperty(ref field, value);
    } = "";

    public long Score { get; set => SetProperty(ref field, value); }

    public long Rank { get; set => SetProperty(ref field, value); }
}
