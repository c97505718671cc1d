namespace Tallowen.Data.Tables;

/// <summary>A tip shown while a scene loads.</summary>
public sealed class SceneLoadTipsItemData
{
    public string tipsText = "";
}
