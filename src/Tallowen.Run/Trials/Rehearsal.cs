/*
 * Builds the practice scene as a lazy sequence of root objects, in an order that matters in two
 * places. The road comes before the hero, whose start is the middle of that road. The hero comes
 * before the effect manager, which is built for him.
 */
namespace Tallowen.Run.Trials;

/// <summary>A long straight street on which the hero tries out his moves; nothing hurts him but the end of the road.</summary>
public sealed class Rehearsal : SceneDefinition
{
    public override string Name => nameof(Rehearsal);

    public override IEnumerable<SceneObject> Build()
    {
        yield return new("Flow") { Components = [new TimeController(), new LevelStateMachine()] };
        yield return RunControls.Build();
        yield return GameSounds.Build(AudioName.Level_BGM, Places.IceWorld.Style);
        yield return GameEffects.BuildPool();
        var road = StraightRoad.Build(3600, Places.IceWorld);
        yield return road;
        // MiddleOf takes the finished road object, so a change of the length 3600 moves the start
        // with it.
        var runner = HeroRunner.Build(StraightRoad.MiddleOf(road));
        yield return runner;
        yield return EffectTemplates.BuildManager(runner);
        yield return HeroRunner.BuildCamera();
        yield return new("Keys")
        {
            Components = [new Canvas(), new RehearsalKeys()],
            Children = [new Label("Help") { Text = RehearsalKeys.Help, Size = 26, Align = TextAlign.Left, Place = Place.At(0, 0.5f, 40, 0, 400, 900) }.Build()],
        };
    }
}
