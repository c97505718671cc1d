namespace Tallowen.Run.Track.Drawings;

/// <summary>How the runner gets past a thing without leaving his lane.</summary>
public enum Passage
{
    /// <summary>It is not in his way.</summary>
    Free,
    Jump,
    Slide,

    /// <summary>Only by another lane.</summary>
    None,
}
