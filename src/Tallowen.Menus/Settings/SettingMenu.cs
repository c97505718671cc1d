namespace Tallowen.Menus.Settings;

/// <summary>The volumes of music and effects, in steps.</summary>
public sealed class SettingMenu : ScreenModel
{
    public float volumeStep = 0.1f;

    public SettingMenu()
    {
        MusicVolumeIncrease = Step(() => MusicVolume = Changed(MusicVolume, volumeStep));
        MusicVolumeDecrease = Step(() => MusicVolume = Changed(MusicVolume, -volumeStep));
        EffectsVolumeIncrease = Step(() => EffectsVolume = Changed(EffectsVolume, volumeStep));
        EffectsVolumeDecrease = Step(() => EffectsVolume = Changed(EffectsVolume, -volumeStep));
        BackCommand = new RelayCommand(static () => ScreenManagerEx.Instance?.PopState());
    }

    public ICommand MusicVolumeIncrease { get; }

    public ICommand MusicVolumeDecrease { get; }

    public ICommand EffectsVolumeIncrease { get; }

    public ICommand EffectsVolumeDecrease { get; }

    public ICommand BackCommand { get; }

    public float MusicVolume { get; set => SetProperty(ref field, value); } = GameAudioManager.LevelOf(GameAudioManager.MusicKey);

    public float EffectsVolume { get; set => SetProperty(ref field, value); } = GameAudioManager.LevelOf(GameAudioManager.EffectsKey);

    /// <summary>Without sound there is nothing to adjust.</summary>
    public bool EnableSound { get; set => SetProperty(ref field, value); } = true;

    public string UserName { get; set => SetProperty(ref field, value); } = "";

    protected override void OnBegin()
    {
        if (Scene.Find<GameSettingViewModel>() is not { } settings) return;
        EnableSound = settings.SoundSwitch;
        Follow(settings, nameof(settings.PropertyChanged), OnSwitched);
    }

    private static float Changed(float volume, float step) => Maths.Clamp01(volume + step);

    private RelayCommand Step(Action change) => new(
        () =>
        {
            change();
            GameAudioManager.GetInstance()?.SetLevels(MusicVolume, EffectsVolume);
            GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        },
        () => EnableSound);

    private void OnSwitched(object sender, string? property)
    {
        if (sender is not GameSettingViewModel settings) return;
        EnableSound = settings.SoundSwitch;
        NotifyAllPropertiesChanged();
    }

    /// <summary>Beside the settings box, which shows both models.</summary>
    public sealed class Part : IMenuPart
    {
        public int Order => 10;

        public IEnumerable<SceneObject> Build() => [new(nameof(SettingMenu)) { Components = [new SettingMenu()] }];
    }
}
