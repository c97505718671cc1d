/*
 * Gives the shared side step a fixed direction, right, and adds nothing else.
 */
using Tallowen.Core.States;
using Tallowen.Game.Player.Locomotion;

namespace Tallowen.Game.Player.States;

internal sealed class StepRightState(PlayerController owner, HierarchicalStateMachine hsm) : SideStep(owner, hsm, LaneLocomotion.SwitchDirection.Right);
