namespace Tallowen.Engine.Widgets.Controls;

/// <summary>Looks at a letter before it enters a text: returns it, another in its place, or 0 to refuse.</summary>
public delegate char InputValidator(string text, int position, char typed);
