/*
 * Keeps a row of pictures going by moving the one that has left the view to the other end. OnStart
 * measures the segments and sets them edge to edge; Scroll then shifts their centres, and OnUpdate
 * uses the direction of that shift to pick the end to test. Centres are the truth here, and the
 * nodes only follow them through Place.
 */
namespace Tallowen.Game.Player.Backdrop;

/// <summary>A strip of pictures without end: what has left the view on one side comes again on the other.</summary>
public sealed class BackgroundLayer : Component
{
    /// <summary>Metres that neighbours share.</summary>
    public float overlap;

    /// <summary>From left to right; the pictures are on their children.</summary>
    public SceneObject[] segments = [];

    /// <summary>
    /// Always in order from left to right, as the ends are found by index; before OnStart it is
    /// empty and Scroll moves nothing.
    /// </summary>
    private readonly List<Segment> segmentList = [];
    private float offsetX;

    /// <summary>Whether a box is in the view; the owner of the layer says it.</summary>
    internal Func<Bounds, bool> IsVisible { get; set; } = static _ => true;

    public void Scroll(Vector3 offset)
    {
        foreach (var segment in segmentList) segment.Center += offset;
        ApplyPosition();
        // Only the last shift before an update counts for the direction; OnUpdate clears it, so a
        // layer at rest swaps nothing.
        offsetX = offset.X;
    }

    /// <summary>All as it was at the start.</summary>
    public void ResetLayer()
    {
        segmentList.Sort(static (a, b) => a.Index.CompareTo(b.Index));
        foreach (var segment in segmentList) segment.Center = segment.OriginalCenter;
        // Needed after the old centres are back: the first picture keeps its place and the others
        // close up to it again.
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
        if (segmentList.Count > 1 && offsetX != 0)
        {
            var isMovingLeft = offsetX < 0;
            var leaving = segmentList[isMovingLeft ? 0 : ^1];
            if (!IsVisible(leaving.Bounds))
            {
                // Taken out first, so that the end of the list is the new neighbour. With A and B
                // moving left, A leaves, B is last, and A goes in at index 1.
                segmentList.Remove(leaving);
                var last = segmentList[isMovingLeft ? ^1 : 0];
                leaving.PutBeside(last, isMovingLeft ? 1 : -1, overlap);
                segmentList.Insert(isMovingLeft ? segmentList.Count : 0, leaving);
                ApplyPosition();
            }
        }

        offsetX = 0;
    }

    private void Align()
    {
        for (var i = 1; i < segmentList.Count; i++) segmentList[i].PutBeside(segmentList[i - 1], 1, overlap);
        ApplyPosition();
    }

    private void ApplyPosition()
    {
        foreach (var segment in segmentList) segment.Place();
    }

    private sealed class Segment
    {
        private readonly SceneObject node;
        private readonly float offsetX;
        private readonly Vector3 size;

        public Segment(SceneObject node, int index)
        {
            this.node = node;
            Index = index;
            Vector3 low = node.WorldPosition, high = low;
            // The box starts as the point of the node itself and grows over the pictures of its
            // direct children; without any, its size is zero.
            foreach (var child in node.Children)
            {
                if (child.Get<Renderer>() is not { } picture) continue;
                low = Vector3.Min(low, picture.Bounds.Min);
                high = Vector3.Max(high, picture.Bounds.Max);
            }

            (Center, size) = ((low + high) / 2, high - low);
            OriginalCenter = Center;
            // The node need not stand in the middle of its pictures; this keeps the distance, so
            // that Place can set it from the centre.
            offsetX = node.WorldPosition.X - Center.X;
        }

        public int Index { get; }

        public Vector3 Center { get; set; }

        public Vector3 OriginalCenter { get; }

        public Bounds Bounds => new(Center - (size / 2), Center + (size / 2));

        /// <summary>
        /// Half of both widths less the overlap: two pictures of 10 m that share 1 m stand 9 m
        /// apart.
        /// </summary>
        public void PutBeside(Segment other, int side, float overlap) =>
            Center = Center with { X = other.Center.X + (side * (((other.size.X + size.X) / 2) - overlap)) };

        public void Place() => node.WorldPosition = node.WorldPosition with { X = offsetX + Center.X };
    }
}
