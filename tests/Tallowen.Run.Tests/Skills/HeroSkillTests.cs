using Tallowen.Engine.Sound;
using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Tests.Skills;

public class HeroSkillTests
{
    private const float Frame = Clock.FrameSeconds;

    [Fact]
    public void The_game_holds_its_breath_and_then_all_ahead_are_beaten()
    {
        using var run = HeadlessRun.On();
        var target = Stand(run, ahead: 6);
        var before = run.Place.Z;
        var score = GameData.Instance!.Score;

        run.Press(Key.E);
        run.Seconds(SkillCutIn.Seconds - 0.1f);
        Assert.Equal(before, run.Place.Z, 0.5f);
        Assert.True(GameResumeViewModel.Instance is null or { lockPause: true });

        run.Seconds(0.3f);
        Assert.Equal(1, Clock.NextScale);
        Assert.True(target.IsDead);
        Assert.True(GameData.Instance.Score > score);

        run.Seconds(Skill.skillDuration);
        Assert.Equal(BaseCharacterSkill.SkillState.CoolingState, Skill.SkillStateProperty);
        Assert.Equal("IdleState", run.State);
        Assert.False(Skill.SkillCanTake());
    }

    [Fact]
    public void A_skill_sounds_like_itself_whoever_has_begun_the_run()
    {
        using var run = HeadlessRun.On();
        SkillManager.Instance!.ReloadCharacterSkill(new SkillConfig { skillName = SkillType.IceSkill, coolDownTime = 5, para = 1 });
        run.Frames(2);
        run.Press(Key.E);
        run.Seconds(SkillCutIn.Seconds + 0.3f);
        Assert.True(Scene.Named(nameof(AudioName.RoleSkillWaterIceTears))!.Get<AudioSource>()!.IsPlaying);
    }

    /// <summary>Barriers, carts, stones and piles, one after the other; he keeps his lane.</summary>
    [Theory]
    [InlineData('L')]
    [InlineData('H')]
    [InlineData('W')]
    [InlineData('V')]
    [InlineData('e')]
    [InlineData('k')]
    [InlineData('T')]
    public void What_stands_in_his_way_flies_off_until_a_second_behind_the_skill(char thing)
    {
        using var run = HeadlessRun.On($"middle  ..........{string.Concat(Enumerable.Repeat($"{thing}....", 14))}");
        List<Collider> touched = [];
        run.Press(Key.E);
        while (Skill.SkillStateProperty != BaseCharacterSkill.SkillState.CoolingState)
        {
            run.Frames(1);
            Physics.Overlap(run.Runner.Owner.WorldPosition + Vector3.UnitY, 0.45f, Layers.Everything, touched);
            Assert.DoesNotContain(touched, static one => one.Owner.Tag == Tags.Block);
        }

        run.Seconds(1);
        Assert.Equal(run.FullHp, run.Hp);
    }

    /// <summary>The gap is from 49 to 53 m, and he jumps at 47.5 m: in the skill, at its end, and before it.</summary>
    [Theory]
    [InlineData(30)]
    [InlineData(15)]
    [InlineData(48.5f)]
    public void A_skill_keeps_nobody_from_jumping_over_a_gap(float skillAt)
    {
        using var run = HeadlessRun.On("middle  .........................U....");
        if (skillAt < 47) Use();
        run.At(metres: 47.5f).Press(VirtualButton.Up);
        if (skillAt > 47) Use();
        run.Until(metres: 56);
        Assert.Equal((run.FullHp, 0), (run.Hp, MathF.Round(run.Place.Y, 2)));
        Assert.Equal(skillAt > 20 ? BaseCharacterSkill.SkillState.TakingState : BaseCharacterSkill.SkillState.CoolingState, Skill.SkillStateProperty);
        run.UntilState(PlayerControllerStateName.IdleState);

        void Use() => run.At(skillAt).Press(Key.E);
    }

