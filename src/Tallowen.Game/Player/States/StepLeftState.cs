/*
 * Gives the shared side step a fixed direction, left, and adds nothing else.
 */
using Tallowen.Core.States;
using Tallowen.Game.Player.Locomotion;

namespace Tallowen.Game.Player.States;

internal sealed class StepLeftState(PlayerController owner, HierarchicalStateMachine hsm) : SideStep(owner, hsm, LaneLocomotion.SwitchDirection.Left);
