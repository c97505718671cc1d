namespace Tallowen.Data.Tables;

/// <summary>A tip shown while a scene loads.</summary>
public sealed class SceneLoadTipsItemData
{
    public string tipsText = "";

    /// <summary>Says something from this episode on.</summary>
    public int episode = 1;
}
