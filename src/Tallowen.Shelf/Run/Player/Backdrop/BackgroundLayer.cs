/*
 * Moves a row of pictures sideways and carries the one that leaves the view round to the other
 * end. The work is done on centres kept in segmentList, whose order is the order from left to
 * right, and ApplyPosition then writes them to the scene. Scroll shifts the centres and notes the
 * direction; the next OnUpdate reads that note to choose which end to test, then clears it.
 */
namespace Tallowen.Run.Player.Backdrop;

/// <summary>A strip of pictures without end: what has left the view on one side comes again on the other.</summary>
public sealed class BackgroundLayer : Component
{
    /// <summary>Metres that neighbours share.</summary>
    public float overlap;

    /// <summary>From left to right; the pictures are on their children.</summary>
    public SceneObject[] segments = [];

    private readonly List<Segment> segmentList = [];
    private float offsetX;

    /// <summary>Whether a box is in the view; the owner of the layer says it.</summary>
    internal Func<Bounds, bool> IsVisible { get; set; } = static _ => true;

    public void Scroll(Vector3 offset)
    {
        foreach (var segment in segmentList) segment.Center += offset;
        ApplyPosition();
        offsetX = offset.X;
    }

    /// <summary>All as it was at the start.</summary>
    public void ResetLayer()
    {
        // Wrapping changes the order of the list, and Align takes neighbours from that order, so
        // it has to be sorted back first.
        segmentList.Sort(static (a, b) => a.Index.CompareTo(b.Index));
        foreach (var segment in segmentList) segment.Center = segment.OriginalCenter;
        Align();
    }

    protected override void OnStart()
    {
        for (var i = 0; i < segments.Length; i++) segmentList.Add(new Segment(segments[i], i));
        Align();
    }

    /// <summary>At most one picture changes sides in a frame.</summary>
    protected override void OnUpdate(in FrameTime time)
    {
        // With a single segment the removal below would leave no neighbour to line up with.
        if (segmentList.Count > 1 && offsetX != 0)
        {
            var isMovingLeft = offsetX < 0;
            var leaving = segmentList[isMovingLeft ? 0 : ^1];
            if (!IsVisible(leaving.Bounds))
            {
                segmentList.Remove(leaving);
                var last = segmentList[isMovingLeft ? ^1 : 0];
                AlignSegment(last, leaving, toRight: isMovingLeft);
                segmentList.Insert(isMovingLeft ? segmentList.Count : 0, leaving);
                ApplyPosition();
            }
        }

        offsetX = 0;
    }

    private void Align()
    {
        for (var i = 1; i < segmentList.Count; i++) AlignSegment(segmentList[i - 1], segmentList[i], toRight: true);
        ApplyPosition();
    }

    private void AlignSegment(Segment reference, Segment target, bool toRight)
    {
        // Widths of 10 and 6 with an overlap of 1 give 8 - 1 = 7, so a reference at 20 puts the
        // target at 27 or at 13.
        var distance = ((reference.Size.X + target.Size.X) / 2) - overlap;
        target.Center = target.Center with { X = reference.Center.X + (toRight ? distance : -distance) };
    }

    private void ApplyPosition()
    {
        foreach (var segment in segmentList) segment.Place();
    }

    private sealed class Segment
    {
        private readonly SceneObject node;
        private readonly float offsetX;

        public Segment(SceneObject node, int index)
        {
            this.node = node;
            Index = index;
            // The box starts at the node's own place, so a node without pictures gets the size
            // zero.
            Vector3 low = node.WorldPosition, high = low;
            foreach (var child in node.Children)
            {
                if (child.Get<Renderer>() is not { } picture) continue;
                low = Vector3.Min(low, picture.Bounds.Min);
                high = Vector3.Max(high, picture.Bounds.Max);
            }

            (Center, Size) = ((low + high) / 2, high - low);
            OriginalCenter = Center;
            // Pictures from 0 to 10 on a node at 2 have their centre at 5, which gives -3; Place
            // adds it back.
            offsetX = node.WorldPosition.X - Center.X;
        }

        public int Index { get; }

        public Vector3 Center { get; set; }

        public Vector3 OriginalCenter { get; }

        public Vector3 Size { get; }

        public Bounds Bounds => new(Center - (Size / 2), Center + (Size / 2));

        /// <summary>
        /// Writes x alone, so a scroll in y or z shifts the box that is tested but not the node.
        /// </summary>
        public void Place() => node.WorldPosition = node.WorldPosition with { X = offsetX + Center.X };
    }
}
