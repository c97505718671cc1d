using Tallowen.Engine.Art;

namespace Tallowen.Run.Trials;

/// <summary>A hero and his pet on the round stage, behind the shows of menu parts.</summary>
internal static class ShowStage
{
    /// <param name="backdrop">Painted behind them.</param>
    /// <param name="eye">Where the camera is; it looks straight ahead and a little down.</param>
    /// <param name="lower">How much further down it looks after one metre.</param>
    /// <param name="parts">What the hero is made of.</param>
    /// <param name="pet">Model of the pet.</param>
    public static IEnumerable<SceneObject> Build(Painting backdrop, Vector3 eye, float lower, Model[] parts, Model pet)
    {
        yield return new("Camera")
        {
            Tag = Camera.MainTag, Position = eye, Rotation = Maths.LookRotation(new(0, -lower, 1)),
            Components = [new Camera { fieldOfView = 27, air = AirBefore(backdrop) }],
        };
        yield return new("Podium") { Scale = new(0.8f), Components = [new ModelRenderer { model = Podium.Round, surface = Surface.Scenery, detail = 1 }] };
        yield return new("Hero")
        {
            Angles = new(0, 190, 0),
            Components = [new Skeleton { rig = Person.Bones }, new GalleryPose()],
            Children = [.. parts.Select(part => new SceneObject(part.Name)
            {
                Components = [new SkinnedPart { model = part, rig = Person.Bones, detail = 1 }],
            })],
        };
        yield return new("Pet") { Position = new(0.8f, 0, -0.3f), Angles = new(0, 166, 0), Components = [new ModelRenderer { model = pet, detail = 1 }] };
    }

    public static Air AirBefore(Painting backdrop) => StageAir.Before(backdrop);
}
