namespace Tallowen.Engine;

/// <summary>Groups of things: which of them can touch each other, and what a camera sees.</summary>
public static class Layers
{
    public const int Default = 0;
    public const int Ground = 1;
    public const int Environment = 2;
    public const int Player = 3;
    public const int Enemy = 4;

    /// <summary>Invisible volumes that notice who comes in.</summary>
    public const int Zones = 5;
    public const int Items = 6;
    public const int Bullets = 7;

    /// <summary>What a runner's own sensors look for.</summary>
    public const int Sensors = 8;
    public const int Ui = 9;

    /// <summary>Figures shown in menus, seen by their own cameras only.</summary>
    public const int Stage = 10;
    public const int Everything = -1;

    private static readonly int[] Meets = BuildTable();

    public static int Mask(params ReadOnlySpan<int> layers)
    {
        var mask = 0;
        foreach (var layer in layers) mask |= 1 << layer;
        return mask;
    }

    public static bool Contains(int mask, int layer) => (mask & (1 << layer)) != 0;

    /// <summary>Whether the bodies of these layers pass through each other, unlike what they strike with.</summary>
    public static bool IsCrowd(int a, int b) => a == Enemy && b == Enemy;

    /// <summary>Whether things of these layers notice each other.</summary>
    public static bool CanTouch(int a, int b) => (Meets[a] & (1 << b)) != 0;

    private static int[] BuildTable()
    {
        var meets = new int[32];
        Array.Fill(meets, Everything);
        Separate(Ground, Ground, Environment, Zones, Items);
        Separate(Environment, Environment, Zones, Items);
        Separate(Zones, Zones, Items);
        Separate(Items, Items);

        // Who wants to meet a bullet in flight casts for it.
        Separate(Bullets, Bullets);
        Separate(Stage, Default, Ground, Environment, Player, Enemy, Zones, Items, Bullets, Sensors);
        Separate(Ui, Default, Ground, Environment, Player, Enemy, Zones, Items, Bullets, Sensors);
        return meets;

        void Separate(int layer, params ReadOnlySpan<int> others)
        {
            foreach (var other in others)
            {
                meets[layer] &= ~(1 << other);
                meets[other] &= ~(1 << layer);
            }
        }
    }
}
