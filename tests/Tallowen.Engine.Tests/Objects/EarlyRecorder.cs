namespace Tallowen.Engine.Tests.Objects;

/// <summary>Comes before all that have no order of their own.</summary>
[Order(FrameOrder.GameData)]
internal sealed class EarlyRecorder(string name, List<string> calls) : Recorder(name, calls);
