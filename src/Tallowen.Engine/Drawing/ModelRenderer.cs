using Tallowen.Engine.Art;

namespace Tallowen.Engine.Drawing;

/// <summary>Shows a model where its object stands.</summary>
public class ModelRenderer : Renderer
{
    public Model? model;

    public Surface surface = Surface.Figure;

    /// <summary>Casts a soft shadow on the ground.</summary>
    public bool castsShadow = true;

    /// <summary>1 for close-ups in the menu.</summary>
    public float detail = Model.RunDetail;

    /// <summary>For ground: darkness that was baked besides the shadows of its scenery, black where it is light.</summary>
    public Texture? lightmap;

    /// <summary>Its part of that picture: scale, then offset.</summary>
    public Vector4 lightmapPart = new(1, 1, 0, 0);

    /// <summary>A guess until the model is made; then its true size.</summary>
    public Bounds size = new(new(-0.5f, 0, -0.5f), new(0.5f, 1, 0.5f));

    public override Bounds Bounds => size.Transform(Owner.WorldMatrix);
}
