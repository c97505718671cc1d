namespace Tallowen.Run.Trials;

/// <summary>One of the gallery's many rows.</summary>
public sealed class GalleryRow(int number) : BindableObject
{
    public string Caption { get; } = $"第{number}行 <color=#E8364F>{number * 37 % 1000}</color>";
}
