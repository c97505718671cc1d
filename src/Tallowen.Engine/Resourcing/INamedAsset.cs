namespace Tallowen.Engine.Resourcing;

/// <summary>An asset that is found by its name.</summary>
public interface INamedAsset
{
    string Name { get; }
}
