namespace Tallowen.Client.Items;

/// <summary>Somebody whose skill a run offers.</summary>
public interface IActiveSkillOwner
{
    ActiveSkillModel ActiveSkill { get; }
}
