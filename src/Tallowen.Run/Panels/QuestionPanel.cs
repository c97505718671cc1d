/*
 * Draws the riddle's board, with the question and the cards as two layers in the same place.
 * PutQuestionViewModel opens and closes it by name, and its flags decide what is seen.
 * AnswerSuccess swaps the question for the cards, and SelectFinish then swaps the count of
 * remaining flips for the choice between leaving and buying the rest. Clicks go back through the
 * commands of the bound models.
 */
namespace Tallowen.Run.Panels;

/// <summary>The riddle on its board, and then the cards.</summary>
public sealed class QuestionPanel : StackScreen
{
    private const float CardWidth = 234;

    private static readonly Source<PutQuestionViewModel> Riddle = new(PutQuestionViewModel.SourceName);
    /// <summary>
    /// Has no name, unlike Riddle: it is used only inside AnswerCell, for the item that the cell
    /// shows. Card serves CardCell in the same way.
    /// </summary>
    private static readonly Source<AnswerItemModel> Answer = new();
    private static readonly Source<QuestionRewardModel> Card = new();

    /// <summary>
    /// The key by which PutQuestionViewModel opens and closes the board; the two must stay the
    /// same.
    /// </summary>
    public override string Name => ScreenStates.QuestionMessagebox;

    public override IReadOnlyList<string> Scenes => [ScreenStack.Run];

    public override Widget Build() => new Panel("Riddle")
    {
        Children =
        [
            Parts.Shade(),
            new Panel("Board")
            {
                Place = Place.Center(1320, 770, y: -10), Components = [new SlideIn { from = new(0, 500), seconds = 0.4f }],
                Children =
                [
                    new Picture("Paper") { Sprite = "Run_Board" },
                    new Panel("Header")
                    {
                        Skin = Skin.Violet, Radius = 36, Place = Place.Center(480, 84, y: 348),
                        Children = [new Label("Title") { Text = Riddle.At(m => m.HeadLine), Size = 45, Place = Place.Fill(10, 8, 10, 2) }],
                    },
                    new Picture("LeftLamp")
                    {
                        Sprite = "Ui_LampOn", Place = Place.Center(168, 190, -640, 280),
                    }, new Picture("RightLamp") { Sprite = "Ui_LampOn", Place = Place.Center(168, 190, 640, 280) },
                    Question(), Cards(),
                ],
            },
        ],
    };

    /// <summary>
    /// Goes through the service like any other riddle, so the board opens only when one comes back.
    /// With the empty action nothing follows on closing.
    /// </summary>
    public override void Try() => PutQuestionViewModel.Instance?.EnterQuestionBoard(static () => { });

    /// <summary>
    /// Stays until a right answer has been shown for its time, or a wrong one has closed the board.
    /// The grid holds two by two cells exactly: 2 × 540 + 30 = 1110 wide and 2 × 138 + 30 = 306
    /// high.
    /// </summary>
    private static Panel Question() => new("Question")
    {
        Visible = Riddle.At(m => m.AnswerSuccess).Is(false),
        Children =
        [
            new Picture("Slip") { Sprite = "icon_skill_15", Place = Place.Center(210, 210, -460, 180) },
            new Label("Text")
            {
                Text = Riddle.At(m => m.Description), Size = 72, Ink = Ink.Plain, Wraps = true, Place = Place.Center(900, 180, 80, 185),
            },
            new Grid("Answers")
            {
                Items = Riddle.At(m => m.AnswerItems), Cell = AnswerCell, CellSize = new(540, 138), Spacing = 30,
                Place = Place.Center(1110, 306, y: -95),
            },
        ],
    };

    /// <summary>
    /// The colour follows ItemState: blue before the choice, then green or pink on the chosen
    /// answer alone, as Choose sets the others to None.
    /// </summary>
    private static Widget AnswerCell() => new Button("Answer")
    {
        Skin = Answer.At(m => m.ItemState).As(static state => state switch
        {
            AnswerState.Correct => Skin.Green, AnswerState.Error => Skin.Pink, _ => Skin.Blue,
        }),
        Radius = 42, Click = Answer.At(m => m.SelectedCommand), Place = Place.Center(540, 138),
        Children =
        [
            new Panel("Letter")
            {
                Skin = Skin.Paper, Radius = 27, Place = Place.At(0, 0.5f, 24, 6, 84, 84),
                Children = [new Label("Flag") { Text = Answer.At(m => m.AnswerFlag), Size = 54, Ink = Ink.Plain, Place = Place.Fill(0, 4) }],
            },
            new Label("Text")
            {
                Text = Answer.At(m => m.Description), Size = 50, Place = Place.Fill(118, 10, 24), Components = [new TextFit { fitsWidth = true }],
            },
        ],
    };

