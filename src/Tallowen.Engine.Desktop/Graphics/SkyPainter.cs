using Raylib_cs;
using Tallowen.Engine.Art;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>Fills what is still empty with the sky, its horizon where the bent road ends.</summary>
internal sealed class SkyPainter(TextureStore textures)
{
    // The horizon of a painted sky, in shares from its upper edge, and the slope that its height covers.
    private const float Horizon = 330 / 720f;
    private const float Height = 1.02f;
    private const float Width = Height * 16 / 9;
    private const int BlendRows = 64;

    private readonly ShaderProgram program = new(ShaderText.FlatVertex, ShaderText.FlatFragment);
    private readonly QuadBuffer<FlatCorner> quad = new(2);
    private uint around;
    private uint above;
    private (Color Top, Color Low, Color Fog, float Shift, float Haze) blended;
    private uint blend;

    public void Paint(Camera camera, Air air, bool isMirrored)
    {
        var forward = camera.Owner.Forward;
        float level = new Vector2(forward.X, forward.Z).Length(), half = MathF.Atan(camera.Slope);
        float pitch = MathF.Atan2(forward.Y, level), yaw = MathF.Atan2(forward.X, forward.Z);
        var end = RoadEnd(camera, air);
        float top = Row(pitch + half), bottom = Row(pitch - half);
        float side = MathF.Tan(half) * camera.Aspect / Width, middle = 0.5f + (yaw / (2 * MathF.Atan(Width / 2)));
        if (air.IsBackdrop)
        {
            // As large as it fits, uncut in one direction.
            var shape = camera.Aspect / (Width / Height);
            (middle, side) = (0.5f, 0.5f * MathF.Min(1, shape));
            (top, bottom) = (0.5f - (0.5f / MathF.Max(1, shape)), 0.5f + (0.5f / MathF.Max(1, shape)));
        }

        if (isMirrored) (top, bottom) = (bottom, top);
        program.Use();
        program.Set("toPicture", new Vector4(1, 1, 0, 0));
        program.Set("depth", 0.99999f);
        var picture = air.Sky is { } painted ? textures.Find(painted, textures.None) : Blend(air);

        // While a new sky is being painted, the old one stays.
        if (picture == textures.None && around != 0) picture = around;
        if (picture != around) Fold(around = picture, isPainted: air.Sky is not null);
        Rlgl.DisableBackfaceCulling();
        Fill(picture, 1);
        if (air.NextSky is { Picture: { } next, Share: > 0 and var share } && textures.Find(next, textures.None) is var coming && coming != textures.None)
        {
            if (coming != above) Fold(above = coming, isPainted: true);
            Rlgl.EnableColorBlend();
            Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
            Fill(coming, share);
            Rlgl.DisableColorBlend();
        }

        Rlgl.EnableBackfaceCulling();

        void Fill(uint texture, float strength)
        {
            var colour = new Color(1, 1, 1, strength).ToPixel();
            quad.Upload(
            [
                new(new(-1, -1), new(middle - side, bottom), colour), new(new(-1, 1), new(middle - side, top), colour),
                new(new(1, 1), new(middle + side, top), colour), new(new(1, -1), new(middle + side, bottom), colour),
            ]);
            TextureStore.Bind(0, texture);
            quad.Draw(0, 1);
        }

        float Row(float angle) => Horizon - ((MathF.Tan(Math.Clamp(angle, -1.4f, 1.4f)) - end) / Height);
    }

    /// <summary>It goes on in the mirror at its edges: who looks up sees more stars, not the last row drawn out.</summary>
    private static void Fold(uint picture, bool isPainted)
    {
        Rlgl.TextureParameters(picture, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_MIRROR_REPEAT);
        if (isPainted) Rlgl.TextureParameters(picture, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_MIRROR_REPEAT);
    }

    /// <summary>The slope at which the ground vanishes in the fog.</summary>
    private static float RoadEnd(Camera camera, Air air)
    {
        var far = camera.Owner.WorldPosition + new Vector3(0, 0, air.FogFar);
        var drop = Air.Bend(far).Y - far.Y;
        return Math.Clamp((drop - 2) / air.FogFar, -0.6f, 0.6f);
    }

    /// <summary>Without a painted sky: from its top colour down into the fog.</summary>
    private uint Blend(Air air)
    {
        var wanted = (air.SkyTop, air.SkyLow ?? air.Fog, air.Fog, air.SkyShift, air.Haze);
        if (blend != 0 && blended == wanted) return blend;
        if (blend != 0) Rlgl.UnloadTexture(blend);
        var pixels = new byte[4 * BlendRows * 4];
        for (var i = 0; i < pixels.Length / 4; i++)
            BitConverter.TryWriteBytes(pixels.AsSpan(i * 4), air.SkyAt(MathF.Max(0, 1 - (i / 4 / (BlendRows * Horizon)))).ToPixel());
        (blended, blend) = (wanted, TextureStore.Upload(new PaintedTexture(4, BlendRows, pixels)));
        return blend;
    }
}
