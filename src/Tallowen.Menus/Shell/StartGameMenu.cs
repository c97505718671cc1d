namespace Tallowen.Menus.Shell;

/// <summary>Shows what a screen can do with bindings: a mission, and a figure that comes and goes with the screen.</summary>
public sealed class StartGameMenu : ScreenModel
{
    public Template[] characterPrefabs = [];
    public SceneObject? characterNode;
    public int characterIndex;

    private readonly MissionInfo missionInfo = new();
    private SceneObject? currentCharacter;

    public StartGameMenu()
    {
        PlayCommand = new RelayCommand(static () => { });
        BackCommand = new RelayCommand(static () => ScreenManagerEx.Instance?.ChangeState("MainMenu"));
    }

    public ICommand PlayCommand { get; }

    public ICommand BackCommand { get; }

    protected override void OnBegin() => BindUtility.AddSource(missionInfo, nameof(MissionInfo));

    protected override void OnEnd() => BindUtility.RemoveSource(missionInfo);

    protected override void OnEnter()
    {
        if (characterIndex >= characterPrefabs.Length || characterNode is null) return;
        currentCharacter = characterNode.Hang(characterPrefabs[characterIndex].Build());
        currentCharacter.Position = default;
    }

    protected override void OnExit()
    {
        currentCharacter?.Destroy();
        currentCharacter = null;
    }
}