    [Theory]
    [InlineData("cancelled")]
    [InlineData("another hero")]
    [InlineData("paused")]
    public void Time_runs_on_however_the_announcement_ends(string end)
    {
        using var run = HeadlessRun.On();
        run.Press(Key.E);
        run.Seconds(0.3f);
        Assert.Equal(0, Clock.NextScale);

        if (end == "cancelled") Skill.CancelSkill();
        if (end == "another hero") SkillManager.Instance!.ReloadCharacterSkill(new SkillConfig { skillName = SkillType.IceSkill });
        if (end == "paused")
        {
            LevelStateMachine.GetInstance()!.ChangeState(LevelStateMachine.Pause);
            run.Seconds(3);
            Assert.Equal(BaseCharacterSkill.SkillState.PrepareState, Skill.SkillStateProperty);
            LevelStateMachine.GetInstance()!.ChangeState(LevelStateMachine.Normal);
            run.Seconds(1);
        }

        run.Frames(2);
        Assert.Equal(1, Clock.NextScale);
    }

    [Theory]
    [InlineData(0.3f)]
    [InlineData(1.6f)]
    public void Who_dies_during_his_skill_gets_up_and_can_use_it_again(float seconds)
    {
        using var run = HeadlessRun.On();
        run.Press(Key.E);
        run.Seconds(seconds);
        run.Runner.ForceChangeState(PlayerControllerStateName.CrashState);
        run.UntilState(PlayerControllerStateName.WaittingReviveState);
        run.Runner.Revive();
        run.Seconds(4);
        Assert.Equal(("IdleState", 1, true), (run.State, Clock.NextScale, Skill.SkillCanTake()));
    }

    [Fact]
    public void What_the_run_earns_shortens_the_wait_by_less_than_five_seconds()
    {
        using var run = HeadlessRun.On();
        run.Press(Key.E);
        run.Seconds(5);
        var before = Skill.CurrentTimer;

        foreach (var cut in new[] { 2, 2, 2, 0.1f }) Skill.ApplyCoolDownTime(cut);

        Assert.Equal(before + 4, Skill.CurrentTimer, Frame);
    }

    [Fact]
    public void A_skill_stays_disabled_until_the_last_reason_is_gone()
    {
        using var run = HeadlessRun.On();
        Skill.SetEnableSkill("Boss", true);
        Skill.SetEnableSkill("Zone", true);
        Skill.SetEnableSkill("Boss", false);
        run.Press(Key.E);
        Assert.False(Skill.EnableSkillView);
        Assert.Equal(BaseCharacterSkill.SkillState.None, Skill.SkillStateProperty);

        Skill.SetEnableSkill("Zone", false);
        run.Press(Key.E);
        Assert.Equal(BaseCharacterSkill.SkillState.PrepareState, Skill.SkillStateProperty);
    }

    [Fact]
    public void Free_repeats_follow_a_full_wait()
    {
        using var run = HeadlessRun.On();
        GameData.Instance!.DataSource.SetFloatParameter(1, ModifyDataType.ExtraSkillCount);
        SkillManager.Instance!.ReloadCharacterSkill(new SkillConfig { skillName = SkillType.TornadoSkill, coolDownTime = 6 });

        Assert.Equal([false, true, false], Enumerable.Range(0, 3).Select(_ =>
        {
            if (!Skill.SkillCanTake()) run.Seconds(6.1f);
            run.Press(Key.E);
            run.Seconds(5);
            return Skill.SkillCanTake();
        }));
    }

    private static BaseCharacterSkill Skill => SkillManager.Instance!.CharacterSkill!;

    private static SkillTarget Stand(HeadlessRun run, float ahead)
    {
        var target = new SkillTarget();
        run.Add(new SceneObject("Target")
        {
            Tag = Tags.Enemy,
            Layer = Layers.Enemy,
            Components = [new Body(), target, new Collider { shape = Volume.Box(1, 1.6f, 0.8f), center = new(0, 0.8f, 0), isTrigger = true }],
            Children = [new("Figure")],
        });
        target.StandUp(run.Runner.Owner.WorldPosition + new Vector3(0, 0, ahead));
        return target;
    }
}
