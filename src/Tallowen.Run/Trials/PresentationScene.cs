namespace Tallowen.Run.Trials;

/// <summary>A key for every sound, effect, movement of the camera and change of place, with the hero on the road.</summary>
public sealed class PresentationScene : SceneDefinition
{
    public override string Name => "Presentation";

    public override IEnumerable<SceneObject> Build()
    {
        var style = Places.IceWorld.Style;
        var rig = CameraRig.Build(new(0, 3.7f, -4.9f), 15, weather: ScreenEffects.WeatherOf(style));
        yield return GameSounds.Build(AudioName.Level_BGM, style);
        yield return GameEffects.BuildPool();
        yield return GameAmbience.Build(style, new Dictionary<string, RoadFace[]>());
        yield return new("Runner")
        {
            Tag = "Player",
            Layer = Layers.Player,
            Components = [new Skeleton { rig = Person.Bones }, new PresentationRunner()],
            Children =
            [
                .. new[] { Heroes.HeadPav, Heroes.BodyPav, Heroes.FeetPav }.Select(part =>
                    new SceneObject(part.Name) { Layer = Layers.Player, Components = [new SkinnedPart { model = part, rig = Person.Bones }] }),
                Bar("Back", Color.Hex("#3B2463"), 0.01f),
                Bar("Health", Color.Hex("#A8F05A"), 0),
            ],
        };
        yield return new("Road") { Components = [new PresentationRoad { rig = rig }] };
        yield return rig;
        yield return RoadBend.Build(rig);
        yield return new("Evening")
        {
            Components =
            [
                new AmbientSetting
                {
                    gradientColorTop = Color.Hex("#8E6BD8"), gradientColorBottom = Color.Hex("#FFB27A"), fogSilhouetteColor = Color.Hex("#E0709A"),
                    fogStartDistance = 130, fogSilhouetteDistance = 100, fogEndDistance = 15,
                },
            ],
        };
        yield return new("Widgets")
        {
            Components = [new Canvas { depth = 10 }, new PointerInput(), new PresentationKeys()],
            Children =
            [
                new Panel("List") { Skin = Skin.Dark, Radius = 24, Place = Place.Right(760, 24) with { Size = new(760, -48) } }.Build(),
                new Label("Title") { Size = 44, Ink = Ink.Gold, Place = Place.At(1, 1, -24, -40, 760, 60) }.Build(),
                new Label("Last") { Size = 54, Place = Place.At(0, 1, 40, -40, 1000, 80), Align = TextAlign.Left }.Build(),
            ],
        };
    }

    private static SceneObject Bar(string name, Color color, float behind) => new(name)
    {
        Position = new(-0.6f, 2.1f, behind),
        Components =
        [
            new MeshRenderer { surface = Surface.Effect, materials = [new Material(name) { Color = color }] },
            new SlicedMesh { maxWidth = 1.2f, Height = 0.12f, Border = 0.06f },
        ],
    };
}
