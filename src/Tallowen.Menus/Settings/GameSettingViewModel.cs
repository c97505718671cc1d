namespace Tallowen.Menus.Settings;

/// <summary>The sound switch, which survives a restart, and the ways to the player's own boxes.</summary>
public sealed class GameSettingViewModel : ScreenModel
{
    public GameSettingViewModel()
    {
        SwitchSoundCommand = new RelayCommand(() =>
        {
            SoundSwitch = !SoundSwitch;
            Confirm();
        });
        PlayerInfoCommand = Box(ScreenStates.PlayerInfoMessageBox);
        AboutUsCommand = Box(ScreenStates.AboutUsMessageBox);
        ExchangeCodeCommand = Box(ScreenStates.ExchangeCodeMessageBox);
        CloseAboutUsCommand = Close(ScreenStates.AboutUsMessageBox);
        CloseCommand = Close(ScreenStates.SettingMessageBox);
    }

    public ICommand SwitchSoundCommand { get; }

    public ICommand PlayerInfoCommand { get; }

    public ICommand AboutUsCommand { get; }

    public ICommand CloseAboutUsCommand { get; }

    public ICommand ExchangeCodeCommand { get; }

    public ICommand CloseCommand { get; }

    public bool SoundSwitch
    {
        get;
        set
        {
            if (!SetProperty(ref field, value)) return;
            GameAudioManager.GetInstance()?.SetSoundSwitch(value);
            SetBoolPreference(GameAudioManager.SwitchKey, value);
            SettingConfig = true;
        }
    }

    /// <summary>The switch was stored once: whatever is written, that stays so.</summary>
    public bool SettingConfig
    {
        get;
        private set
        {
            field = true;
            SetBoolPreference(GameAudioManager.SettingKey, true);
        }
    }

    public string Version => GameDataSet.GetHintText("Version");

    public string PlayerID => PlayerCharacter.Instance.PlayerId;

    public string AboutContext => GameDataSet.GetHintText("AboutContext");

    public string ServiceText => GameDataSet.GetHintText("ServiceTerms");

    public bool IsUseExchageCode => true;

    public static void SetBoolPreference(string key, bool value)
    {
        Preferences.Set(key, value ? 1 : 0);
        Preferences.Save();
    }

    public static bool GetBoolPreference(string key) => Preferences.GetInt(key) != 0;

    protected override void OnBegin() => SoundSwitch = !GetBoolPreference(GameAudioManager.SettingKey) || GetBoolPreference(GameAudioManager.SwitchKey);

    protected override void OnEnter() => NotifyPropertyChanged(nameof(PlayerID));

    private static void Confirm() => GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);

    private static RelayCommand Box(string name) => new(() =>
    {
        Confirm();
        MessageBoxManager.Instance?.Open(name, new());
    });

    private static RelayCommand Close(string name) => new(() =>
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Exit_Click);
        MessageBoxManager.Instance?.Close(name, isCallback: true);
    });
}
