/*
 * Checks the rotation, smoothing, angle and curve helpers against results that can be worked out
 * by hand. Rotations are mostly judged by where they take a vector, since two different
 * quaternions can mean the same turn; Near does that comparison with a small tolerance.
 */
namespace Tallowen.Core.Tests;

public sealed class MathsTests
{
    [Theory]
    [InlineData(20, 0, 0)]
    [InlineData(340, 90, 10)]
    [InlineData(60, 200, 300)]
    [InlineData(90, 45, 0)]
    public void Angles_read_back_as_they_were_set(float x, float y, float z)
    {
        var rotation = Maths.Rotation(x, y, z);
        Near(new(x, y, z), Maths.Angles(rotation), 0.05f);
        // Fixes the order of the turns: first around z, then x, then y. Any other order would part
        // from the combined rotation.
        Near(Vector3.Transform(Vector3.Transform(Vector3.Transform(new(1, 2, 3), Maths.Rotation(0, 0, z)), Maths.Rotation(x, 0, 0)), Maths.Rotation(0, y, 0)),
            Vector3.Transform(new(1, 2, 3), rotation));
    }

    [Fact]
    public void Turning_towards_a_direction_keeps_up_above()
    {
        foreach (var direction in new Vector3[] { new(0, 0, 1), new(1, 0, 0), new(-1, 2, -3), new(0, 1, 0), new(0, -5, 0) })
        {
            var rotation = Maths.LookRotation(direction);
            Near(Vector3.Normalize(direction), Vector3.Transform(Vector3.UnitZ, rotation));
            // Looking straight up or down lays the up vector flat, where Y is 0 give or take
            // rounding, hence the slightly negative limit.
            Assert.True(Vector3.Transform(Vector3.UnitY, rotation).Y > -0.001f);
            Near(Vector3.Normalize(direction), Vector3.Transform(Vector3.UnitX, Maths.FromTo(Vector3.UnitX, direction)));
        }

        Assert.Equal(Quaternion.Identity, Maths.LookRotation(default));
    }

    [Fact]
    public void Soft_movements_arrive_without_going_past()
    {
        float value = 0, speed = 0;
        for (var i = 0; i < 120; i++)
        {
            var next = Maths.SmoothDamp(value, 10, ref speed, 0.3f, 1 / 60f);
            // Each step has to lie between the last value and the target, so neither a step back
            // nor an overshoot passes. 120 steps of 1/60 make two seconds.
            Assert.InRange(next, value, 10);
            value = next;
        }

        Assert.Equal(10, value, 0.01f);
        // Halfway along the arc the length stays 2, giving (1.41, 0, 1.41); a straight blend would
        // give (1, 0, 1).
        Near(new Vector3(1, 0, 1) * MathF.Sqrt(2), Maths.Slerp(new Vector3(2, 0, 0), new Vector3(0, 0, 2), 0.5f));
        Assert.Equal((-20f, 350f), (Maths.DeltaAngle(10, 350), Maths.Repeat(-10, 360)));
    }

    /// <summary>
    /// The tolerance grows with the numbers: 0.05 is forgiven at 100,000, yet 0.00001 is too much
    /// at 1.
    /// </summary>
    [Theory]
    [InlineData(1, 1.0000005f, true)]
    [InlineData(100_000, 100_000.05f, true)]
    [InlineData(1, 1.00001f, false)]
    [InlineData(0, 0.0000001f, false)]
    public void Equality_forgives_rounding_only(float a, float b, bool expected) => Assert.Equal(expected, Maths.Approximately(a, b));

    [Fact]
    public void Curves_stand_still_outside_their_keys()
    {
        var hop = Curve.EaseInOut(0, 1, 2, 3);
        Assert.Equal((1f, 2f, 3f), (hop.At(-1), hop.At(1), hop.At(9)));
        // A straight line would already be at 1.1 here, so the limit proves the slow start.
        Assert.True(hop.At(0.1f) < 1.02f);
        Assert.Equal(0.25f, Curve.Linear(0, 0, 4, 1).At(1), 0.0001f);
    }

    private static void Near(Vector3 expected, Vector3 found, float within = 0.001f) =>
        Assert.True(Vector3.Distance(expected, found) < within, $"{found} instead of {expected}");
}
