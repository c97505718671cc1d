using Tallowen.Engine.Art;

namespace Tallowen.Run.Combat.Weapon;

/// <summary>Signs of what is the player's own: mint with a white core.</summary>
public static class WeaponPictures
{
    public const string Mint = "#3FF0C8";
    public const string LightMint = "#7CFFE0";

    /// <summary>Four corners around whom he aims at.</summary>
    public static readonly Painting Aim = new("Weapon_Aim", 256, 256, static b =>
    {
        const string corner = "M-104 -58 L-104 -82 Q-104 -104 -82 -104 L-58 -104";
        for (var i = 0; i < 4; i++) b.At(128, 128, () => b.Line(corner, "#0E5A5A", 30).Line(corner, LightMint, 18), turn: i * 90);
    });
}
