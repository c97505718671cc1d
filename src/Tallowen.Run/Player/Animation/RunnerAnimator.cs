/*
 * Builds the one animator controller of the hero from eight layers, each made by its own method as
 * a list of states and the transitions between them. Game code moves it by the triggers and values
 * in Cues, or by playing a state of Poses by name. Layers run side by side, so the legs can go on
 * while arms, weapon or colour do something else. Layers above the legs begin with the empty state
 * Null, to which CharacterAnimatorController.ResetAnimator returns all of them but the last.
 * FigureFlash reads the colour layer and does the painting.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Run.Player.Animation;

/// <summary>Everything a hero of the run can do at the same time, layer by layer.</summary>
public static class RunnerAnimator
{
    /// <summary>
    /// FigureFlash compares the current state with this name; the clip moves nothing and only gives
    /// the length over which the red fades.
    /// </summary>
    public const string Red = "Red";
    public const string Flicker = "Flicker";

    /// <summary>Hurt colour and flicker; a new move doesn't end them.</summary>
    public const int Colour = 7;

    /// <summary>Above this the run becomes a sprint.</summary>
    private const float Sprint = 0.55f;

    /// <summary>
    /// Fade in seconds for changes that should be quick but not hard.
    /// </summary>
    private const float Soft = 0.08f;

    /// <summary>
    /// The order is the layer's number: Legs is 0, Air 1, Mood 2, Side 3, Weapon 4, Arms 5, Hurt 6
    /// and Colour 7. The constants in Poses and Colour above must match it, and Colour must stay
    /// last, because ResetAnimator spares the last layer.
    /// </summary>
    public static readonly AnimatorController Controller = new(Legs(), Air(), Mood(), Side(), Weapon(), Arms(), Hurt(), ColourLayer());

    /// <summary>
    /// The base layer has no Null and starts with the run. At a Speed of 0.6 Run becomes Sprint, at
    /// 0.5 it goes back, and at exactly 0.55 neither test holds and the state stays. Sprint is
    /// reached from Run alone, so a high Speed doesn't pull him out of Idle; that takes ResumeMove.
    /// </summary>
    private static AnimatorLayer Legs() => new AnimatorLayer(
            "Legs", new(Poses.Run, Moves.Run), new("Sprint", Moves.Sprint), new(Poses.Idle, Moves.Idle), new(Poses.Glide, Moves.Glide),
            new(Poses.SpringMove, RunnerMoves.SpringBounce), new(Poses.Upgrade, Moves.Wave), new("ATK", Moves.Attack),
            new("ATK_S", Moves.DoubleAttack), new(Cues.Victory, Moves.Victory), new(Cues.OutOfBreath, RunnerMoves.Pant))
        .When(Poses.Run, "Sprint", static values => values[Cues.Speed] > Sprint, fade: 0.15f)
        .When("Sprint", Poses.Run, static values => values[Cues.Speed] < Sprint, fade: 0.2f)
        .On(Cues.StopMove, Poses.Idle, fade: 0.2f).On(Cues.ResumeMove, Poses.Run, fade: 0.15f)
        .On(Cues.Victory, Cues.Victory, fade: 0.2f).On(Cues.OutOfBreath, Cues.OutOfBreath, fade: 0.25f)
        .AtEnd("ATK", Poses.Run, 0.1f).AtEnd("ATK_S", Poses.Run, 0.1f);

    /// <summary>
    /// A usual jump goes from Flip to Fall at the clip's end, waits there, and goes to Land at
    /// JumpEnd and then to Null. Fall, Fly and Leap have no end of their own, so a cue or a reset
    /// must follow.
    /// </summary>
    private static AnimatorLayer Air()
    {
        const string slide = "Slide", flip = "Flip", fly = "Fly", leap = "Leap", land = "Land";
        // Where a from is given, a late cue does no harm: ExitSlide ends a slide but not the jump
        // that replaced it, and StartFall doesn't cut into a move under way. ExitFall is listed
        // twice because each entry names one from state.
        return new AnimatorLayer(
                "Air", new(Poses.Null), Tagged(Poses.Jump, Moves.Jump), Tagged(Poses.Fall, RunnerMoves.Fall), Tagged(Poses.BumperJump, Moves.Flip),
                Tagged(Poses.SpringJump, Moves.Flip), Tagged(Poses.FlyingSkillStart, Moves.Flip), new(Poses.RollFlyStart, Moves.Roll) { Tag = "Roll" },
                new(slide, Moves.Slide) { Tag = "Roll" }, Tagged(flip, Moves.Flip),
                new(fly, RunnerMoves.RideRocket), Tagged(leap, RunnerMoves.Fall), new(land, RunnerMoves.Land))
            .On(Cues.Slide, slide, fade: 0.05f)
            .On(Cues.ExitSlide, Poses.Null, from: slide, fade: Soft)
            .On(Cues.Jump, flip, fade: 0.05f)
            .On(Cues.BumperJump, Poses.BumperJump, fade: 0.05f)
            .On(Cues.StartFly, fly, fade: 0.25f)
            .On(Cues.PreAirAttack, leap, fade: Soft)
            .On(Cues.JumpDown, Poses.Fall, fade: Soft)
            .On(Cues.StartFall, Poses.Fall, from: Poses.Null, fade: 0.12f)
            .On(Cues.ExitSpringJump, land)
            .On(Cues.JumpEnd, land)
            .On(Cues.ExitFall, land, from: Poses.Null)
            .On(Cues.ExitFall, land, from: Poses.Fall)
            .AtEnd(Poses.Jump, Poses.Fall, 0.12f).AtEnd(flip, Poses.Fall, 0.1f)
            .AtEnd(Poses.BumperJump, Poses.Fall, 0.12f).AtEnd(Poses.SpringJump, Poses.Fall, 0.12f)
            .AtEnd(Poses.FlyingSkillStart, Poses.Fall, 0.12f).AtEnd(Poses.RollFlyStart, Poses.Fall, 0.12f)
            .AtEnd(slide, Poses.Null, Soft).AtEnd(land, Poses.Null, 0.06f);

        // The shared tag lets different moves be recognised as one kind. Leap has it although it
        // uses the falling clip; Fly and Land have none.
        static AnimatorState Tagged(string name, Clip clip) => new(name, clip) { Tag = "Jump" };
    }

    /// <summary>
    /// The trigger LookBack is written out here and has no constant in Cues, so a sender must use
    /// the same text.
    /// </summary>
    private static AnimatorLayer Mood() => new AnimatorLayer("Mood", new(Poses.Null), new("Cheer", RunnerMoves.Cheer), new("LookBack", RunnerMoves.LookBack))
        .On(Cues.Happy, "Cheer", fade: 0.1f).On("LookBack", "LookBack", fade: 0.12f).On(Cues.BossInSight, "Cheer", fade: 0.1f)
        .AtEnd("Cheer", Poses.Null, 0.12f).AtEnd("LookBack", Poses.Null, 0.15f);

    private static AnimatorLayer Side()
    {
        // The two plain steps have no cue and must be played by name; gliding steps and edges have
        // one. All of them return to Null at their end.
        return new AnimatorLayer("Side", new(Poses.Null), Step(Poses.MoveLeft, Moves.StepLeft), Step(Poses.MoveRight, Moves.StepRight),
                Step(Poses.GlideMoveLeft, RunnerMoves.BankLeft), Step(Poses.GlideMoveRight, RunnerMoves.BankRight),
                new("Edge_L", RunnerMoves.EdgeLeft), new("Edge_R", RunnerMoves.EdgeRight))
            .On(Cues.LeftEdge, "Edge_L", fade: 0.03f).On(Cues.RightEdge, "Edge_R", fade: 0.03f)
            .On(Cues.FlyLeft, Poses.GlideMoveLeft, fade: 0.05f).On(Cues.FlyRight, Poses.GlideMoveRight, fade: 0.05f)
            .AtEnd(Poses.MoveLeft, Poses.Null, 0.06f).AtEnd(Poses.MoveRight, Poses.Null, 0.06f)
            .AtEnd(Poses.GlideMoveLeft, Poses.Null, 0.1f).AtEnd(Poses.GlideMoveRight, Poses.Null, 0.1f)
            .AtEnd("Edge_L", Poses.Null, 0.06f).AtEnd("Edge_R", Poses.Null, 0.06f);

        // Steps follow AnimationSpeed, so they can keep up with a faster run; the edge poses are
        // made without it and keep their own length.
        static AnimatorState Step(string name, Clip clip) => new(name, clip) { SpeedValue = Cues.AnimationSpeed };
    }

    /// <summary>
    /// Each attack starts again at its own end, without a fade, so the weapon goes on until another
    /// state, such as Null, is played on this layer.
    /// </summary>
    private static AnimatorLayer Weapon() => new AnimatorLayer("Weapon", new(Poses.Null), new(Poses.Attack, Moves.Attack) { SpeedValue = Cues.PreAttackSpeed },
            new(Poses.DoubleAttack, Moves.DoubleAttack) { SpeedValue = Cues.PreAttackSpeed })
        .AtEnd(Poses.Attack, Poses.Attack).AtEnd(Poses.DoubleAttack, Poses.DoubleAttack);

    /// <summary>
    /// The aiming poses have no end: PreAttackLeft brings Aim_L, which holds until Attack turns it
    /// into Slice, and that fades to Null. Cast and Drive stay as well. ExitSkill and EndSkill name
    /// no from state and so clear any pose of the arms, not just a skill. Archery falls back to
    /// ArcheryIdle, so the bow stays up between shots.
    /// </summary>
    private static AnimatorLayer Arms() => new AnimatorLayer(
            "Arms", new(Poses.Null),
            new(Poses.AttackDown, Moves.Smash) { Tag = "AirAttack", Speed = 1.8f },
            new(Poses.Archery, RunnerMoves.Archery) { Tag = "Attack" },
            new(Poses.ArcheryIdle, RunnerMoves.ArcheryIdle),
            new(Poses.NormalSkill, Moves.Skill) { Tag = "Throw" },
            new(Poses.Drive, RunnerMoves.Drive),
            new(Poses.Cast, RunnerMoves.Cast),
            new(Poses.Launch, RunnerMoves.Launch),
            new("Counter", Moves.DoubleAttack) { Tag = "BossCounterAttack", SpeedValue = Cues.AnimationSpeed },
            new("Slice", Moves.Attack) { Tag = "Attack" },
            new("Aim_L", RunnerMoves.AimLeft) { SpeedValue = Cues.PreAttackSpeed },
            new("Aim_R", RunnerMoves.AimRight) { SpeedValue = Cues.PreAttackSpeed })
        .On(Cues.Attack, "Slice", fade: 0.04f).On(Cues.PreAttackLeft, "Aim_L", fade: 0.05f)
        .On(Cues.PreAttackRight, "Aim_R", fade: 0.05f).AtEnd("Slice", Poses.Null, 0.1f)
        .On(Cues.StartSkill, Poses.Cast, fade: 0.08f).On(Cues.ExitSkill, Poses.Null, fade: 0.1f)
        .On(Cues.AirAttack, Poses.AttackDown, fade: 0.04f).On(Cues.CounterAttack, "Counter", fade: 0.04f).On(Cues.EndSkill, Poses.Null, fade: 0.1f)
        .AtEnd(Poses.Launch, Poses.Null, 0.12f).AtEnd(Poses.AttackDown, Poses.Null, 0.1f)
        .AtEnd(Poses.Archery, Poses.ArcheryIdle).AtEnd(Poses.NormalSkill, Poses.Null, 0.12f).AtEnd("Counter", Poses.Null, 0.1f);

    /// <summary>
    /// A hit fades out by itself, but Death and Thrown stay until something else is played here.
    /// Resurrection has no cue: it is started by name and then frees the body.
    /// </summary>
    private static AnimatorLayer Hurt() => new AnimatorLayer(
            "Hurt", new(Poses.Null), new(Cues.Hit, Moves.Stumble) { Tag = "Hit" }, new("Death", Moves.Death),
            new("Thrown", RunnerMoves.Thrown), new(Poses.Resurrection, Moves.Rise))
        .On(Cues.Hit, Cues.Hit, fade: 0.03f).On(Cues.Crash, "Death", fade: 0.04f).On(Cues.CollideCan, "Death", fade: 0.04f)
        .On(Cues.CollideMoveCar, "Thrown", fade: 0.04f).On(Cues.BackCrash, "Thrown", fade: 0.04f).On(Cues.CounterDead, "Death", fade: 0.04f)
        .AtEnd(Cues.Hit, Poses.Null, Soft).AtEnd(Poses.Resurrection, Poses.Null, 0.12f);

    /// <summary>
    /// Flicker starts only from Null, so it can't cover a red flash, while Red may interrupt a
    /// flicker and then ends in Null without resuming it. Flicker has no clip and no end, and lasts
    /// until EndFlicker or StartColor.
    /// </summary>
    private static AnimatorLayer ColourLayer() => new AnimatorLayer("Colour", new(Poses.Null), new(Red, RunnerMoves.Red), new(Flicker))
        .On(Cues.StartColor, Red).On(Cues.EndFlicker, Poses.Null).On(Cues.StartFlicker, Flicker, from: Poses.Null)
        .AtEnd(Red, Poses.Null);
}
