namespace Tallowen.Client.Contracts;

/// <summary>Shows that the hero on the stage is talking.</summary>
public interface ITalkView
{
    static ITalkView? Instance => Scene.Find<ITalkView>();

    bool EnableTalkView { get; set; }
}
