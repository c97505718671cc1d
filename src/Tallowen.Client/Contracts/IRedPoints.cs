namespace Tallowen.Client.Contracts;

/// <summary>Counts what lights each badge. Adding a thing twice or removing one that isn't there does nothing.</summary>
public interface IRedPoints
{
    static IRedPoints? Instance => Scene.Find<IRedPoints>();

    void AddItem(BaseNodeType category, object item);

    void RemoveItem(BaseNodeType category, object item);
}
