namespace Tallowen.Run.Player.Outfit;

/// <summary>The sparkle of a pet that helps.</summary>
public sealed class PetSkillEffect : Component
{
    public ParticleEffect? skillFx;

    [Message]
    public void PlaySkillFx() => ParticleSystemPlayHelper.PlayFx(skillFx, true);
}
