namespace Tallowen.Menus.Guide;

/// <summary>Which widgets of which screens the guide points at. They are marked when their screen is first opened.</summary>
public static class GuideTargets
{
    private static readonly Source<MainMenuViewModel> Hub = new(nameof(MainMenuViewModel));
    private static readonly Source<LevelBeginViewModel> Ticket = new(nameof(LevelBeginViewModel));
    private static readonly Source<StatisticViewModel> Result = new(nameof(StatisticViewModel));
    private static readonly Source<RoleViewModel> Role = new(nameof(RoleViewModel));
    private static readonly Source<WeaponViewModel> Weapon = new(nameof(WeaponViewModel));
    private static readonly Source<ChoosePetViewModel> Kennel = new("PetViewModel");
    private static readonly Source<SortPetViewModel> Line = new(nameof(SortPetViewModel));
    private static readonly Source<PlayerCharacter> Player = new(PlayerCharacter.BindingName);
    private static readonly Source<LevelNodeInfo> Level = new();
    private static readonly Source<PetItemModel> Pet = new();

    private static readonly Target[] All =
    [
        new(ScreenStates.MainMenuPanel, "ChallengeButton", static () => new()
        {
            stage = GuideStageType.ChallengeLevel1, step = GuideStepType.PlayIntroduce, onlyContent = true, disableTutorialView = true,
        }),
        Button(
            ScreenStates.MainMenuPanel, "ChallengeButton", GuideStageType.ChallengeLevel1,
            GuideStepType.ChallengeButton, Hub.At(m => m.ClickChallengeButton)),
        Button(
            ScreenStates.StoryModeBeginMessageBox, "StartLevel", GuideStageType.ChallengeLevel1,
            GuideStepType.LevelNodePanel, Ticket.At(m => m.LevelBeginButton)),
        new(StatisticScreen.PanelName, "Back", static () => new()
        {
            stage = GuideStageType.ChallengeLevel1, step = GuideStepType.ContinueChallenge, valuePath = Result.At(m => m.ClickMainMenuButton),
            extraConditionPath = Result.At(m => m.IsSuccess).As(static isWon => isWon ? 1 : 0),
        }) { Hides = "OtherWays" },
        Button(ScreenStates.MainMenuPanel, "CharacterButton", GuideStageType.CharacterPanel, GuideStepType.CharacterButton, Hub.At(m => m.ClickRoleButton)),
        Button(ScreenStates.RolePanel, "Upgrade", GuideStageType.CharacterPanel, GuideStepType.LevelUpButton, Role.At(m => m.UpgradeButton)),
        Button(ScreenStates.RolePanel, "Back", GuideStageType.CharacterPanel, GuideStepType.ExitCharacterPanel, Role.At(m => m.ExitButton)),
        Button(ScreenStates.MainMenuPanel, "WeaponButton", GuideStageType.WeaponPanel, GuideStepType.WeaponButton, Hub.At(m => m.ClickWeaponButton)),
        Button(ScreenStates.WeaponPanel, "Upgrade", GuideStageType.WeaponPanel, GuideStepType.WeaponUpgradeButton, Weapon.At(m => m.UpgradeButton)),
        Button(ScreenStates.WeaponPanel, "Back", GuideStageType.WeaponPanel, GuideStepType.ExitWeaponPanel, Weapon.At(m => m.ExitButton)),
        Button(
            ScreenStates.MainMenuPanel, "ChallengeButton", GuideStageType.ChallengeLevel2,
            GuideStepType.ChallengeButton, Hub.At(m => m.ClickChallengeButton)),
        Feature(
            ScreenStates.MainMenuPanel, "BoxButton", ConditionTutorialStage.OpenFreeTimeBox,
            GuideStepType.OpenTimeBox, Hub.At(m => m.ClickTimeBoxButton), Hub.At(m => m.UnlockLevels)),
        Feature(ScreenStates.MainMenuPanel, "PetButton", ConditionTutorialStage.Pet, GuideStepType.EnterPetPanel, Hub.At(m => m.ClickPetButton)),
        Feature(ScreenStates.PetPanel, "Adopt", ConditionTutorialStage.Pet, GuideStepType.BuyPet, Kennel.At(m => m.ClickBuyButton)),

        // Whoever left before he took his pet along is led there again; whoever has just adopted it is there already.
        Feature(
            ScreenStates.MainMenuPanel, "PetButton", ConditionTutorialStage.UnlockPet,
            GuideStepType.EnterPetPanel, Hub.At(m => m.ClickPetButton), Hub.At(m => m.IdlePets)),
        new(ScreenStates.PetPanel, "SortPets", static () => new()
        {
            isConditionTutorial = true, conditionStage = ConditionTutorialStage.UnlockPet, step = GuideStepType.EnterPetPanel, CurrentValue = 1,
            extraConditionPath = Kennel.At(m => m.IdlePets), conditioncCheck = TutorialItemBinder.ConditionCheck.GreaterEqual,
        }),
        Feature(ScreenStates.PetPanel, "SortPets", ConditionTutorialStage.UnlockPet, GuideStepType.EquipPetPanel, Kennel.At(m => m.ClickEquipButton)),
        Feature(ScreenStates.SortPetMessageBox, "Done", ConditionTutorialStage.UnlockPet, GuideStepType.ExitEquipPetPanel, Line.At(m => m.ClickExitButton)),
        Feature(
            ScreenStates.MainMenuPanel, "WeaponButton", ConditionTutorialStage.Evolve,
            GuideStepType.WeaponButton, Hub.At(m => m.ClickWeaponButton), Hub.At(m => m.UnlockLevels)),
        Feature(ScreenStates.WeaponPanel, "Evolve", ConditionTutorialStage.Evolve, GuideStepType.EvolveButton, Weapon.At(m => m.EvolveButton)),
        Feature(
            ScreenStates.MainMenuPanel, "EndlessButton", ConditionTutorialStage.EndlessMode,
            GuideStepType.EndlessButton, Hub.At(m => m.ClickEndlessButton), Player.At(m => m.Stamina)),
    ];

