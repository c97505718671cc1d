namespace Tallowen.Run.Skills;

/// <summary>A skill that the hero uses without being told.</summary>
public interface IPassiveSkill
{
    void OnAutoTakeSkill();
}
