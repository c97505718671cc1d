/*
 * Keeps the skill last handed to PopSkillUnlockMessageBox and offers its name, text and icon for
 * binding, as empty strings until one has come.
 */
namespace Tallowen.Menus.Imprint;

/// <summary>Names a skill that has just been learnt.</summary>
public sealed class SkillUnlockViewModel : ScreenModel
{
    private ISkillModel? skillItem;

    /// <summary>It goes by itself.</summary>
    public ICommand ExitCommand { get; } = new RelayCommand(static () => { });

    public string SkillDescName => skillItem?.SkillDescName ?? "";

    public string SkillDescInfo => skillItem?.SkillDescInfo ?? "";

    public string SkillIconName => skillItem?.SkillIconName ?? "";

    public void PopSkillUnlockMessageBox(ISkillModel? skillItem)
    {
        // Null changes nothing: the former skill stays and no change is announced.
        if (skillItem is null) return;
        this.skillItem = skillItem;
        // The three strings are computed from the field, so they must be announced by hand.
        NotifyAllPropertiesChanged();
    }

    /// <summary>Serves all menus.</summary>
    public sealed class Part : IMenuPart
    {
        public IEnumerable<SceneObject> Build() => [new(nameof(SkillUnlockViewModel)) { Components = [new SkillUnlockViewModel()] }];
    }
}
