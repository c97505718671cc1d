using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Tests.Track;

public sealed class RoadTests
{
    [Fact]
    public void A_rune_behind_coins_looks_like_its_place_and_counts()
    {
        using var run = HeadlessRun.On("middle  .....cc&...");
        Assert.Single(Scene.Find<Energy>()!.models, static look => look.Active);
        run.Until(metres: 18);
        Assert.Equal(1, TaskViewModel.Instance!.DataOf(KPIType.CollectRunes));
    }

    [Fact]
    public void Coins_pay_when_they_are_taken_and_a_full_pattern_pays_a_bonus()
    {
        using var run = HeadlessRun.On("""
            middle  ..ccccccc.....cc..............
            left    ...............cc.............
            """);
        run.Until(metres: 40);
        Assert.Equal(9, GameData.Instance!.GoldNumber);
        Assert.Equal(1, TaskViewModel.Instance!.DataOf(KPIType.PerfectCollection));
        Assert.Equal(35, GameData.Instance.Score);
        run.Seconds(2);
        Assert.Equal(0, GameElementSplineMove.Instance!.currentSplineMoveItemCount);
    }

    [Fact]
    public void A_coin_that_belongs_to_its_piece_of_road_is_there_again_when_that_is_laid_anew()
    {
        using var run = HeadlessRun.On();
        var coin = CollectableTemplates.CoinIron.Build();
        coin.Position = run.Runner.Owner.WorldPosition + new Vector3(0, 0.7f, 8);
        var piece = run.Add(new SceneObject("Piece") { Children = [coin] });
        var (place, layer) = (coin.WorldPosition, coin.Layer);
        run.Seconds(2);
        Assert.Equal((1, false), (GameData.Instance!.GoldNumber, coin.Active));
        coin.Get<CoinItem>()!.ActiveInstance();
        Assert.Equal((piece, place, layer, true), (coin.Parent, coin.WorldPosition, coin.Layer, coin.Active));
        coin.Position += new Vector3(0, 0, 40);
        run.Seconds(3);
        Assert.Equal(2, GameData.Instance.GoldNumber);
    }

    [Fact]
    public void Streams_of_coins_credit_each_coin_once()
    {
        using var run = HeadlessRun.On();
        var flights = GameElementSplineMove.Instance!;
        flights.StartInstantiateModel(12, ignoreTimeScale: false);
        run.Seconds(0.7f);
        flights.ForceDestroyAliveGold();
        flights.ForceDestroyAliveGold();
        run.Seconds(3);
        Assert.Equal((12, 0), (GameData.Instance!.GoldNumber, flights.currentSplineMoveItemCount));
    }

    [Fact]
    public void A_burst_of_coins_is_seen_before_it_pays()
    {
        using var run = HeadlessRun.On();
        GameElementSplineMove.Instance!.ApplyCoinExplode(Vector3.UnitY, run.Runner.Owner, ignoreTimeScale: false, moveToTrackTarget: false);
        run.Seconds(0.3f);
        Assert.Equal((true, 0), (Scene.Find<WreckController>() is not null, GameData.Instance!.GoldNumber));
        run.Seconds(2);
        Assert.Equal((true, 5), (Scene.Find<WreckController>() is null, GameData.Instance.GoldNumber));
    }

    [Theory]
    [InlineData("x", true)]
    [InlineData("X", false)]
    public void A_crate_bound_with_iron_stands_every_shot(string crate, bool breaks)
    {
        using var run = HeadlessRun.On($"right  ...........{crate}.");
        run.Until(metres: 10);
        var hit = Scene.Find<Crate>()!;
        Assert.Equal(breaks, hit.Damage(new() { attackType = GenericAttackType.PlayerSkill, damagePoint = 9 }));
        run.Seconds(0.1f);
        Assert.Equal(breaks, hit.Owner.IsParked);
    }

    [Fact]
    public void Things_come_within_sight_and_go_with_their_piece_of_road()
    {
        using var run = HeadlessRun.On($"middle  {new string('.', 60)}H");
        run.At(metres: 20).Frames(1);
        Assert.Null(Scene.Find<Obstacle>());
        run.At(metres: 22).Frames(6);
        var barrier = Scene.Find<Obstacle>()!.Owner;
        run.At(metres: 100).Press(VirtualButton.Right);
        run.Until(metres: 190);
        Assert.True(barrier.IsParked);
    }

