namespace Tallowen.Run.Track.Elements;

/// <summary>How many copies of a thing are ready when the run begins.</summary>
public sealed record PreloadConfig(Template Template, int Count);
