using Tallowen.Engine.Art;

namespace Tallowen.Run.Player;

/// <summary>What carries the runner while a power-up lasts. Each waits hidden on his figure until its time comes.</summary>
public static class Rides
{
    public const string Appear = "Appear";
    public const string Move = "Move";
    public const string Jump = "Jump";
    public const string TurnLeft = "TurnLeft";
    public const string TurnRight = "TurnRight";

    private static readonly Clip Pop = new("""
        0.3 once
        . size 0:-.95 .6:.14 1:0
        """);

    /// <summary>In time with his knees.</summary>
    private static readonly AnimatorController SpringMoves = Moves(new("""
        0.42 loop
        Stick py 0:-.16 .3:.16 .5:.22 .8:.02
        Coil  s 0:-.45 .15:0 .3:.2 .5:0 .8:0 | py 0:0 .15:0 .3:.12 .5:.22 .8:.02
        """), (Jump, new("""
        0.7 once
        . x 0:0 .15:0 .7:360 1:360 | py 0:0 .1:.3 .8:.3 1:0
        """)));

    private static readonly AnimatorController RocketMoves = Moves(new("""
        0.3 loop
        . px 0:-.012 .25:.012 .5:-.012 .75:.012 | py 0:0 .3:.015 .6:0 .8:-.015
        """), (TurnLeft, new("""
        0.4 once
        . z 0:0 .35:16 .7:-5 1:0 | y 0:0 .35:-10 1:0
        """)), (TurnRight, new("""
        0.4 once
        . z 0:0 .35:-16 .7:5 1:0 | y 0:0 .35:10 1:0
        """)));

    /// <summary>He leans over; the car stays on its wheels, nearly.</summary>
    private static readonly AnimatorController CarMoves = Moves(new("""
        0.26 loop
        . py 0:0 .5:.05 | x 0:-1.5 .5:1.5
        """), (TurnLeft, new("""
        0.4 once
        . z 0:0 .35:-24 .7:-10 1:0 | y 0:0 .35:-14 1:0
        """)), (TurnRight, new("""
        0.4 once
        . z 0:0 .35:24 .7:10 1:0 | y 0:0 .35:14 1:0
        """)));

    public static SceneObject Spring() => Ride("Spring", SpringMoves, [Part("Stick", Mounts.SpringStick), Part("Coil", Mounts.Coil)]);

    /// <param name="flame">Burns behind it while he flies.</param>
    public static SceneObject Rocket(SceneObject flame) => OnHips(Ride("Rocket", RocketMoves, [Part("Firework", Mounts.Firework), flame]), new(0, 0.40f, 0.1f));

    public static SceneObject Car() => OnHips(Ride("Car", CarMoves, [Part("Boards", Mounts.PlankCar)]), Vector3.Zero);

    private static AnimatorController Moves(Clip move, params (string Name, Clip Clip)[] others)
    {
        var layer = new AnimatorLayer("Ride", [new(Appear, Pop), new(Move, move), .. others.Select(other => new AnimatorState(other.Name, other.Clip))])
            .AtEnd(Appear, Move);
        foreach (var (name, _) in others) layer.AtEnd(name, Move, 0.05f);
        return new AnimatorController(layer);
    }

    private static SceneObject Ride(string name, AnimatorController moves, SceneObject[] parts) => new(name)
    {
        Active = false, Layer = Layers.Player, Components = [new Animator { controller = moves }], Children = [.. parts],
    };

    private static SceneObject Part(string name, Model model) => new(name) { Layer = Layers.Player, Components = [new ModelRenderer { model = model }] };

    /// <summary>Sways with him; the ride is found below.</summary>
    private static SceneObject OnHips(SceneObject ride, Vector3 at)
    {
        ride.Position = at;
        return new SceneObject(ride.Name + "Seat") { Layer = Layers.Player, Components = [new BoneNode { bone = "hips" }], Children = [ride] };
    }
}