    internal static IEnumerable<(string Screen, string Widget)> Places => All.Select(static target => (target.Screen, target.Widget));

    /// <summary>For the button of an episode on the map.</summary>
    public static TutorialItemBinder Episode(GuideStageType stage, GuideStepType step) => new()
    {
        stage = stage, step = step, valuePath = Level.At(m => m.ClickNodeButton), extraConditionPath = Level.At(m => m.NodeId),
    };

    /// <summary>For each pet on the shelf; one that lives here can be called.</summary>
    public static TutorialItemBinder ShelfPet() => new()
    {
        isConditionTutorial = true, conditionStage = ConditionTutorialStage.UnlockPet,
        step = GuideStepType.EquipPet, valuePath = Pet.At(m => m.ClickSelectButton),
        extraConditionPath = Pet.At(m => m.IsOwnItem).As(static isOwned => isOwned ? 1 : 0),
    };

    internal static bool Has(ConditionTutorialStage feature, GuideStepType step) =>
        All.Select(static target => target.Make()).Append(ShelfPet()).Any(mark => (mark.conditionStage, mark.step) == (feature, step));

    /// <summary>Marks the widgets of screens that were just made.</summary>
    internal static void Attach()
    {
        if (NewScreens.Instance.Since < Clock.Frame - 1 || ScreenManagerEx.Instance is not { } screens) return;
        foreach (var target in All)
        {
            if (screens.GetPanel(target.Screen) is not { Children.Count: > 0 } panel || Named(panel, target.Widget) is not { } widget) continue;
            if (HasMark(widget, target)) continue;
            var mark = target.Make();
            if (target.Hides is { } other) mark.falseTargets = [Named(panel, other)!];
            widget.Add(mark);
        }
    }

    private static Target Button(string screen, string widget, GuideStageType stage, GuideStepType step, SourcePath value) =>
        new(screen, widget, () => new() { stage = stage, step = step, valuePath = value });

    /// <param name="from">Counts what the player needs before; its step says how much.</param>
    private static Target Feature(string screen, string widget, ConditionTutorialStage feature, GuideStepType step, SourcePath value, SourcePath? from =
        null) => new(screen, widget, () => new()
    {
        isConditionTutorial = true, conditionStage = feature, step = step, valuePath = value,
        extraConditionPath = from, conditioncCheck = TutorialItemBinder.ConditionCheck.GreaterEqual,
    });

    private static bool HasMark(SceneObject widget, Target target)
    {
        var wanted = target.Make();
        foreach (var component in widget.Components)
            if (component is TutorialItemBinder mark && (mark.stage, mark.conditionStage, mark.step) == (wanted.stage, wanted.conditionStage, wanted.step))
                return true;
        return false;
    }

    internal static SceneObject? Named(SceneObject at, string name)
    {
        if (at.Name == name) return at;
        foreach (var child in at.Children)
            if (Named(child, name) is { } found) return found;
        return null;
    }

    private sealed record Target(string Screen, string Widget, Func<TutorialItemBinder> Make)
    {
        /// <summary>Gone while he points: what looks as if it could be pressed.</summary>
        public string? Hides { get; init; }
    }
}
