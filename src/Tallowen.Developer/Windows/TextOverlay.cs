namespace Tallowen.Developer.Windows;

/// <summary>A text over everything that lets clicks through.</summary>
public static class TextOverlay
{
    /// <summary>Its component belongs to whoever asked: destroy the root of its object with him.</summary>
    public static TextGraphic Make(string name, Place place)
    {
        var text = new Label("Text") { Size = 22, Align = TextAlign.TopLeft, Wraps = true, Place = place, TakesPointer = false }.Build();
        Scene.Add(new SceneObject(name) { Components = [new Canvas { depth = 990 }], Children = [text] });
        return text.Get<TextGraphic>()!;
    }
}
