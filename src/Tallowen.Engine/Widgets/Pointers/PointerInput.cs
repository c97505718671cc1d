namespace Tallowen.Engine.Widgets.Pointers;

/// <summary>The gate of all clicks and drags: while none is active, widgets and models hear nothing.</summary>
public sealed class PointerInput : Component;
