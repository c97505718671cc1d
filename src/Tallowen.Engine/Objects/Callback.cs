namespace Tallowen.Engine.Objects;

/// <summary>The calls of a component's life.</summary>
internal enum Callback
{
    Create,
    Activate,
    Start,
    Deactivate,
    Reuse,
    Destroy,
}
