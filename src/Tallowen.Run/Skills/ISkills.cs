namespace Tallowen.Run.Skills;

/// <summary>The skills of a run.</summary>
public interface ISkills
{
    static ISkills? Instance => Scene.Find<ISkills>();

    ICharacterSkill? CharacterSkill { get; }

    void RefreshSkill();
}
