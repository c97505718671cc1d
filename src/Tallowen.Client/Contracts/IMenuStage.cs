namespace Tallowen.Client.Contracts;

/// <summary>The stage behind the menus, as the figures that stand on it know it.</summary>
public interface IMenuStage
{
    static IMenuStage? Instance => Scene.Find<IMenuStage>();

    /// <summary>Only shows a result: nobody talks.</summary>
    bool StatisticMode { get; }
}
