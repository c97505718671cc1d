namespace Tallowen.Data.Messages;

/// <summary>What a player writes to the customer service, and how to reach him.</summary>
public sealed class ServiceMailMessage
{
    public string? content;
    public string? contact;
}
