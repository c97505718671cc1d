namespace Tallowen.Run.Track.Triggers;

/// <summary>Takes the steering from the player, or gives it back.</summary>
public sealed class InputControlTrigger : Component
{
    /// <summary>He steers from here on.</summary>
    public bool flag;

    /// <summary>The runner goes to the middle lane.</summary>
    public bool autoSnapPlayer;
    public string[] tagetTags = [Tags.Player];

    protected override void OnTriggerEnter(Collider other)
    {
        if (!Tag.CheckTag(other, tagetTags)) return;
        GameInput.SetEnable(flag);
        PlayerController.Instance?.ClearInput();
        if (autoSnapPlayer) PlayerController.Instance?.AutoSnapToCenter();
        if (!flag) return;
        SkillManager.Instance?.CharacterSkill?.CancelSkill();
        ItemEffectManager.Instance?.CancelEffect();
    }
}
