namespace Tallowen.Data.Tables;

/// <summary>The hint of one step of the tutorial.</summary>
public sealed class TutorialItemData
{
    public string hintDesc = "";
}
