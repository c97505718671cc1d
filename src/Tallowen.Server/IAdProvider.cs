namespace Tallowen.Server;

/// <summary>Shows rewarded clips.</summary>
public interface IAdProvider
{
    /// <summary>Calls back on the main thread once the clip was watched to its end.</summary>
    void Show(AdCategory category, Action finished);
}
