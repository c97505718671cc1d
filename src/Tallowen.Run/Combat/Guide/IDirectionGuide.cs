namespace Tallowen.Run.Combat.Guide;

/// <summary>The arrow that points the player at a danger outside the picture.</summary>
public interface IDirectionGuide
{
    static IDirectionGuide? Instance => Scene.Find<IDirectionGuide>();

    void StartSearch();

    void EndSearch();
}
