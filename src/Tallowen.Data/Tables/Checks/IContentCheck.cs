namespace Tallowen.Data.Tables.Checks;

/// <summary>A rule of the game's content that no attribute can say; each class of this kind is found and asked when content or code has changed.</summary>
public interface IContentCheck
{
    IEnumerable<ContentProblem> Problems(GameDataSet data);
}
