/*
 * Checks how clip text turns into tracks and how a pose blends clips and carries child bones
 * along. The curve tests sample tracks through At; the pose tests mix clips on the shared rig,
 * solve, and read the bone matrices. Sample times are fractions of the cycle, so 0.5 is half way
 * even for the clip that begins with 2.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Engine.Tests.Art;

public sealed class ClipTests
{
    private static readonly Rig Legs = new("""
        hips - 0 1 0
        legR hips .2 1 0
        """);

    [Fact]
    public void A_mirrored_bone_moves_half_a_cycle_later_on_the_other_side()
    {
        var clip = new Clip("""
            2 loop
            legR x 0:10 .5:50 | z 0:20
            legL = legR +.5
            """);

        // legL at 0 reads legR at .5, which gives 50; Z keeps its size but changes sign.
        Assert.Equal(50, At(clip, "legL", Channel.X, 0), 3);
        Assert.Equal(10, At(clip, "legL", Channel.X, 0.5f), 3);
        Assert.Equal(-20, At(clip, "legL", Channel.Z, 0), 3);
    }

    [Fact]
    public void Held_values_stay_flat_and_ends_are_kept()
    {
        var clip = new Clip("""
            1 once
            hips x .2:0 .4:30 .8:30 1:0
            ! .4 Shoot left hand
            """);

        Assert.Equal(30, At(clip, "hips", Channel.X, 0.6f), 3);
        Assert.Equal(0, At(clip, "hips", Channel.X, 0), 3);
        Assert.Equal(new ClipEvent(0.4f, "Shoot", "left hand"), clip.Events[0]);
    }

    [Fact]
    public void A_turned_bone_carries_what_hangs_on_it()
    {
        var pose = new Pose(Legs).Mix(new Clip("1 once\nhips x 0:90 | py 0:1"), 0).Solve();

        // The point lies 1 below the hips, which rise to height 2. A quarter turn about X takes
        // the offset (0.2, -1, 0) to (0.2, 0, -1), hence (0.2, 2, -1).
        var foot = Vector3.Transform(new Vector3(0.2f, 0, 0), pose.Bones[Legs.Find("legR")]);

        Assert.Equal(0.2f, foot.X, 3);
        Assert.Equal(2, foot.Y, 3);
        Assert.Equal(-1, foot.Z, 3);
    }

    [Fact]
    public void Whoever_fades_out_of_a_somersault_does_not_spin_back()
    {
        // A full turn ends in the same attitude as 0 degrees, so two half weights give 5;
        // averaging the raw angles would give 185.
        var pose = new Pose(Legs).Mix(new Clip("1 once\nhips x 0:0 1:360"), 1, 0.5f).Mix(new Clip("1 once\nhips x 0:10"), 1, 0.5f).Solve();

        Assert.Equal(5, Maths.Angles(Quaternion.CreateFromRotationMatrix(pose.Bones[0])).X, 0.1f);
    }

    private static float At(Clip clip, string bone, Channel channel, float time)
    {
        foreach (var track in clip.Tracks)
            if (track.Target == bone && track.Channel == channel) return track.At(time);
        throw new InvalidOperationException($"{bone} has no {channel}");
    }
}
