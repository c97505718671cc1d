/*
 * Assembles a playable scene from the shared builders: time and level flow, controls, sounds,
 * effects, road, runner and camera. The objects are yielded one by one, so code between two yields
 * runs only when the caller asks for the next object.
 */
using Tallowen.Game.Art;
using Tallowen.Game.Player;
using Tallowen.Game.Player.Controls;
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
        yield return new("Flow") { Components = [new TimeController(), new LevelStateMachine()] };
        yield return RunControls.Build();
        yield return GameSounds.Build(AudioName.Level_BGM, Places.IceWorld.Style);
        yield return GameEffects.BuildPool();
        // The street pieces are hung on the road before it is yielded, and the runner is then
        // built on the middle of that same road.
        var road = StraightRoad.Build(Pieces * Place.Length);
        foreach (var piece in Street()) road.Hang(piece);
        yield return road;
        yield return Runner.Build(StraightRoad.MiddleOf(road));
        yield return Runner.BuildCamera();
    }

    /// <summary>
    /// Piece i starts at i lengths, and the models repeat by remainder: with 4 models, piece 5
    /// takes model 1.
    /// </summary>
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
