/*
 * Checks two things that move along with a run: a pet that follows the runner, and a backdrop
 * whose pieces are used again and again.
 */
namespace Tallowen.Shelf.Tests.Run;

public sealed class CompanionTests
{
    [Fact]
    public void A_pet_keeps_its_place_and_comes_back_when_it_is_left_behind()
    {
        using var run = HeadlessRun.On();
        run.Until(metres: 20);
        var place = new Vector3(1.2f, 0, -0.5f);
        var legs = new CapsuleMover { center = new(0, 0.3f, 0), height = 0.6f, radius = 0.2f };
        var pet = new SceneObject("Pet") { Position = place, Components = [legs, new PetMoveController { characterController = legs }] };
        // The pose is not kept, so the pet's position is read as an offset from the runner, to his
        // side and a little behind.
        pet.SetParent(run.Runner.Owner, keepWorldPose: false);
        run.Seconds(1);
        Assert.Equal(0, Vector3.Distance(run.Runner.Owner.ToWorld(place), pet.WorldPosition), 0.3f);

        run.Runner.MoveType = PlayerController.PlayerMoveType.SpeedUp;
        // The largest gap is recorded frame by frame, because at the end the pet may have caught
        // up and the distance would tell nothing.
        var farthest = 0f;
        for (var i = 0; i < 180; i++)
        {
            run.Frames(1);
            farthest = MathF.Max(farthest, run.Runner.Owner.WorldPosition.Z - pet.WorldPosition.Z);
        }

        // The lower bound shows that the pet really was left behind, the upper one that it was
        // brought back in time.
        Assert.InRange(farthest, 3, 10);
    }

    [Fact]
    public void A_backdrop_has_no_end()
    {
        using var scene = new HeadlessScene();
        scene.Add(new SceneObject("Camera") { Tag = Camera.MainTag, Position = new(0, 0, -10), Components = [new Camera()] });
        // Five pictures, each 10 wide, stand side by side from -20 to 20.
        var pieces = Enumerable.Range(0, 5).Select(static i => new SceneObject($"Piece{i}")
        {
            Position = new((i - 2) * 10, 0, 0),
            Children = [new SceneObject("Picture") { Components = [new SpriteRenderer { size = new(10, 6) }] }],
        }).ToArray();
        var layer = new BackgroundLayer { segments = pieces };
        scene.Add(new SceneObject("Backdrop") { Components = [layer, new BackgroundScroll { layers = [new(layer, -20)] }], Children = [.. pieces] });
        scene.Seconds(10);
        // Sorted, since any piece may be the leftmost once some have been moved round.
        float[] places = [.. pieces.Select(static piece => piece.WorldPosition.X).Order()];
        Assert.InRange(places[0], -30, -5);
        // A step of exactly one picture's width means that there is neither a gap nor an overlap.
        for (var i = 1; i < places.Length; i++) Assert.Equal(10, places[i] - places[i - 1], 0.01f);
    }
}
