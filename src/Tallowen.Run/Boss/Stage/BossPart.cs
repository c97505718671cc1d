namespace Tallowen.Run.Boss.Stage;

/// <summary>Brings into a run what a boss needs: who leads the battle, its camera, the bar of his life and what he says.</summary>
public sealed class BossPart : IRunPart
{
    private static readonly Source<BossBattleController> Battle = new(BossBattleController.SourceName);
    private static readonly Color Life = Color.Hex("#FF4A86"), Lost = Color.Hex("#3B2463C8");

    public IEnumerable<SceneObject> Build(RunPlan run)
    {
        if (run.BossTypes.Count == 0) yield break;
        var eye = new Camera { fieldOfView = 50 };
        SceneObject seat = new("Seat") { Position = new(1.7f, 2.3f, -3.4f), Angles = new(2, -9, 0) }, view = new("View") { Components = [eye] };
        SceneObject node = new("Node") { Children = [view] }, pivot = new("Pivot") { Children = [node, seat] };
        run.Hud.Find("Screen")!.Hang(Bar().Build());
        run.Hud.Find("Screen")!.Hang(Speech().Build());
        var battle = new BossBattleController
        {
            colors = [Life], bgColors = [Lost], cameraPivot = pivot, cameraNode = node, targetPivot = seat,
            cameraInstance = eye, offsetPrepare = new(0, 0, -13), offsetToEnemy = new(0, 0, -6),
            offsetToPlayer = new(0, 0, 0), offset = new(0, 1.6f, -4.5f), rotation = Maths.Rotation(8, 0, 0),

            // As long as his last words stand there.
            delayExitDuration = 5,

            // He bows, and then there is time to read what the winner says.
            victoryDuration = 5,
        };
        if (BossFigures.Of(run.BossTypes[0]) is { } first)
        {
            battle.Announce(first);
            if (run.Hud.Find("Screen/Top/Subject") is { } subject && subject.Find("Way/Goal") is { } end) LeadToHim(end, subject.Find("NearGoal")!, first);
        }

        yield return new SceneObject("BossBattle") { Components = [battle], Children = [pivot] };
    }

    /// <summary>The way on the screen ends at him, not at the last page.</summary>
    private static void LeadToHim(SceneObject end, SceneObject nearEnd, BossFigures boss)
    {
        end.Get<ImageGraphic>()!.Sprite = Sprite.Find(boss.Icon);
        nearEnd.Get<TextGraphic>()!.Text = $"{boss.Name}就在前面！";
    }

    private static Panel Bar() => new("BossLife")
    {
        Visible = Battle.At(m => m.EnableBossHP),
        Place = Place.At(0.5f, 1, -80, -34, 720, 54),
        Components = [new SlideIn { from = new(0, 160), seconds = 0.4f }],
        Children =
        [
            Strip("Back", Battle.At(m => m.BgColor)),
            Strip("Late", Color.Hex("#FFC0D8"), new BossLifeStrip { path = Battle.At(m => m.HpFillAmount), delay = 0.4f, seconds = 0.4f }),
            Strip("Life", Battle.At(m => m.HpColor), new BossLifeStrip { path = Battle.At(m => m.HpFillAmount), seconds = 0.15f }),
            new Label("Name") { Text = Battle.At(m => m.BossName), Size = 42, Align = TextAlign.Right, Place = Place.Fill(90, 0, 34, 0) },
            new Picture("Sticker") { Sprite = Battle.At(m => m.BossIcon), Place = Place.At(0, 0.5f, -62, -12, 150, 150) },
        ],
    };

    /// <summary>It begins beside his face: the last of his life must be seen.</summary>
    private static Panel Strip(string name, Bound<Color> color, params Component[] parts) => new(name + "Room")
    {
        Place = Place.Fill(70),
        Children = [new Picture(name)
        {
            Sprite = FightPictures.Plate.Name, KeepsAspect = false, Color = color, Place = Place.Fill(2, 2, 2, 2),
            Components = parts.Length == 0 ? [] : [new BarControl { Value = 1 }, .. parts],
        }],
    };

    /// <summary>His first words, over the empty road.</summary>
    private static Panel Speech() => new("BossWords")
    {
        Visible = Battle.At(m => m.EnableBossHint),
        Skin = Skin.Cream,
        Radius = 36,
        Place = Place.At(0.5f, 0.5f, 0, 210, 960, 236),
        Components = [new SlideIn { from = new(0, 120), seconds = 0.35f }],
        Children =
        [
            new Label("Name") { Text = Battle.At(m => m.BossName), Size = 66, Ink = Ink.Gold, Place = Place.Top(84, 10) },
            new Label("Words") { Text = Battle.At(m => m.Words), Size = 45, Ink = Ink.Plain, Place = Place.Bottom(80, 60) },

            // Its button leaves the screen now.
            new Label("NoSkill")
            {
                Text = "在名角面前，绝活使不上。", Size = 38, Ink = Ink.Red, Place = Place.Bottom(50, 14), Visible = Battle.At(m => m.IsBeaten).Is(false),
            },
        ],
    };
}
