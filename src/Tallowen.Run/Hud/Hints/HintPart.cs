/*
 * Builds the on-screen lessons and the tutorial objects of a run. Build hangs two panels below the
 * hud's Screen, fades what lies in their way and returns the objects that drive them. The lessons
 * aren't switched by hand: their visibility and text are bound to InputGuiderHint, so changing its
 * properties is enough. The item card differs; it starts hidden and is reached through
 * GameGUIInstance.itemHint.
 */
namespace Tallowen.Run.Hud.Hints;

/// <summary>The lessons of a run: a slip with the text and the key, and arrows over the road that run where the gesture goes.</summary>
public sealed class HintPart : IRunPart
{
    private const float OpeningAt = RunScene.StartAt + 3;

    /// <summary>
    /// Binds by name, so the panels can be built before the InputGuiderHint that Build returns has
    /// registered itself in OnCreate.
    /// </summary>
    private static readonly Source<InputGuiderHint> Hint = new(InputGuiderHint.BindName);

    // Everything here moves in real time: the run stands still.
    private static readonly AnimatorController Running = new(new AnimatorLayer(
        "Arrows", new AnimatorState("Run", new(
            "0.9 loop\nFirst a 0:-1 .15:0 .5:0 .8:-1\nSecond a 0:-1 .15:-1 .3:0 .65:0 .9:-1\nThird a 0:-1 .3:-1 .45:0 .8:0 1:-1", "HintArrows"))));

    public IEnumerable<SceneObject> Build(RunPlan run)
    {
        // Screen and GameGUIInstance must already be in the hud, or Build throws; the places given
        // to MakeRoom may be missing.
        var screen = run.Hud.Find("Screen")!;
        screen.Hang(Lessons().Build());
        run.Hud.Get<GameGUIInstance>()!.itemHint = screen.Hang(ItemHint().Build());

        // They make room for the text and the road.
        MakeRoom(screen.Find("Top/Subject/Task"), Hint.At(m => m.AsksForKey));
        // HidesButtons stays false for a skill or weapon hint, so the powers remain visible when
        // the lesson is about them.
        MakeRoom(screen.Find("Powers"), Hint.At(m => m.HidesButtons));

        // An endless run gets no opening zone; any other gets one 3 units past StartAt.
        return
        [
            new("Tutorial") { Components = [new InputGuiderHint(), new TutorialManager { delayTime = 2, itemPrefabConfig = ItemHints.All }] },
            .. run.IsEndless
                ? Array.Empty<SceneObject>()
                : [RoadParts.Zone(new(0, 5, OpeningAt), new(16, 15, 1), new TutorialZone { triggerType = TutorialTrigger.GameBegin, isForAll = true })],
        ];
    }

    private static void MakeRoom(SceneObject? other, SourcePath<bool> isHidden)
    {
        if (other is null) return;
        // An existing Group is reused. The binder only moves alpha, to 0 while the condition holds
        // and to 1 otherwise; it doesn't deactivate the object.
        var group = other.Get<Group>() ?? other.Add(new Group());
        other.Add(new CustomizedBinder { target = group, configs = [new(isHidden.As(static isHidden => isHidden ? 0f : 1f), nameof(Group.Alpha))] });
    }

