namespace Tallowen.Engine.Hosting;

/// <summary>A component whose figures stand in the line that the program prints at its end: distance, gold, score.</summary>
public interface IResultSource
{
    IEnumerable<(string Name, object Value)> Results { get; }
}
