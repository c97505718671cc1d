/*
 * Holds the catalogue of things a drawing can place, each with the way past it, a number and its
 * templates. The private helpers wrap a factory in each template, so an object with its obstacle
 * or crate, collider and model is built when the factory runs, not when the catalogue is loaded.
 * Named looks elements up through All.
 */
using Tallowen.Engine.Art;
using Tallowen.Game.Art;
using Tallowen.Game.Player;
using Tallowen.Game.Presentation.Shadows;
using Tallowen.Game.Track.Obstacles;

namespace Tallowen.Game.Track.Drawings;

/// <summary>Everything that drawings can put on the road, by name.</summary>
public static class TrackElements
{
    /// <summary>
    /// The last two numbers of each barrier are its upper and lower edge; a lower edge of 0 marks
    /// it as one that can be jumped over.
    /// </summary>
    public static readonly TrackElement LowBarrier = new(nameof(LowBarrier), Passage.Jump, 0.4f,
    [
        Barrier(nameof(LowBarrier), "IceWorld", Art.Obstacles.JumpIceWorld, 0.9f, 0), Barrier(nameof(LowBarrier), "Forest", Art.Obstacles.JumpForest, 0.8f, 0),
        Barrier(nameof(LowBarrier), "Canyon", Art.Obstacles.JumpCanyon, 0.85f, 0),
    ]);

    /// <summary>Free below 1.26 m; too high to be jumped.</summary>
    public static readonly TrackElement HighBarrier = new(nameof(HighBarrier), Passage.Slide, 0.4f,
    [
        Barrier(nameof(HighBarrier), "IceWorld", Art.Obstacles.SlideIceWorld, 2.2f, 1.26f), Barrier(nameof(HighBarrier), "Forest", Art.Obstacles.SlideForest, 2.2f, 1.26f),
        Barrier(nameof(HighBarrier), "Canyon", Art.Obstacles.SlideCanyon, 2.2f, 1.26f),
    ]);

    /// <summary>
    /// Sizes differ by style because each collider box is given its own width, height and length.
    /// </summary>
    public static readonly TrackElement Block = new(nameof(Block), Passage.None, 1.8f,
    [
        Blocker("IceWorld", Art.Obstacles.BlockIceWorld, new(1.8f, 1.7f, 3.3f)), Blocker("Forest", Art.Obstacles.BlockForest, new(1.7f, 1.6f, 2.9f)),
        Blocker("Canyon", Art.Obstacles.BlockCanyon, new(1.7f, 1.8f, 1.7f)),
    ]);

    public static readonly TrackElement Crate = new(nameof(Crate), Passage.Jump, 0.8f, [BreakableCrate(nameof(Crate), Art.Obstacles.Crate, Obstacles.Crate.CrateType.BreakableCrate)]);

    public static readonly TrackElement BombCrate = new(nameof(BombCrate), Passage.Jump, 0.8f, [BreakableCrate(nameof(BombCrate), Art.Obstacles.BombCrate, Obstacles.Crate.CrateType.BombCrate)]);

    /// <summary>
    /// Must stay below the elements: static fields are initialised in the order they are written,
    /// so an element declared further down would still be unset here. An element left out of this
    /// list can't be found by Named.
    /// </summary>
    public static readonly TrackElement[] All = [LowBarrier, HighBarrier, Block, Crate, BombCrate];

    /// <summary>
    /// The name must match exactly, including upper and lower case.
    /// </summary>
    public static TrackElement? Named(string name) => Array.Find(All, element => element.Name == name);

    /// <summary>
    /// The box fills the space between the two edges. For height 2.2 and from 1.26 it is 0.94 high
    /// with its centre at 1.73, which leaves the way below 1.26 open.
    /// </summary>
    private static Template Barrier(string name, string style, Model model, float height, float from) => new($"Element/{name}/{style}", () => new SceneObject(name)
    {
        Tag = Tags.Block,
        Components =
        [
            new Obstacle { canJumpOver = from == 0, effectPlayerDeadType = PlayerController.DeadType.KnockBarrier },
            new Collider { shape = Volume.Box(1.9f, height - from, 0.35f), center = new(0, (height + from) / 2, 0) },
            new ModelRenderer { model = model },
        ],
    });

    /// <summary>
    /// Half the height as the centre puts the foot of the box at 0. Jumping over isn't set here,
    /// unlike in Barrier.
    /// </summary>
    private static Template Blocker(string style, Model model, Vector3 size) => new($"Element/{nameof(Block)}/{style}", () => new SceneObject(nameof(Block))
    {
        Tag = Tags.Block,
        Components =
        [
            new Obstacle { effectPlayerDeadType = PlayerController.DeadType.KnockIdleCar },
            new Collider { shape = Volume.Box(size.X, size.Y, size.Z), center = new(0, size.Y / 2, 0) },
            new ModelRenderer { model = model },
        ],
    });

    private static Template BreakableCrate(string name, Model model, Obstacles.Crate.CrateType type) => new($"Element/{name}", () =>
    {
        // The same object is handed to the crate as its shown part and hung below it as a child,
        // so both refer to one model.
        var shown = new SceneObject("Model") { Components = [new ModelRenderer { model = model }] };
        return new SceneObject(name)
        {
            Tag = Tags.Block,
            Components =
            [
                new Obstacles.Crate { crateType = type, shown = shown, score = 20, delayBombTime = 0.15f },
                new Collider { shape = Volume.Box(1.4f, 1.3f, 1.2f), center = new(0, 0.65f, 0) },
            ],
            Children = [shown],
        };
    });
}
