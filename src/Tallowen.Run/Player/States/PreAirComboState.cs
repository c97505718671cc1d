using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Leaps on from one target to the next, in an arc.</summary>
internal sealed class PreAirComboState(PlayerController owner, HierarchicalStateMachine hsm) : AirLeap(owner, hsm)
{
    protected override float HeightAt(float t, float top) =>
        Maths.Lerp(Start, top, t) + (owner.airAttackConfig.comboCurve.At(t) * owner.airAttackConfig.scale);
}
