/*
 * Keeps a short road endless by moving its pieces ahead of the runner, and dresses them in the
 * models of the current ambient style. OnCreate makes the pieces once; OnLateUpdate then changes
 * the models when the style differs and moves the rig and pieces while there is a runner.
 */
using Tallowen.Game.Art;
using Tallowen.Game.Player;
using Tallowen.Game.Presentation.Ambience;
using Place = Tallowen.Game.Art.Place;

namespace Tallowen.Game.Scenes;

/// <summary>Lays the road of the place that the air belongs to, and carries the camera along.</summary>
[Order(FrameOrder.FollowCamera)]
public sealed class PresentationRoad : Component
{
    private const int Pieces = 3;

    public required SceneObject rig;

    private readonly (SceneObject Root, ModelRenderer Scenery, ModelRenderer Ground)[] pieces = new (SceneObject, ModelRenderer, ModelRenderer)[Pieces];
    private string style = "";

    protected override void OnCreate()
    {
        for (var i = 0; i < Pieces; i++)
        {
            var (scenery, ground) = (new ModelRenderer { surface = Surface.Scenery }, new ModelRenderer { surface = Surface.Ground });
            // With three pieces they start at -1, 0 and 1 lengths, so one lies behind the origin.
            pieces[i] = (new SceneObject("Piece") { Position = new(0, 0, (i - 1) * Place.Length), Components = [scenery, ground] }, scenery, ground);
            pieces[i].Root.SetParent(Owner, keepWorldPose: false);
        }
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        // The new style is stored in the same step, so the models change once per style.
        if (AmbientManager.Instance is { } ambient && ambient.CurrentStyle != style) Wear(Places.Of(style = ambient.CurrentStyle));
        if (IRunner.Instance is not { } runner) return;
        rig.Position = runner.Owner.Position;
        foreach (var piece in pieces)
            if (rig.Position.Z > piece.Root.Position.Z + Place.Length + 10) piece.Root.Position += new Vector3(0, 0, Pieces * Place.Length);
    }

    private void Wear(Place place)
    {
        // The remainder lets a place have fewer models than there are pieces.
        for (var i = 0; i < Pieces; i++) (pieces[i].Scenery.model, pieces[i].Ground.model) = (place.Scenery[i % place.Scenery.Length], place.Ground[i % place.Ground.Length]);
    }
}
