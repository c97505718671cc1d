namespace Tallowen.Client.Screens;

/// <summary>Prepares the screens that most players open next, once all models of the scene are there.</summary>
public sealed class NearScreens : Component
{
    public SceneObject[] panels = [];

    protected override void OnStart()
    {
        foreach (var panel in panels) panel.Get<ScreenPanel>()?.Prepare();
    }
}
