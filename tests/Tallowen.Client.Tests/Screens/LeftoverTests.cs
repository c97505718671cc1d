namespace Tallowen.Client.Tests.Screens;

public sealed class LeftoverTests
{
    [Fact]
    public void A_service_that_still_calls_a_destroyed_component_is_found()
    {
        using var game = new HeadlessScene();
        var polite = game.Add(new Listener());
        var rude = game.Add(new Listener { forgets = true });
        Assert.Empty(Leftovers.Find());
        polite.Owner.Destroy();
        rude.Owner.Destroy();
        game.Frames(1);
        Assert.EndsWith("calls Listener.OnBought", Assert.Single(Leftovers.Find()));
    }

    private sealed class Listener : Component
    {
        public bool forgets;

        protected override void OnCreate() => ClientService.Instance.ReplyBuyItemEvent += OnBought;

        protected override void OnDestroy()
        {
            if (!forgets) ClientService.Instance.ReplyBuyItemEvent -= OnBought;
        }

        private void OnBought(InventoryResult result)
        {
        }
    }
}
