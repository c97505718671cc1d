namespace Tallowen.Data.Messages;

/// <summary>A record that stands for one owned item or one friend.</summary>
public interface INetworkObject;
