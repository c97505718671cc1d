namespace Tallowen.Run.Skills;

/// <summary>Announces the hero's skill while the game holds its breath: a band over the picture with his face, its name and his words.</summary>
public sealed class SkillHintController : Component
{
    /// <summary>The longest name of a skill.</summary>
    public const int MostLetters = 7;

    /// <summary>From one letter to the next, as a share of their size: they are narrower than high.</summary>
    private const float LetterStep = 0.9f;

    /// <summary>Hidden between two announcements.</summary>
    public required SceneObject rootNode;

    public required ImageGraphic characterIcon;
    public required ImageGraphic bgImage;
    public required ImageGraphic skillIcon;

    /// <summary>
    /// Too small to be seen: they have the large pictures made while the run begins, first those of the hero,
    /// then those of who may take over.
    /// </summary>
    public ImageGraphic[] early = [];

    /// <summary>A widget for each letter of the name, so that they come one by one.</summary>
    public required TextGraphic[] skillName;

    /// <summary>What he says.</summary>
    public required TextGraphic line;

    public required Animator animator;
    public SkillNameConfig[] skillNameConfigs = [];
    public ParticleEffect? fx;

    /// <summary>Hidden meanwhile.</summary>
    public SceneObject[] disableTargets = [];

    /// <summary>Room for the name, in canvas units.</summary>
    public float nameWidth = 900;
    public float mostLetterSize = 222;

    private bool skillFxEnabled;

    public static SkillHintController? Instance => Scene.Find<SkillHintController>();

    /// <summary>Shows this skill from now on; one without art changes nothing.</summary>
    public void LoadSkillResource(string name)
    {
        foreach (var config in skillNameConfigs)
        {
            if (config.SkillName != name) continue;
            characterIcon.Sprite = Sprite.Find(config.Resource);
            bgImage.Sprite = Sprite.Find(config.BgResource);
            Prepare(config, 0);
            if (!Enum.TryParse<SkillType>(name, out var type) || GameDataSet.Instance.GetActiveSkillInfoItemData(type) is not { } info) continue;
            skillIcon.Sprite = Sprite.Find(info.SkillIconName);
            line.Text = GameDataSet.GetHintText(config.Line);
            Write(info.SkillDescName);
        }
    }

    /// <summary>Somebody else may use this skill later, and then at once.</summary>
    public void PrepareSkillResource(string name)
    {
        foreach (var config in skillNameConfigs)
            if (config.SkillName == name) Prepare(config, 2);
    }

    public void EnableSkillHint()
    {
        rootNode.Active = true;
        fx?.Play();
        animator.Play("SkillHint");
        animator.Step(0);
        Show(true);
        PlayerController.Instance?.ResetAnimator(resetAttack: false);
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.InitiativeSkill);
    }

    public void DisableSkillHint()
    {
        if (!skillFxEnabled) return;
        animator.Play("Null");
        rootNode.Active = false;
        Show(false);
        GameAudioManager.GetInstance()?.StopSingleAudio(AudioName.InitiativeSkill);
    }

    protected override void OnStart() => rootNode.Active = false;

    protected override void OnUpdate(in FrameTime time)
    {
        if (skillFxEnabled) fx?.Step(time.RealDelta);
    }

    private void Prepare(SkillNameConfig config, int first)
    {
        if (early.Length < first + 2) return;
        (early[first].Sprite, early[first + 1].Sprite) = (Sprite.Find(config.Resource), Sprite.Find(config.BgResource));
    }

    private void Show(bool show)
    {
        skillFxEnabled = show;
        foreach (var target in disableTargets) target.Active = !show;
    }

    private void Write(string name)
    {
        var count = Math.Min(name.Length, skillName.Length);
        var size = MathF.Min(mostLetterSize, nameWidth / count / LetterStep);
        for (var i = 0; i < skillName.Length; i++)
        {
            var letter = skillName[i];
            letter.Text = i < count ? name[i].ToString() : "";
            letter.Size = size;
            letter.Rect.AnchoredPosition = new((i + 0.5f - (count / 2f)) * size * LetterStep, letter.Rect.AnchoredPosition.Y);
        }
    }

    /// <summary>The art of one skill.</summary>
    /// <param name="SkillName">Whose it is.</param>
    /// <param name="Resource">Sprite of the hero.</param>
    /// <param name="BgResource">Sprite of the band.</param>
    /// <param name="Line">Key of his words in the table of hints.</param>
    public sealed record SkillNameConfig(string SkillName, string Resource, string BgResource, string Line);
}
