namespace Tallowen.Menus.Guide;

/// <summary>Where the storyteller's slip of paper lies.</summary>
public enum ContentPosition
{
    Buttom,
    Center,

    /// <summary>High up, over the screens where things are drawn.</summary>
    Gacha,
}
