namespace Tallowen.Engine.Drawing;

/// <summary>How light falls on a thing; all kinds know fog and bend.</summary>
public enum Surface
{
    /// <summary>Two-tone light, rim, gloss and outline: all that matters in play.</summary>
    Figure,

    /// <summary>Lit per corner: houses, trees, the menu's stage.</summary>
    Scenery,

    /// <summary>A painted tile that takes the shadows of what stands and moves on it.</summary>
    Ground,

    /// <summary>Not lit at all.</summary>
    Effect,
}
