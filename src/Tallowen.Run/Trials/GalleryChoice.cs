namespace Tallowen.Run.Trials;

/// <summary>One of the things that can be chosen on the gallery's second board.</summary>
public sealed class GalleryChoice(string name) : BindableObject
{
    public string Name => name;

    public bool IsChosen { get; set => SetProperty(ref field, value); }
}
