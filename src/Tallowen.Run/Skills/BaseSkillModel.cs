namespace Tallowen.Run.Skills;

/// <summary>What the button of a skill shows and does.</summary>
public sealed class BaseSkillModel : BindableObject
{
    /// <summary>Seconds that the hero's skill still works.</summary>
    public float CharacterSkillCountDown
    {
        get;
        set
        {
            if (SetProperty(ref field, value)) WorkingSeconds = (int)MathF.Ceiling(MathF.Max(0, value));
        }
    }

    /// <summary>The same in whole seconds.</summary>
    public int WorkingSeconds { get; private set => SetProperty(ref field, value); }

    public bool EnableSkillDurationCount { get; set => SetProperty(ref field, value); }

    /// <summary>Share of the wait that is over.</summary>
    public float NormalizedCount { get; set => SetProperty(ref field, value); }

    /// <summary>Whole seconds of the wait that are left.</summary>
    public int CoolDownSeconds
    {
        get;
        set
        {
            if (SetProperty(ref field, value)) IsResting = value > 0;
        }
    }

    public bool IsResting { get; private set => SetProperty(ref field, value); }

    public bool IsLocked
    {
        get;
        set
        {
            if (SetProperty(ref field, value)) NotifyPropertyChanged(nameof(EnableSkillView));
        }
    }

    public string IconName { get; set => SetProperty(ref field, value); } = "";

    /// <summary>Uses left, when they are limited.</summary>
    public int CurrentRemainCount { get; set => SetProperty(ref field, value); }

    /// <summary>The wait is over.</summary>
    public bool SkillCoolDown { get; set => SetProperty(ref field, value); }

    public bool DisableSkill
    {
        get;
        set
        {
            if (SetProperty(ref field, value)) NotifyPropertyChanged(nameof(EnableSkillView));
        }
    }

    /// <summary>The button shines.</summary>
    public bool EnableSkillFx { get; set => SetProperty(ref field, value); }

    public ICommand? TakeSkillCommand { get; set => SetProperty(ref field, value); }

    public bool EnableSkillView => !DisableSkill && !IsLocked;
}
