namespace Tallowen.Run.Combat.Guide;

/// <summary>The arrow that points the player at a danger outside the picture.</summary>
public interface IDirectionGuide
{
    static IDirectionGuide? Instance => Scene.Find<IDirectionGuide>();

    /// <summary>Shows this one after all who wait already.</summary>
    void SetDirectionTarget(SceneObject target);

    void StartSearch();

    void EndSearch();
}
