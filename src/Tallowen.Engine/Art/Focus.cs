namespace Tallowen.Engine.Art;

/// <summary>
/// What of a picture stays in view where it covers its place. In a narrow one the picture shrinks, and the ground below is stretched;
/// in a wide one it is cut off at its lower edge only.
/// </summary>
/// <param name="Width">A share of the picture's, around the middle.</param>
/// <param name="Height">A share of the picture's, from its upper edge down.</param>
public readonly record struct Focus(float Width, float Height);
