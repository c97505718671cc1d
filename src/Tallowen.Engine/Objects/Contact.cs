namespace Tallowen.Engine.Objects;

/// <summary>The three trigger callbacks, in the order they are sent.</summary>
internal enum Contact
{
    Exit,
    Enter,
    Stay,
}
