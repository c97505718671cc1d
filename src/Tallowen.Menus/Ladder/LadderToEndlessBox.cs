/*
 * Has no view model of its own: it binds by name to LadderViewModel, so the question and both
 * answers come from there. Stay only closes the box; Go closes it and then pushes the endless
 * screen.
 */
namespace Tallowen.Menus.Ladder;

/// <summary>Asks whether to go and run for the ladder now.</summary>
public sealed class LadderToEndlessBox : StackScreen
{
    private static readonly Source<LadderViewModel> Ladder = new(nameof(LadderViewModel));

    public override string Name => ScreenStates.LadderToEndlessMessageBox;

    public override Widget Build() => Parts.StickerQuestion(
        "ToEndless",
        "去连载",
        "Icon_jiangbei_3",
        Ladder.At(m => m.ToEndlessQuestion),
        Answer("Stay", "再看看", Skin.Pink, Ladder.At(m => m.CloseLadderToEndlessCommand)),
        Answer("Go", "这就去", Skin.Green, Ladder.At(m => m.EnterEndlessBeginCommand)));

    private static Button Answer(string name, string caption, Skin skin, SourcePath click) => Parts.Action(name, caption, skin, click, Place.Center(300, 108));
}
