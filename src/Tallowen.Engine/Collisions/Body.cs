namespace Tallowen.Engine.Collisions;

/// <summary>Makes an object a mover, or something that is hit as a whole.</summary>
public class Body : Component;
