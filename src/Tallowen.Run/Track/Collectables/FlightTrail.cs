namespace Tallowen.Run.Track.Collectables;

/// <summary>A spark with a tail, which brings over the screen what has no shape of its own.</summary>
public static class FlightTrail
{
    public static readonly Template Template = new("Track/FlightTrail", static () => new SceneObject("Spark")
    {
        Components =
        [
            new SpriteRenderer { sprite = Sprite.Named(EffectPictures.Glow.Name), size = new(0.9f), tint = Color.Hex("#FFF6C8"), facesCamera = true },
            new Trail { life = 0.18f, startWidth = 0.3f, startColor = Color.Hex("#FFD45EE0"), endColor = Color.Hex("#FFD45E00") },
        ],
    });
}
