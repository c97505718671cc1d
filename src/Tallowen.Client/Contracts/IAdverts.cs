namespace Tallowen.Client.Contracts;

/// <summary>Offers a clip for a favour, where somebody provides clips.</summary>
public interface IAdverts
{
    static IAdverts? Instance => Scene.Find<IAdverts>();

    void ViewAd(AdCategory category);
}
