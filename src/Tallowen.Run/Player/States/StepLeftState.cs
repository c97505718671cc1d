/*
 * Gives SideStep the left direction, and adds nothing else.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

internal sealed class StepLeftState(PlayerController owner, HierarchicalStateMachine hsm) : SideStep(owner, hsm, LaneLocomotion.SwitchDirection.Left);