    /// <summary>
    /// The signs point up, so a tilt of 180 is down, 90 left and -90 right. The keys share one spot
    /// at the right edge, so one gesture should be asked for at a time, as ShowSwipe does. The text
    /// leaves 170 free there, enough for a key of 132 and its margin of 12.
    /// </summary>
    private static Panel Lessons() => new("Lessons")
    {
        Children =
        [
            Arrows("ArrowsUp", Hint.At(m => m.EnableUpHint), 0, 0, 60), Arrows("ArrowsDown", Hint.At(m => m.EnableDownHint), 180, 0, 0),
            Arrows("ArrowsLeft", Hint.At(m => m.EnableLeftHint), 90, -330, -210), Arrows("ArrowsRight", Hint.At(m => m.EnableRightHint), -90, 330, -210),
            new Panel("Lesson")
            {
                Skin = Skin.Cream, Radius = 42, Place = Place.At(0.5f, 1, 0, -132, 1020, 132),
                Visible = Hint.At(m => m.AsksForKey), Components = [new SlideIn { from = new(0, 90) }],
                Children =
                [
                    new Label("Text") { Text = Hint.At(m => m.HintDesc), Size = 51, Ink = Ink.Plain, Place = Place.Fill(36, 6, 170, 0) },
                    Key(Hint.At(m => m.EnableUpHint), 0),
                    Key(Hint.At(m => m.EnableDownHint), 180),
                    Key(Hint.At(m => m.EnableLeftHint), 90),
                    Key(Hint.At(m => m.EnableRightHint), -90),
                    new Panel("SkillKey")
                    {
                        Skin = Skin.Gold, Radius = 30, Place = Place.At(1, 0.5f, -12, 3, 132, 132), Visible = Hint.At(m => m.EnableSkillHint),
                        Children = [new Label("Letter") { Text = "E", Size = 84, Place = Place.Fill(0, 10, 0, 0) }],
                    },
                ],
            },

            // Below his feet: the road ahead stays in view.
            new Panel("Notice")
            {
                Skin = Skin.Cream, Radius = 36, Place = Place.At(0.5f, 0, 0, 24, 840, 84),
                Visible = Hint.At(m => m.OnlyTells), Components = [new SlideIn { from = new(0, -90), seconds = 0.2f }],
                Children = [new Label("Text") { Text = Hint.At(m => m.HintDesc), Size = 42, Ink = Ink.Plain, Place = Place.Fill(30, 6, 30, 0) }],
            },
        ],
    };

    /// <summary>
    /// The clear picture can't be seen but still takes the touch for the ItemHintCard on it.
    /// </summary>
    private static Panel ItemHint() => new("ItemHint")
    {
        Visible = false,
        Children =
        [
            new Picture("Touch") { Color = Color.Clear, TakesPointer = true, Components = [new ItemHintCard()] },
            new Panel("Card")
            {
                Skin = Skin.Cream, Radius = 42, Place = Place.At(0.5f, 0, 0, 60, 1170, 290), Components = [new SlideIn { from = new(0, -90) }],
                Children =
                [
                    new Label("Text") { Size = 48, Ink = Ink.Plain, Wraps = true, Place = Place.Fill(42, 66, 42, 12) },
                    new Label("Next")
                    {
                        Text = "点一下，接着跑", Size = 39, Ink = Ink.Plain, Place = Place.Bottom(54, 15), Components = [new Breathe { amount = 0.03f }],
                    },
                ],
            },
        ],
    };

    private static Panel Key(SourcePath visible, float tilt) => new("Key")
    {
        Skin = Skin.Gold, Radius = 30, Place = Place.At(1, 0.5f, -12, 3, 132, 132), Visible = visible,
        Children = [new Picture("Sign") { Sprite = "Ui_ArrowUp", Tilt = tilt, Place = Place.Center(78, 78, y: 4) }],
    };

    /// <summary>
    /// Its children carry the names that the animation in Running addresses; rename them in both
    /// places.
    /// </summary>
    private static Panel Arrows(string name, SourcePath visible, float tilt, float x, float y) => new(name)
    {
        Place = Place.Center(210, 330, x, y), Tilt = tilt, Visible = visible, Components = [new Animator { controller = Running, useRealTime = true }],
        Children = [Arrow("First", 0), Arrow("Second", 1), Arrow("Third", 2)],
    };

    /// <summary>
    /// Each sign starts 96 above the last and is 24 narrower: the third is 126 wide and reaches
    /// from 192 to 312, inside the 330 of its frame.
    /// </summary>
    private static Panel Arrow(string name, int index) => new(name)
    {
        Components = [new Group()],
        Children = [new Picture("Sign") { Sprite = "Ui_Chevron", Place = Place.At(0.5f, 0, 0, index * 96, 174 - (index * 24), 120) }],
    };
}
