namespace Tallowen.Engine.Art;

/// <summary>What lies between the corners of a triangle while a picture is drawn without a graphics card.</summary>
public struct Fragment
{
    /// <summary>Place in the lens: x and y over w are the picture, w the distance.</summary>
    public Vector4 Place;
    public Vector3 Normal;
    public Vector3 Tint;
    public float Gloss;
    public Vector2 Uv;

    /// <summary>Free for who draws.</summary>
    public Vector4 Extra;

    public static Fragment Mix(in Fragment a, in Fragment b, float share) => new()
    {
        Place = Vector4.Lerp(a.Place, b.Place, share),
        Normal = Vector3.Lerp(a.Normal, b.Normal, share),
        Tint = Vector3.Lerp(a.Tint, b.Tint, share),
        Gloss = a.Gloss + ((b.Gloss - a.Gloss) * share),
        Uv = Vector2.Lerp(a.Uv, b.Uv, share),
        Extra = Vector4.Lerp(a.Extra, b.Extra, share),
    };
}