    [Fact]
    public void A_bumper_throws_the_runner_high_and_back_onto_his_lane()
    {
        using var run = HeadlessRun.On("middle  .......b......................");
        run.Until(metres: 27);
        Assert.InRange(run.Place.Y, 4, 5);
        run.Until(metres: 45);
        Assert.Equal((0, PlayerControllerStateName.IdleState), (MathF.Round(run.Place.Y, 2), run.State));
        Assert.Equal(1, TaskViewModel.Instance!.DataOf(KPIType.BumperTimes));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_grows_while_a_bumper_throws_him_or_a_rope_carries_him_runs_on_at_his_pace(bool onRope)
    {
        var drawing = new ChunkDrawing { Id = "throw", Group = "test", Middle = onRope ? "" : ".......b" };
        if (onRope) drawing.Ways.Add(new() { From = 10, To = 40, Lane = "middle", Into = "left", Height = 4 });
        using var run = HeadlessRun.On(drawing);
        var pace = run.Runner.MoveSpeed;
        run.Until(metres: 16);
        ItemEffectManager.Instance!.AddEffect(nameof(EffectType.GaintPlayerStateEffect), EffectDisplayType.Collected, force: false);
        run.Seconds(3);
        Assert.Equal((PlayerControllerStateName.IdleState, pace), (run.State, run.Runner.MoveSpeed));
    }

    [Fact]
    public void Arrows_on_the_ground_drive_the_runner_on_and_through_crates()
    {
        using var run = HeadlessRun.On("middle  ......B.....x..x..............");
        run.Until(metres: 15);
        Assert.Equal(22, run.Runner.MoveSpeed);
        run.Until(metres: 40);
        Assert.Equal(
            (run.FullHp, 1, 2),
            (run.Hp, TaskViewModel.Instance!.DataOf(KPIType.AcclerationZoneTimes), TaskViewModel.Instance.DataOf(KPIType.BrokenCrate)));
        run.Seconds(2);
        Assert.Equal((PlayerControllerStateName.IdleState, 12), (run.State, run.Runner.MoveSpeed));
    }

    [Fact]
    public void No_key_keeps_a_fallen_runner_from_coming_back()
    {
        using var run = HeadlessRun.On();
        run.Until(metres: 20);
        run.Runner.Kill();
        run.Press(VirtualButton.Down);
        Assert.Equal(PlayerControllerStateName.RevivingState, run.State);
    }

    [Fact]
    public void Who_is_put_down_on_another_piece_of_road_has_come_to_it()
    {
        using var run = HeadlessRun.On($"middle  {new string('.', 20)}OO{string.Concat(Enumerable.Repeat("L...", 12))}");
        run.UntilState(PlayerControllerStateName.RevivingState);
        run.Seconds(0.2f);
        var (piece, place) = (ChunkManager.Instance!.currentChunk!, run.Runner.Owner.WorldPosition.Z);
        Assert.InRange(place, piece.startNode.WorldPosition.Z, piece.endNode.WorldPosition.Z);
        Assert.Equal(place - piece.startNode.WorldPosition.Z, run.Runner.calculatedDistance, 0.5f);
    }

    [Fact]
    public void Whoever_just_misses_the_far_edge_of_a_hole_loses_a_heart_and_goes_on()
    {
        var falls = 0;
        for (var start = 24f; start < 42; start += 0.4f)
        {
            using var run = HeadlessRun.On($"middle  {new string('.', 20)}O{new string('.', 20)}");
            run.Until(start);
            run.Press(VirtualButton.Up);
            run.Until(metres: 70);
            Assert.InRange(run.Place.Y, -0.1f, 5);
            if (run.Hp < run.FullHp) falls++;
        }

        Assert.InRange(falls, 5, 40);
    }

    [Theory]
    [InlineData("LowBarrier", GenericAttackType.PlayerSlide, false)]
    [InlineData("LowBarrier", GenericAttackType.PlayerBoost, true)]
    [InlineData("Block", GenericAttackType.PlayerSkill, false)]
    [InlineData("Block", GenericAttackType.GPEBombAttack, true)]
    [InlineData("Crate", GenericAttackType.PlayerSlide, true)]
    [InlineData("BombCrate", GenericAttackType.PlayerAirAttack, true)]
    [InlineData("Cart", GenericAttackType.PlayerSpecialSkill, true)]
    public void A_thing_takes_the_hits_that_move_it_once_and_is_as_new_afterwards(string name, GenericAttackType attack, bool isTaken)
    {
        using var run = HeadlessRun.On();
        var spawner = GameElementController.Instance!;
        var template = TrackElements.Named(name)!.Of("IceWorld");
        var hit = new DamageArgs { attackType = attack, damagePoint = 1, additionalEffect = AdditionalEffect.DropCoinAttack, overridedNumber = 2 };
        for (var life = 1; life <= 2; life++)
        {
            // The pool hands out the oldest copy, so let all have their turn.
            for (var copy = 0; copy < 20; copy++)
            {
                var thing = spawner.GetFreeObject(template)!;
                thing.WorldPosition = new(0, 0, 900);
                run.Frames(1);
                Assert.Equal(isTaken, thing.Get<IDamageable>()!.Damage(hit));
                Assert.False(thing.Get<IDamageable>()!.Damage(hit));
                if (!isTaken) spawner.pool.SetFreeObject(thing);
                run.Seconds(1.1f);
                Assert.True(thing.IsParked, $"{name} is still there in life {life}");
            }
        }

        run.Seconds(2);
        Assert.Equal(isTaken ? 80 : 0, GameData.Instance!.GoldNumber);
    }

    [Theory]
    [InlineData("..........O...................")]
    [InlineData("..........U...................")]
    public void A_hole_can_be_jumped_and_costs_a_heart_otherwise(string drawing)
    {
        using var run = HeadlessRun.On("middle  " + drawing);
        run.At(metres: 17).Press(VirtualButton.Up);
        run.Until(metres: 30);
        Assert.Equal(run.FullHp, run.Hp);

        using var boost = HeadlessRun.On("middle  " + drawing);
        boost.Runner.boostController!.StartBoost(BoostController.AttackType.Boost);
        boost.Until(metres: 30);
        Assert.Equal((boost.FullHp, 0), (boost.Hp, MathF.Round(boost.Place.Y, 1)));

        using var fall = HeadlessRun.On("middle  " + drawing);
        fall.UntilState(PlayerControllerStateName.RevivingState);
        Assert.Equal(fall.FullHp - 1, fall.Hp);
        fall.Until(metres: 60);
        Assert.Equal((0, PlayerControllerStateName.IdleState), (MathF.Round(fall.Place.Y, 1), fall.State));
    }

    [Theory]
    [InlineData(EffectType.GaintPlayerStateEffect, 'W', 4)]
    [InlineData(EffectType.GaintPlayerStateEffect, 'O', 4)]
    [InlineData(EffectType.DrivingPlayerStateEffect, 'O', 6)]
    [InlineData(EffectType.InvinciblePlayerStateEffect, 'O', 4)]
    [InlineData(EffectType.InvinciblePlayerStateEffect, 'O', 0.5f)]
    public void Strength_that_ends_right_before_something_still_carries_him_past_it(EffectType effect, char thing, float before)
    {
        using var run = HeadlessRun.On($"middle  ....................{thing}.........");
        ItemEffectManager.Instance!.AddEffect(effect.ToString(), EffectDisplayType.Collected, force: false);
        run.Until(metres: 41 - before);
        ItemEffectManager.Instance.RemoveEffect(effect.ToString());
        run.Seconds(2);
        Assert.Equal(run.FullHp, run.Hp);
    }

    [Fact]
    public void The_ground_shakes_under_a_giant()
    {
        using var run = HeadlessRun.On();
        ItemEffectManager.Instance!.AddEffect(nameof(EffectType.GaintPlayerStateEffect), EffectDisplayType.Collected, force: false);
        var effects = CameraEffectManager.GetInstance()!;
        for (var left = 60 * 5; effects.CheckEffectEnd(CameraEffectManager.GaintShake) && left > 0; left--) run.Frames(1);
        Assert.False(effects.CheckEffectEnd(CameraEffectManager.GaintShake));
    }

    [Fact]
    public void The_camera_comes_down_smoothly_from_a_giant_who_shrinks()
    {
        using var run = HeadlessRun.On();
        var giant = ItemEffectManager.Instance!.AddEffect(nameof(EffectType.GaintPlayerStateEffect), EffectDisplayType.Collected, force: false)!;
        while (giant is not PlayerStateEffect { FadeStateProperty: PlayerStateEffect.FadeState.FadeOut }) run.Frames(1);
        var camera = CameraEffectManager.GetInstance()!.cameraPivot;
        for (var left = 60; left > 0; left--)
        {
            var before = camera.Position;
            run.Frames(1);
            Assert.InRange(Vector3.Distance(before, camera.Position), 0, 0.2f);
        }
    }

    [Fact]
    public void A_giant_who_cannot_jump_onto_the_raft_walks_over_planks()
    {
        using var run = HeadlessRun.On("middle  ..........=...................");
        ItemEffectManager.Instance!.AddEffect(nameof(EffectType.GaintPlayerStateEffect), EffectDisplayType.Collected, force: false);
        run.Until(metres: 24);
        Assert.Equal((PlayerControllerStateName.IdleState, 0), (run.State, MathF.Round(run.Place.Y, 1)));
    }

    [Theory]
    [InlineData(0, 34, 1)]
    [InlineData(0, 4, 0)]
    [InlineData(1, 34, 0)]
    public void Only_who_steps_aside_at_the_last_moment_has_dodged(int column, float at, float dodged)
    {
        using var run = HeadlessRun.On($"{(column == 0 ? "middle" : "right ")}  ....................W...................");
        run.At(at).Press(VirtualButton.Left);
        run.Until(metres: 50);
        Assert.Equal((run.FullHp, dodged), (run.Hp, TaskViewModel.Instance!.DataOf(KPIType.SideOverObstacle)));
    }

    [Fact]
    public void A_cart_waits_and_then_rolls_towards_the_runner()
    {
        using var run = HeadlessRun.On("right  ..........................V...");
        run.Until(metres: 0);
        var cart = Scene.Find<MoveableCar>()!.Owner;
        Assert.Equal(113, cart.WorldPosition.Z, 0.1f);
        run.Until(metres: 24);
        Assert.InRange(cart.WorldPosition.Z, 92, 108);
    }
}
