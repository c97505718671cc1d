namespace Tallowen.Run.Powers;

/// <summary>Lets the attack volume beside it hit in the runner's name and with his strength.</summary>
public sealed class OwnBlow : Component
{
    /// <summary>How many of his usual blows one hit is worth.</summary>
    public float strength = 1;

    protected override void OnActivate()
    {
        if (Owner.Get<AttackBox>() is not { damage: var blow } || PlayerController.Instance is not { } runner) return;
        (blow.sender, blow.damagePoint) = (runner.Owner, runner.attributeConfig.AttackPoint * strength);
    }
}