    /// <summary>
    /// Remain and Choice read SelectFinish in opposite senses, so one gives way to the other. The
    /// button for the rest turns grey and stops taking clicks together, since its skin and
    /// Interactable both follow CanGetAll.
    /// </summary>
    private static Panel Cards() => new("Cards")
    {
        Visible = Riddle.At(m => m.AnswerSuccess),
        Children =
        [
            new Row("Row")
            {
                // Four cards take 4 × 234 + 3 × 42 = 1062 of the 1160; five would take 1338, more
                // than the row is wide.
                Items = Riddle.At(m => m.RewardItemList), Cell = CardCell, CellSize = new(CardWidth, 399), Spacing = 42, Align = 0.5f,
                Place = Place.Center(1160, 399, y: 58),
            },
            new Label("Remain")
            {
                Text = Riddle.At(m => m.RemainCountDesc), Size = 60, Place = Place.Center(700, 84, y: -226),
                Visible = Riddle.At(m => m.SelectFinish).Is(false),
            },
            new Panel("Choice")
            {
                Visible = Riddle.At(m => m.SelectFinish),
                Children =
                [
                    Parts.Action("Enough", "够了", Skin.Blue, Riddle.At(m => m.ExitCommand), Place.Center(240, 108, -170, -232)),
                    new Button("All")
                    {
                        Skin = Riddle.At(m => m.CanGetAll).As(static can => can ? Skin.Gold : Skin.Grey),
                        Radius = 51, Caption = Riddle.At(m => m.PaymentFormat), CaptionSize = 60,
                        Click = Riddle.At(m => m.GetAllCommand), Interactable = Riddle.At(m => m.CanGetAll), Place = Place.Center(510, 132, 244, -230),
                    },
                ],
            },
        ],
    };

    /// <summary>
    /// Begins with its back showing: Front is hidden, and CardTurn follows IsHiddeMask, which is
    /// true when the face is to be up. The plate depends on the count, so 250 gives Card_A. The
    /// button itself isn't locked after a click; Claim refuses a card that was taken.
    /// </summary>
    private static Widget CardCell() => new Button("Card")
    {
        Click = Card.At(m => m.ClickCommand), Place = Place.Center(CardWidth, 399),
        Components = [new CardTurn { isOpen = Card.At(m => m.IsHiddeMask) }, Parts.FliesToCounter()],
        Children =
        [
            new Picture("Back") { Sprite = "Run_CardBack" },
            new Panel("Front")
            {
                Visible = false,
                Children =
                [
                    new Picture("Rays")
                    {
                        // Bound to FreeSelected and not to IsHiddeMask, as the foot is: ShowAll
                        // turns all the cards in the end, and these marks show which are his.
                        Sprite = "Ui_Rays", Place = Place.Center(520, 520),
                        Visible = Card.At(m => m.RewardItemState).Is(QuestionRewardModel.RewardState.FreeSelected),
                    },
                    new Picture("Plate") { Sprite = Card.At(m => m.CardName) },
                    new Picture("Icon") { Sprite = Card.At(m => m.HeapIcon), Place = Place.At(0.5f, 1, 0, -42, 200, 200) },
                    new Label("Amount") { Text = Card.At(m => m.Count, "×{0}"), Size = 57, Place = Place.At(0.5f, 1, 0, -244, 220, 72) },
                    new Panel("Foot")
                    {
                        Visible = Card.At(m => m.RewardItemState).Is(QuestionRewardModel.RewardState.FreeSelected),
                        Place = Place.At(0.5f, 0, 0, 17, 198, 63),
                        Children = [Parts.Owned("到手")],
                    },
                ],
            },
        ],
    };
}
