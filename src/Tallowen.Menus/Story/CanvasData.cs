namespace Tallowen.Menus.Story;

/// <summary>A tall picture full of widgets, cut into bands, so that only those that can be seen need to exist. Its origin is the lower left corner.</summary>
public sealed class CanvasData
{
    public required float width;
    public required float height;
    public required float sectionWidth;
    public required float sectionHeight;
    public required List<Node> nodeList;
    public required List<Section> sectionList;

    /// <summary>Cuts a canvas into bands of one height.</summary>
    public static CanvasData Cut(float width, float height, float sectionHeight, List<Node> nodes)
    {
        var sections = new List<Section>();
        for (var i = 0; i * sectionHeight < height; i++)
        {
            var (low, high) = (i * sectionHeight, (i + 1) * sectionHeight);
            sections.Add(new Section(i, [.. nodes.Where(node => node.Rect.Y < high && node.Rect.Max.Y > low)]));
        }

        return new() { width = width, height = height, sectionWidth = width, sectionHeight = sectionHeight, nodeList = nodes, sectionList = sections };
    }

    /// <summary>A designed widget; its position is its middle.</summary>
    public sealed record Node(int Index, Template Template, Vector2 AnchoredPosition, Vector2 SizeDelta, string Metadata)
    {
        public Area Rect => new(AnchoredPosition.X - (SizeDelta.X / 2), AnchoredPosition.Y - (SizeDelta.Y / 2), SizeDelta.X, SizeDelta.Y);

        public override string ToString() => $"(Node: {Template.Name}_{Index})";
    }

    /// <summary>A band and all that reaches into it.</summary>
    public sealed record Section(int Index, IReadOnlyList<Node> Children)
    {
        public override string ToString() => $"(Section: {Index})";
    }
}
