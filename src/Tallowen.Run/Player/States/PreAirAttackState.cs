using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Leaps from the ground and slows down towards the target.</summary>
internal sealed class PreAirAttackState(PlayerController owner, HierarchicalStateMachine hsm) : AirLeap(owner, hsm)
{
    protected override float HeightAt(float t, float top) => Maths.Lerp(Start, top, (2 * t) - (t * t));
}
