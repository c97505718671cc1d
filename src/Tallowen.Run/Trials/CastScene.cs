/*
 * Puts the extras and the camera under one node that CastWay moves, so their distance from the
 * camera stays the same while the road goes by. Build yields the road first, then that node. Lane,
 * distance, model and start time of an extra all follow from its index, and Count says how many
 * there are.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Run.Trials;

/// <summary>As many extras as a road ever shows at once, running along before the camera: what do they cost a picture?</summary>
public class CastScene : SceneDefinition
{
    private static readonly Model[] Cast = [Extras.Extra, Extras.SceneStealer, Extras.Heckler, Extras.WireActor, Extras.Bookkeeper, Extras.Tumbler];

    public override string Name => "Cast";

    /// <summary>
    /// With 0 the range in Build is empty, and only road and camera are left.
    /// </summary>
    protected virtual int Count => 12;

    /// <summary>
    /// Extra 4 stands in the middle lane at 5 + 4 * 2.6 = 15.4, wears Cast[4] and starts its moves
    /// at 1.2.
    /// </summary>
    public override IEnumerable<SceneObject> Build()
    {
        yield return StraightRoad.Build(3600, Places.Forest);
        yield return new("Way")
        {
            Components = [new CastWay()],
            Children =
            [
                new("Camera")
                {
                    Tag = Camera.MainTag, Position = new(0, 3.7f, -4.9f), Angles = new(14, 0, 0), Components = [new Camera { fieldOfView = 54, far = 220 }],
                },
                .. Enumerable.Range(0, Count).Select(i => new SceneObject("Extra")
                {
                    Position = new(((i % 3) - 1) * Landscape.Lane, 0, 5 + (i * 2.6f)),
                    Angles = new(0, 180, 0),
                    Components = [new Skeleton { rig = Extras.Bean }, new CastMember { start = i * 0.3f }],
                    Children = [new("Body") { Components = [new SkinnedPart { model = Cast[i % Cast.Length], rig = Extras.Bean }] }],
                }),
            ],
        };
    }
}
