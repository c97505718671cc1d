/*
 * Builds a one-button notice; the button runs CloseCommand, which closes the box under the same
 * name as here.
 */
namespace Tallowen.Menus.Imprint;

/// <summary>Says that weapons can be written on.</summary>
public sealed class RunesBox : ScreenDefinition<RunesViewModel>
{
    public override string Name => ScreenStates.WeaponRunesMessageBox;

    public override Widget Build() => Parts.Question(
        "Box", "刻字", "兵器能刻字了", Parts.SmallButton("Confirm", "知道了", Skin.Green, Model.At(m => m.CloseCommand)));
}
