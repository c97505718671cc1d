namespace Tallowen.Engine.Desktop;

/// <summary>This machine has no display, or none with OpenGL, to open a window on.</summary>
public sealed class NoDisplayException : Exception;
