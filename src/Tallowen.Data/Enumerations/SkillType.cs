namespace Tallowen.Data.Enumerations;

/// <summary>The heroes' active skills.</summary>
public enum SkillType
{
    None,
    TornadoSkill,
    FirestormSkill,
    ArrowstormSkill,
    IceSkill,
    MusicSkill,
}
