namespace Tallowen.Run.Skills.Looks;

/// <summary>Pillars of fire run down the road, row after row; they are out before the runner gets there.</summary>
public sealed class FireRows : Component
{
    /// <summary>Three a row, from left to right.</summary>
    public required SceneObject[] pillars;

    public float firstRow = 4.6f;
    public float gap = 2.7f;

    /// <summary>Seconds from one row to the next.</summary>
    public float pace = 0.15f;

    /// <summary>How long a row burns, and how far ahead of the runner the last one may be.</summary>
    public float burnTime = 0.75f;
    public float farthest = 21;

    /// <summary>It sinks into the ground so far ahead of the runner on his lane, and beside him on the others: nothing hides him.</summary>
    private const float OwnLane = 3.4f, OtherLanes = 1.2f, SinkWay = 2;

    private float[] ages = [];
    private float[] places = [];
    private float next;
    private float nextPlace;
    private bool isFirst;

    private int RowCount => pillars.Length / 3;

    protected override void OnCreate() => (ages, places) = (new float[RowCount], new float[RowCount]);

    protected override void OnActivate()
    {
        (next, nextPlace, isFirst) = (0, Owner.WorldPosition.Z + firstRow, true);
        Array.Fill(ages, burnTime);
        foreach (var pillar in pillars) pillar.Active = false;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        next -= time.Delta;
        for (var row = 0; row < RowCount; row++)
        {
            if (ages[row] >= burnTime && next <= 0 && nextPlace < Owner.WorldPosition.Z + farthest) Light(row);
            if (ages[row] < burnTime) Burn(row, time.Delta);
        }
    }

    private void Light(int row)
    {
        (next, ages[row], places[row]) = (pace, 0, MathF.Max(nextPlace, Owner.WorldPosition.Z + firstRow));
        nextPlace = places[row] + gap;
        for (var i = 0; i < 3; i++) pillars[(row * 3) + i].Active = !(isFirst && i == 1);
        isFirst = false;
    }

    private void Burn(int row, float seconds)
    {
        ages[row] += seconds;
        var share = ages[row] / burnTime;

        // Up with a jerk, a little flicker, and down into the ground.
        var tall = share < 0.16f ? share / 0.16f * 1.2f : share > 0.75f ? (1 - share) * 4 : 1 + (0.12f * MathF.Sin(ages[row] * 40));
        var runner = PlayerController.Instance?.Owner.WorldPosition ?? Owner.WorldPosition;
        for (var i = 0; i < 3; i++)
        {
            var pillar = pillars[(row * 3) + i];
            var x = (i - 1) * 2.5f;
            var left = places[row] - runner.Z - (MathF.Abs(runner.X - x) < 1.3f ? OwnLane : OtherLanes);
            pillar.WorldPosition = new(x, 0, places[row]);
            pillar.Scale = new Vector3(1, MathF.Max(0.01f, tall * Maths.Clamp01(1 + (left / SinkWay))), 1) * (1 + (0.12f * (row % 3)));
            if (share >= 1 || left < -SinkWay) pillar.Active = false;
        }
    }
}
