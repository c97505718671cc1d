namespace Tallowen.Data.Messages;

/// <summary>Writes itself into a bit buffer and reads itself back.</summary>
public interface IMessage
{
    void Deserialize(BitBuffer buffer);

    void Serialize(BitBuffer buffer);
}
