namespace Tallowen.Data.Messages;

/// <summary>Name and portrait as the online service knows them.</summary>
public sealed class AccountMessage : Message<AccountMessage>
{
    public string? UserID { get; set => Set(ref field, value, 0); }
    public string? Username { get; set => Set(ref field, value, 1); }
    public string? Icon { get; set => Set(ref field, value, 2); }
}
