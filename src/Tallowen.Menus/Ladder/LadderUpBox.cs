/*
 * Builds the window that shows the medal left, an arrow, the medal reached and the rewards, all
 * read from LadderGroupUpViewModel. The button only sends the claim to the server; the window goes
 * when the reply reaches OnClaimed, not at the press.
 */
using Tallowen.Data.Saves;

namespace Tallowen.Menus.Ladder;

/// <summary>The medal that was left, the one that was reached, and what that pays. Taking it is the only way out.</summary>
public sealed class LadderUpBox : ScreenDefinition<LadderGroupUpViewModel>
{
    public override string Name => ScreenStates.LadderUpMessageBox;

    /// <summary>Lets the player climb a step, so that there is something to take.</summary>
    public override void Try()
    {
        // Does not open the box itself. The request below leads to OnState in the view model,
        // which queues the box only if the two groups in the reply differ, so the step has to
        // change before the question is sent.
        DatabaseService.Instance.FindPlayer().CurrentLadderGroup++;
        ClientService.Instance.ServerService?.GetLadderGroupUpState();
    }

    /// <summary>
    /// The rewards stand in one column: the grid is 165 wide, and a second cell of 150 would need
    /// 315. Its height of 330 takes two cells with 15 between them, also 315.
    /// </summary>
    public override Widget Build() => new Panel("LadderUp")
    {
        Children =
        [
            Parts.Shade(),
            new Picture("Confetti") { Sprite = "Ui_Confetti", Place = Place.Center(1050, 1050, y: 115), Components = [new Pop { onAppear = true }] },
            Parts.Window(
                "Window",
                "升座了",
                Place.Center(1020, 666),
                new Picture("LastMedal") { Sprite = Model.At(m => m.LastLadderIcon), Place = Place.UpperLeft(36, 66, 225, 225) },
                new Label("LastName") { Text = Model.At(m => m.LastLadderName), Size = 42, Ink = Ink.Plain, Place = Place.UpperLeft(36, 279, 225, 60) },
                new Picture("Arrow") { Sprite = "Ui_Next", Place = Place.UpperLeft(279, 138, 96, 96) },
                new Picture("Medal")
                {
                    Sprite = Model.At(m => m.CurrentLadderIcon),
                    Place = Place.UpperLeft(351, -24, 435, 435), Components = [new Pop { onAppear = true }],
                },
                new Label("Name") { Text = Model.At(m => m.CurrentLadderName), Size = 69, Ink = Ink.Gold, Place = Place.UpperLeft(351, 306, 435, 93) },
                new Grid("Rewards")
                {
                    Items = Model.At(m => m.RewardItemList), Cell = static () => Parts.RewardCell(150),
                    CellSize = new(150, 150), Spacing = 15, Place = Place.UpperLeft(798, 36, 165, 330),
                },
                Parts.MainButton("Claim", "收下", Place.At(0.5f, 0, 0, 6, 390, 135), Model.At(m => m.GetLadderMissionRewardCommand))),
        ],
    };
}
