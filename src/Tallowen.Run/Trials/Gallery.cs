/*
 * Sets up a stage, three cameras, a coin and a canvas of widgets as one scene. Stage carries the
 * GalleryModel that the widgets bind to through Model. One camera draws the stage, one draws the
 * figure into a texture that a widget shows, and one draws the coin above the widgets. Build joins
 * what the private methods make, and at the end adds a board that takes turns with the first
 * widgets.
 */
using Tallowen.Engine.Art;
using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Run.Trials;

/// <summary>Everything that the engine can show, on one screen: to see at a glance whether it still does.</summary>
public sealed class Gallery : SceneDefinition
{
    private static readonly Source<GalleryModel> Model = new(nameof(GalleryModel));
    /// <summary>
    /// Serves the cells of the list, where Caption belongs to one GalleryRow and not to the
    /// GalleryModel.
    /// </summary>
    private static readonly Source<GalleryRow> Row = new();

    private static readonly Air Show = ShowStage.AirBefore(new Painting("GalleryBackdrop", 1280, 720, static brush => Backdrops.PaintLight(brush, 640)));

    public override string Name => nameof(Gallery);

    public override IEnumerable<SceneObject> Build()
    {
        // One texture in two places: the Portrait camera has it as its target and a picture in
        // Widgets shows it, so it must exist before both.
        var portrait = new RenderTexture("GalleryPortrait", 320, 320);
        yield return new("Stage")
        {
            Components = [new GalleryStage(), new GalleryModel(), new GalleryBoardModel()], Children = [Turntable(), Fountain(), Orbit(), Sign()],
        };

        // The stage, a portrait of the same figure from its other side, and coins that fly over the widgets.
        yield return Eye("Camera", new(0, 1.45f, -5.9f), new(0, -0.1f, 1), new Camera { fieldOfView = 27, air = Show });
        // Looks at the figure from the far side: by z = 0 the line of sight has gone from x -1.2
        // to -0.06 and from y 1.35 to about 1.24.
        yield return Eye("Portrait", new(-1.2f, 1.35f, 1.9f), new(0.6f, -0.06f, -1), new Camera
        {
            fieldOfView = 30, air = Show, target = portrait, depth = -1, background = Color.Hex("#FFB7CE"), showsSky = false,
        });
        // Sees only Layers.Stage, where the coin is. Clearing depth alone leaves the picture
        // beneath, and depth 20 puts it above the canvas of depth 10.
        yield return Eye("Over", new(0, 0, -10), Vector3.UnitZ, new Camera
        {
            fieldOfView = 20, air = Show, mask = 1 << Layers.Stage, clears = CameraClear.Depth, depth = 20,
        });
        yield return new("OverCoin")
        {
            Position = new(2.55f, 1.5f, 0), Layer = Layers.Stage, Components =
            [
                new ModelRenderer { model = Pickups.CoinGold, detail = 1 }, new GallerySpin(),
                new MeshFilterBinder { sourcePath = GalleryBoard.Chosen, targets = [Pickups.CoinGold, Pickups.CoinSilver, Pickups.Diamond] },
            ],
        };
        var (widgets, board) = (Widgets(portrait), GalleryBoard.Build());
        // A copy taken before anything more is hung on: read later, the list would take in the
        // board, which IsShown would then both show and hide, and the Turner, which would vanish
        // with the widgets.
        SceneObject[] first = [.. widgets.Children];
        widgets.Hang(board);
        widgets.Hang(GalleryBoard.Turner());
        // The Turner is in neither list and so stays in both states.
        widgets.Add(new BoolSelector { path = GalleryBoard.IsShown, targets = [board], inverseTargets = first });
        yield return widgets;
    }

    /// <summary>
    /// Only the name "Camera" gets the main tag, so renaming the first one would leave the scene
    /// without a main camera.
    /// </summary>
    private static SceneObject Eye(string name, Vector3 at, Vector3 forward, Camera camera) =>
        new(name) { Tag = name == "Camera" ? Camera.MainTag : "", Position = at, Rotation = Maths.LookRotation(forward), Components = [camera] };

    private static SceneObject Turntable() => new("Turntable")
    {
        Components = [new Skeleton { rig = Person.Bones }, new GalleryPose(), new GallerySpin()],
        Children =
        [
            .. new[] { Heroes.HeadPav, Heroes.BodyPav, Heroes.FeetPav }.Select(part =>
                new SceneObject(part.Name) { Components = [new SkinnedPart { model = part, rig = Person.Bones, detail = 1 }] }),
            new("Hand")
            {
                Position = Person.Bones["handR"], Components = [new BoneNode { bone = "handR" }],
                Children = [new("Gem")
                {
                    // The place is relative to the hand, which BoneNode ties to the bone, so the
                    // gem goes along with the arm.
                    Position = new(0, -0.2f, 0), Scale = new(0.5f), Components = [new ModelRenderer { model = Pickups.Diamond, detail = 1 }],
                }],
            },
        ],
    };

