namespace Tallowen.Engine;

/// <summary>Marks a public method that can be called by its name: see <see cref="SceneObject.Send"/>. Animation clips speak this way.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class MessageAttribute : Attribute;
