using Tallowen.Engine.Art;

namespace Tallowen.Run.Track.Drawings;

/// <summary>Crates and barrels with somebody inside: they hop into the next lane when the runner comes along there.</summary>
public static class HoppingThings
{
    /// <summary>Metres before a thing at which it notices him: one jump's time to see it and to answer.</summary>
    private const float Notices = 19;

    public static readonly TrackElement CrateLeft = Crate(nameof(CrateLeft), LaneLocomotion.SwitchDirection.Left);
    public static readonly TrackElement CrateRight = Crate(nameof(CrateRight), LaneLocomotion.SwitchDirection.Right);

    public static readonly TrackElement BarrelLeft = Barrel(nameof(BarrelLeft), LaneLocomotion.SwitchDirection.Left);
    public static readonly TrackElement BarrelRight = Barrel(nameof(BarrelRight), LaneLocomotion.SwitchDirection.Right);

    public static readonly TrackElement[] All = [CrateLeft, CrateRight, BarrelLeft, BarrelRight];

    private static TrackElement Crate(string name, LaneLocomotion.SwitchDirection side) =>
        Element(name, side, Art.Things.Obstacles.HopCrate, Volume.Box(1.3f, 1.3f, 1.2f), static (feet, hop, shown) =>
            [new MoveEgg { hop = hop, shown = shown, score = 30, laneLocomotion = feet, wreckTemplate = Wrecks.Crate }, TrackElements.Contents()]);

    private static TrackElement Barrel(
        string name, LaneLocomotion.SwitchDirection side) => Element(name, side, Roadworks.HopBarrel, Volume.Box(0.9f, 1.1f, 0.9f), static (feet, hop, _) =>
        [new MoveObstacle
        {
            hop = hop, laneLocomotion = feet, canJumpOver = true, score = 30,
            acceptAttackType = [GenericAttackType.PlayerSkill], effectPlayerDeadType = PlayerController.DeadType.KnockCan,
        }]);

    private static TrackElement Element(
        string name, LaneLocomotion.SwitchDirection side, Model model, Volume shape,
        Func<LaneLocomotion, LaneHop, SceneObject, Component[]> parts) => new(name, Passage.Jump, 0.8f,
        [
            new($"Element/{name}", () =>
            {
                var aside = side == LaneLocomotion.SwitchDirection.Left ? -Landscape.Lane : Landscape.Lane;
                var sensor = new SensorController { targetTags = [Tags.Player] };
                var feet = new LaneLocomotion { switchDuration = 0.45f };
                var shown = new SceneObject("Model") { Components = [new ModelRenderer { model = model }] };
                return new SceneObject(name)
                {
                    Tag = Tags.Block,
                    Components =
                    [
                        feet, .. parts(feet, new(new(new(0, 0), new(0.5f, 1), new(1, 0)), 1.1f, side, sensor), shown),
                        new Collider { shape = shape, center = new(0, shape.Size.Y / 2, 0) },
                    ],
                    Children =
                    [
                        shown,
                        new SceneObject("Sensor")
                        {
                            Layer = Layers.Zones, Position = new(aside, 2, -Notices),
                            Components = [sensor, new SensorEnterHandler(), new Collider { shape = Volume.Box(1.2f, 8, 1), isTrigger = true }],
                        },
                    ],
                };
            }),
        ], Copies: 2);
}
