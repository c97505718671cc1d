namespace Tallowen.Run.Track.Triggers;

/// <summary>Where the cart of the run begins to hunt the runner, or gives up.</summary>
public sealed class HuntGate : Component
{
    public bool begins;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Owner.Tag != Tags.Player || PlayerController.Instance is not { IsDead: false } runner || HuntingCar.Instance is not { } hunter) return;
        var message = begins ? ICollideMessageReceiver.Message.Hunting : ICollideMessageReceiver.Message.ExitHunting;
        if (begins) hunter.WaitBehind(runner);
        runner.HandleMessage(message, hunter.Owner);
        hunter.HandleMessage(message, runner.Owner);
    }
}
