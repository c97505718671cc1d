namespace Tallowen.Engine.Testing;

/// <summary>An error in the log that no test had announced.</summary>
public sealed class LoggedErrorException(string message) : Exception(message);
