namespace Tallowen.Engine.Widgets.Descriptions;

/// <summary>The way to write down a widget.</summary>
public abstract class Widget
{
}
