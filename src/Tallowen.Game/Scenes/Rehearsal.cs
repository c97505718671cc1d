using Tallowen.Game.Art;
using Tallowen.Game.Player;
using Tallowen.Game.Player.Controls;
using Tallowen.Game.Player.Locomotion;
using Tallowen.Game.Presentation.Effects;
using Tallowen.Game.Presentation.Sounds;
using Tallowen.Game.Track.Flow;
using Place = Tallowen.Game.Art.Place;

namespace Tallowen.Game.Scenes;

/// <summary>A long straight street on which the hero tries out his moves; nothing hurts him but the end of the road.</summary>
public sealed class Rehearsal : SceneDefinition
{
    private const int Pieces = 60;

    public override string Name => nameof(Rehearsal);

    public override IEnumerable<SceneObject> Build()
    {
        var lanes = Lanes(Pieces * Place.Length);
        yield return new("Flow") { Components = [new TimeController(), new LevelStateMachine()] };
        yield return RunControls.Build();
        yield return GameSounds.Build(AudioName.Level_BGM, Places.IceWorld.Style);
        yield return GameEffects.BuildPool();
        yield return new("Road")
        {
            Tag = Tags.Ground, Layer = Layers.Ground,
            Components = [new Collider { shape = Volume.Box(12, 1, Pieces * Place.Length), center = new(0, -0.5f, Pieces * Place.Length / 2) }],
            Children = [.. lanes, .. Street()],
        };
        yield return Runner.Build(lanes[1].Get<Spline>()!);
        yield return Runner.BuildCamera();
    }

    private static SceneObject[] Lanes(float length)
    {
        SceneObject[] lanes = [.. new[] { -1, 0, 1 }.Select(side => new SceneObject("Lane")
        {
            Position = new(side * Place.Lane, 0, 0),
            Components = [new Spline()],
            Children = [new("Start") { Components = [new ControlPoint()] }, new("End") { Position = new(0, 0, length), Components = [new ControlPoint()] }],
        })];
        var ways = Array.ConvertAll(lanes, static lane => lane.Get<Spline>()!);
        lanes[0].Add(new Lane { rightSpline = ways[1] });
        lanes[1].Add(new Lane { leftSpline = ways[0], rightSpline = ways[2] });
        lanes[2].Add(new Lane { leftSpline = ways[1] });
        return lanes;
    }

    private static IEnumerable<SceneObject> Street() => Enumerable.Range(0, Pieces).Select(i => new SceneObject("Piece")
    {
        Position = new(0, 0, i * Place.Length),
        Components =
        [
            new ModelRenderer { model = Places.IceWorld.Scenery[i % Places.IceWorld.Scenery.Length], surface = Surface.Scenery },
            new ModelRenderer { model = Places.IceWorld.Ground[i % Places.IceWorld.Ground.Length], surface = Surface.Ground },
        ],
    });
}
