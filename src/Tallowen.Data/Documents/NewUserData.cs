namespace Tallowen.Data.Documents;

/// <summary>What a new player begins with.</summary>
public sealed class NewUserData
{
    public Player player = new();
    public Inventory inventory = new();
    public State state = new();
    public Version version = new();
}
