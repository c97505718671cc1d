namespace Tallowen.Client.Contracts;

/// <summary>The little theatre where skills and weapons are tried before anybody pays for them.</summary>
public interface ISkillPreview
{
    static ISkillPreview? Instance => Scene.Find<ISkillPreview>();

    /// <param name="itemModel">Who shows it as he comes; null for the player's own hero.</param>
    /// <param name="assetName">The weapon in his hand.</param>
    /// <param name="skillName">Name of a <see cref="SkillType"/>.</param>
    /// <param name="flag">Opens the theatre; without it, it closes.</param>
    /// <param name="isDoubleHand">The weapon takes both hands.</param>
    void PreviewSkill(CharacterItemModel? itemModel, string assetName, string skillName, bool flag, bool isDoubleHand);

    void PreviewNormalAttack(
        int starLevel, string assetName, bool flag, int attackLevel, bool isDoubleHand, Action? onExit, CharacterItemModel? itemModel = null);
}
