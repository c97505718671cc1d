namespace Tallowen.Client.Online;

/// <summary>Takes a message that has arrived; its id is read already.</summary>
public delegate void NetworkMessageDelegate(BitBuffer message);