    private static SceneObject Fountain() => new("Fountain")
    {
        Position = new(-1.05f, 0, 0),
        Components =
        [
            new ParticleEffect
            {
                // At 40 a second and lives of 0.8 to 1.2 about 40 are alive, 48 at the utmost, so
                // the limit of 80 is not reached.
                loop = true, rate = 40, most = 80, life = new(0.8f, 1.2f), speed = new(2.2f, 3),
                spread = 14, size = new(0.05f, 0.12f), pull = new(0, -4, 0), spin = 180,
                startColor = Color.Hex("#FFF2A0"), endColor = Color.Hex("#FF7AA800"), adds = true, useRealTime = true,
            },
        ],
    };

    private static SceneObject Orbit() => new("Orbit")
    {
        Components = [new GallerySpin { speed = 200 }],
        Children = [new("Comet")
        {
            // Set off the centre because it is the parent that turns: on the axis the comet would
            // stay in place and draw no trail.
            Position = new(0.9f, 0.25f, 0),
            Components = [new Trail { life = 0.9f, startWidth = 0.12f, startColor = Color.Hex("#7FE0FF"), endColor = Color.Hex("#8A55EE00") }],
        }],
    };

    private static SceneObject Sign() => new("Sign")
    {
        Position = new(0.82f, 0.95f, 0),
        Components =
        [
            new WorldText { text = "潘小风", size = 0.2f },
            new LineRenderer
            {
                points = { new(-0.3f, -0.14f, 0), new(0.3f, -0.14f, 0) }, startWidth = 0.03f,
                endWidth = 0.03f, startColor = Color.Hex("#FFD45E"), endColor = Color.Hex("#FF7A5C"),
            },
        ],
    };

    /// <summary>
    /// Each direct child is built here because a SceneObject holds SceneObjects; widgets inside
    /// another widget are left unbuilt, as the outer Build takes them along.
    /// </summary>
    private static SceneObject Widgets(RenderTexture portrait) => new("Widgets")
    {
        Components = [new Canvas { depth = 10 }, new PointerInput()],
        Children =
        [
            new Label("Title") { Text = "恭喜 <color=red>Go!</color> <quad name=Ui_Tick /> 再跑一回", Size = 72, Ink = Ink.Gold, Place = Place.Top(110, 16) }.Build(),
            new Column("Left")
            {
                Place = Place.At(0, 1, 40, -150, 420, 880), Spacing = 18,
                Children =
                [
                    .. new[] { (Skin.Gold, "开始奔跑"), (Skin.Green, "装备"), (Skin.Blue, "武器"), (Skin.Pink, "消息"), (Skin.Violet, "技能") }.Select(b =>
                        new Button(b.Item2) { Skin = b.Item1, Caption = b.Item2, Place = Place.Center(400, 92) }),
                    new Button("Off") { Caption = "暂未开放", Interactable = false, Place = Place.Center(400, 92) },
                    new Toggle("Music") { Caption = "音乐", IsOn = true, Place = Place.Center(400, 64) },
                    new Slider("Level") { Value = Model.At(m => m.Level), Place = Place.Center(400, 48) },
                ],
            }.Build(),
            new Panel("Right")
            {
                Skin = Skin.Paper, Place = Place.At(1, 1, -40, -150, 480, 700),
                Children =
                [
                    new Label("Count") { Text = Model.At(m => m.RowList.Count, "{0:#,0} 行"), Ink = Ink.Plain, Place = Place.Top(70, 10) },
                    new ListView("Rows")
                    {
                        Items = Model.At(m => m.RowList), CellSize = 84, HasBar = true, Place = Place.Fill(24, 24, 24, 84),
                        Cell = () => new Panel("Row")
                        {
                            Children = [new Label("Caption")
                            {
                                // The cell's factory isn't told which row it makes, so the caption
                                // has to be a binding and not a fixed text.
                                Text = Row.At(r => r.Caption), Ink = Ink.Plain, Size = 34, Align = TextAlign.Left, Place = Place.Fill(20),
                            }],
                        },
                    },
                ],
            }.Build(),
            new Panel("Portrait")
            {
                Skin = Skin.Violet, Place = Place.At(1, 0, -40, 30, 180, 180),
                Children = [new Picture("View") { Texture = portrait, Place = Place.Fill(12, 16, 12, 12) }],
            }.Build(),
            new Dropdown("Quality") { Options = ["清晰", "流畅", "自动"], Place = Place.At(1, 0, -240, 120, 280, 80) }.Build(),
            new InputField("Name") { Placeholder = "你的名字", Place = Place.At(1, 0, -240, 30, 280, 76) }.Build(),
            new Panel("Bar")
            {
                Skin = Skin.Dark, Radius = 18, Place = Place.At(0.5f, 0, 0, 40, 560, 40),
                Children = [new Panel("Fill")
                {
                    // The radius is the bar's 18 less a margin of 5. The fill is fixed: 0.62 of
                    // 560 is 347.2, and less 10 that leaves 337.2.
                    Skin = Skin.Green, Radius = 13, Place = new(Vector2.Zero, new(0.62f, 1), new(0, 0.5f), new(5, 0), new(-10, -10)),
                }],
            }.Build(),
            new Label("Keys") { Text = "1 – 5: 声音", Size = 30, Place = Place.At(0.5f, 0, 0, 90, 500, 50) }.Build(),
        ],
    };
}
