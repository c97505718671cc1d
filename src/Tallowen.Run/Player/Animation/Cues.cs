/*
 * Names the triggers and values by which game code speaks to the animators. RunnerAnimator uses
 * the same constants for its transitions and playback speeds, so sender and receiver agree as long
 * as both go through here. Triggers start a transition, while Speed, AnimationSpeed and
 * PreAttackSpeed are numbers that are set and stay in force.
 */
namespace Tallowen.Run.Player.Animation;

/// <summary>The triggers and values that a hero's animators understand.</summary>
public static class Cues
{
    public const string AirAttack = "AirAttack";
    public const string Attack = "Attack";
    public const string BackCrash = "BackCrash";
    public const string BossInSight = "BossInSight";
    public const string BumperJump = "BumperJump";
    public const string CollideCan = "CollideCan";
    public const string CollideMoveCar = "CollideMoveCar";
    public const string CounterAttack = "CounterAttack";
    public const string CounterDead = "CounterDead";
    /// <summary>
    /// Crash, CollideCan and CounterDead all lead to the same death; BackCrash and CollideMoveCar
    /// throw him instead.
    /// </summary>
    public const string Crash = "Crash";
    /// <summary>
    /// Clears the colour layer whatever it shows, so it cuts short a red flash too.
    /// </summary>
    public const string EndFlicker = "EndFlicker";
    public const string EndSkill = "EndSkill";
    /// <summary>
    /// Heard only while the air layer is empty or falling, so it can't break off a jump or a slide.
    /// </summary>
    public const string ExitFall = "ExitFall";
    public const string ExitSkill = "ExitSkill";
    public const string ExitSlide = "ExitSlide";
    public const string ExitSpringJump = "ExitSpringJump";
    public const string FlyLeft = "FlyLeft";
    public const string FlyRight = "FlyRight";
    public const string Happy = "Happy";
    /// <summary>
    /// Also the name of the state it starts, as are Victory and OutOfBreath; changing the text
    /// renames both.
    /// </summary>
    public const string Hit = "Hit";
    public const string Jump = "Jump";
    public const string JumpDown = "JumpDown";
    public const string JumpEnd = "JumpEnd";
    public const string LeftEdge = "LeftEdge";
    public const string PreAirAttack = "PreAirAttack";
    public const string PreAttackLeft = "PreAttackLeft";
    public const string PreAttackRight = "PreAttackRight";
    public const string ResumeMove = "ResumeMove";
    public const string RightEdge = "RightEdge";
    public const string Slide = "Slide";
    public const string StartColor = "StartColor";
    public const string StartFall = "StartFall";
    public const string StartFlicker = "StartFlicker";
    public const string StartFly = "StartFly";
    public const string StartSkill = "StartSkill";
    public const string StopMove = "StopMove";
    public const string Victory = "Victory";
    public const string OutOfBreath = "OutOfBreath";

    /// <summary>How far the run is from its usual pace: below 0 slower, above 0 faster.</summary>
    public const string Speed = "Speed";

    /// <summary>How fast steps and blows are played.</summary>
    public const string AnimationSpeed = "AnimationSpeed";
    /// <summary>
    /// Playback rate of the automatic weapon and of both aiming poses, so one value changes all of
    /// them.
    /// </summary>
    public const string PreAttackSpeed = "PreAttackSpeed";

    /// <summary>He stands on the spring.</summary>
    public const string SpringMove = "SpringMove";
}
