namespace Tallowen.Client.Platform;

/// <summary>Makes room for a banner at the top while one is shown.</summary>
public sealed class BannerAdsController : Component
{
    public float bannerHeight;
    public Engine.Widgets.Rect? bannerContainer;

    public void OnBannerPresented() => Move(-bannerHeight);

    public void OnBannerStop() => Move(0);

    private void Move(float height)
    {
        if (bannerContainer is { } container) container.AnchoredPosition = new(0, height);
    }
}
