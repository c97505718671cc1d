namespace Tallowen.Engine;

/// <summary>Who comes first at creation, activation and in each step of a frame: the lowest number of <see cref="FrameOrder"/>.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class OrderAttribute(int order) : Attribute
{
    public int Order => order;
}
