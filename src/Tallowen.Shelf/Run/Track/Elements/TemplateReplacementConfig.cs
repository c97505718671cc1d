namespace Tallowen.Run.Track.Elements;

/// <summary>Lighter templates that stand in for others.</summary>
public sealed class TemplateReplacementConfig
{
    public List<Item> itemList = [];

    /// <summary>One template and what replaces it.</summary>
    public sealed record Item(Template source, Template target);
}
