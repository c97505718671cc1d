/*
 * Wraps the skill description from the base class in a colour tag chosen by the effect state.
 */
namespace Tallowen.Client.Items;

/// <summary>An ability that a rune gives; its colour tells whether the player has it.</summary>
public sealed class RunesEffectModel : AbilitySkillModel
{
    private const string OwnEffectColor = "#FDFF3DFF";
    private const string NextEffectColor = "#52FFC0FF";

    private RunesEffectState effectState;

    /// <summary>
    /// Writes the field directly, so construction raises no change notice.
    /// </summary>
    public RunesEffectModel(AbilitySkillInfoItemData? data, RunesEffectState state)
        : base(data) => effectState = state;

    public RunesEffectState EffectState
    {
        get => effectState;
        set
        {
            // The coloured text is computed from the state and has no setter, so its change must
            // be announced here.
            if (SetProperty(ref effectState, value)) NotifyPropertyChanged(nameof(ColoredSkillDescInfo));
        }
    }

    /// <summary>
    /// Locked falls to the last arm and stays untagged.
    /// </summary>
    public string ColoredSkillDescInfo => EffectState switch
    {
        RunesEffectState.CurrentOwn => $"<color={OwnEffectColor}>{SkillDescInfo}</color>",
        RunesEffectState.NextEffect => $"<color={NextEffectColor}>{SkillDescInfo}</color>",
        _ => SkillDescInfo,
    };
}
