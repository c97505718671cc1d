namespace Tallowen.Menus.Ladder;

/// <summary>Lets the medal of the player's step turn on the podium. It follows the <see cref="StageView"/> of its screen.</summary>
public sealed class MedalOnStage : Component
{
    protected override void OnActivate() =>
        MenuStage.Instance?.ShowThing(
            PlayerCharacter.Instance.PlayerLadderIcon.Replace("Icon_ladder", "Medal", StringComparison.Ordinal), height: 0.86f, size: 1.5f);
}
