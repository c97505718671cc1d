using Tallowen.Engine.Art;

namespace Tallowen.Art.Pictures;

/// <summary>Large cut-outs for boxes and cut-ins, where an enlarged icon would look blurred. Ask for a hero's before he needs it: it takes a while.</summary>
public static class Stickers
{
    private static readonly string[] Crew = ["PAV", "REN", "OB", "MIL", "TUD"];

    /// <summary>"Sticker_PAV_Skill": with all his might, and "Sticker_PAV_Down": sitting on the road.</summary>
    public static readonly Painting[] Heroes =
    [
        .. Crew.Select(static hero => Hero($"Sticker_{hero}_Skill", hero, Moves.DoubleAttack, 0.12f, new(-4, 24, 0), 1.75f, 0.32f, 900)),
        .. Crew.Select(static hero => Hero($"Sticker_{hero}_Down", hero, Moves.Beaten, 0.9f, new(8, 24, 0), 1, 0, 560)),
    ];

    public static readonly Painting Gong = Thing("Sticker_Gong", 640, static () => Model.Named("WP_Gong_2")!.Make(1), new(6, 14, -10));
    public static readonly Painting Tea = Thing("Sticker_Tea", 460, static () => Model.Named("Stage_Tea")!.Make(1), new(20, 0, 0));

    /// <summary>Taps on what a newcomer should use.</summary>
    public static readonly Painting Finger = Thing("Sticker_Finger", 320, static () => PointingHand.Hand.Make(1), new(6, 10, -26));

    private static Painting Thing(string name, int size, Func<ModelData> model, Vector3 turn) =>
        new(name, size, size, () => new Portrait { Model = model(), Turn = turn, Edge = 8 }.Sticker(size));

    private static Painting Hero(string name, string hero, Clip clip, float time, Vector3 turn, float zoom, float rise, int size) => new(name, size, size, () =>
    {
        var model = Figures.Heroes.Whole(hero);
        var pose = new Pose(model.Rig!);
        pose.Mix(clip, time);
        return new Portrait { Model = model, Pose = pose.Solve(), Turn = turn, Zoom = zoom, Rise = rise, Edge = 9 }.Sticker(size);
    });
}
