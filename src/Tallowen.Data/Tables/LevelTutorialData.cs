namespace Tallowen.Data.Tables;

/// <summary>What is said once at the start of a story level.</summary>
public sealed class LevelTutorialData
{
    public int index;

    public string hintDesc = "";
}
