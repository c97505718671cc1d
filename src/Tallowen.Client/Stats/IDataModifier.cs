namespace Tallowen.Client.Stats;

/// <summary>Changes the figures of the stat sheet: what the player wears, and what works during a run.</summary>
public interface IDataModifier
{
    void Modify(GameDataSourceModel sourceModel);
}
