namespace Tallowen.Data.Saves;

/// <summary>One format of the saves and the way into it from the format before.</summary>
public interface IGameSave
{
    /// <summary>The version text that saves of this format carry.</summary>
    string VersionString { get; }

    void Load();

    /// <summary>Converts what the step before has loaded or converted; false gives up.</summary>
    bool Update(IGameSave last);

    /// <summary>Hands the result to the store.</summary>
    void Setup();
}
