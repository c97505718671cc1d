using Tallowen.Engine.Art;

namespace Tallowen.Run.Trials;

/// <summary>An endless street with three lanes, coins and barriers: the road as it looks and feels, without the rules of a level.</summary>
public sealed class Lanes : SceneDefinition
{
    public override string Name => nameof(Lanes);

    public override IEnumerable<SceneObject> Build()
    {
        yield return new("Runner")
        {
            Tag = "Player",
            Layer = Layers.Player,
            Components = [new Skeleton { rig = Person.Bones }, new LanesRunner()],
            Children = [.. Hero()],
        };
        yield return GameSounds.Build(AudioName.Level_BGM, Places.IceWorld.Style);
        yield return GameEffects.BuildPool();
        yield return new("Street") { Components = [new LanesStreet()] };
        yield return new("Camera")
        {
            Tag = Camera.MainTag,
            Components = [new Camera { fieldOfView = 54, far = 220 }, new LanesCamera()],
        };
    }

    private static IEnumerable<SceneObject> Hero()
    {
        Model[] parts = [Heroes.HeadPav, Heroes.BodyPav, Heroes.FeetPav];
        yield return new("Body")
        {
            Layer = Layers.Player, Components = [SkinnedPart.Merge([.. parts.Select(part => new SkinnedPart { model = part, rig = Person.Bones })])],
        };
        yield return new("Dust")
        {
            Components =
            [
                new ParticleEffect
                {
                    loop = true, rate = 14, life = new(0.3f, 0.45f), speed = new(0.3f, 0.9f),
                    spread = 60, reach = new(0.12f, 0.02f, 0.1f), size = new(0.12f, 0.2f),
                    endSize = 3.2f, startColor = new(1, 1, 1, 0.42f), most = 16,
                },
            ],
        };
    }
}
