using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Hud.Hints;

/// <summary>Which gesture the player is asked for, and why.</summary>
public sealed class InputGuiderHint : BindableComponent
{
    public const string BindName = nameof(InputGuiderHint);

    public static InputGuiderHint? Instance => Scene.Find<InputGuiderHint>();

    public bool EnableLeftHint { get; set => SetAsking(ref field, value); }

    public bool EnableRightHint { get; set => SetAsking(ref field, value); }

    public bool EnableUpHint { get; set => SetAsking(ref field, value); }

    public bool EnableDownHint { get; set => SetAsking(ref field, value); }

    public bool EnableDoubleTapHint { get; set => SetProperty(ref field, value); }

    public bool EnableSingleTapHint { get; set => SetProperty(ref field, value); }

    /// <summary>A thrown bomb can be tapped away.</summary>
    public bool EnableTapBombHint { get; set => SetProperty(ref field, value); }

    /// <summary>The hunter can be tapped; the screen turns red meanwhile.</summary>
    public bool EnableHuntTapHint
    {
        get;
        set
        {
            if (!SetProperty(ref field, value) || GameGUIInstance.Instance?.screenEffect is not { } effect) return;
            effect.Play(value ? "RedScreenLoop" : "Null");
            effect.Step(0);
        }
    }

    public string HintDesc { get; set => SetProperty(ref field, value); } = "";

    public bool EnableDesc { get; set => SetAsking(ref field, value); }

    public bool EnableSkillHint { get; set => SetAsking(ref field, value); }

    /// <summary>The run waits for a key, which stands beside the text.</summary>
    public bool AsksForKey => EnableDesc && (EnableUpHint || EnableDownHint || EnableLeftHint || EnableRightHint || EnableSkillHint);

    /// <summary>The text needs their room, and it isn't about one of them.</summary>
    public bool HidesButtons => AsksForKey && !EnableSkillHint && !EnableWeaponHint;

    /// <summary>A text that goes by itself, while he runs on.</summary>
    public bool OnlyTells => EnableTutorialHintDesc || (EnableDesc && !AsksForKey);

    public bool EnableTutorialHintDesc { get; set => SetAsking(ref field, value); }

    public bool TakeWeaponSkillHint { get; set => SetProperty(ref field, value); }

    public bool EnableWeaponHint { get; set => SetAsking(ref field, value); }

    public RelayCommand? TakeSkillCommand { get; set => SetProperty(ref field, value); }

    public RelayCommand? ExitTutorialCommand { get; set => SetProperty(ref field, value); }

    /// <summary>Shows one swipe and hides the others.</summary>
    public void ShowSwipe(VirtualButton swipe)
    {
        EnableUpHint = swipe == VirtualButton.Up;
        EnableDownHint = swipe == VirtualButton.Down;
        EnableLeftHint = swipe == VirtualButton.Left;
        EnableRightHint = swipe == VirtualButton.Right;
    }

    protected override void OnCreate() => BindingManager.Instance.AddSource(this, BindName);

    protected override void OnDestroy() => BindingManager.Instance.RemoveSource(this);

    private void SetAsking(ref bool hint, bool value, [System.Runtime.CompilerServices.CallerMemberName] string name = "")
    {
        if (!SetProperty(ref hint, value, name)) return;
        NotifyPropertyChanged(nameof(AsksForKey));
        NotifyPropertyChanged(nameof(HidesButtons));
        NotifyPropertyChanged(nameof(OnlyTells));
    }
}
