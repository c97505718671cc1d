namespace Tallowen.Engine.Drawing;

/// <summary>What a camera wipes away before it draws.</summary>
public enum CameraClear
{
    /// <summary>Everything; the sky or the camera's colour fills what stays empty.</summary>
    All,

    /// <summary>Draws over what is there.</summary>
    Depth,
    Nothing,
}
