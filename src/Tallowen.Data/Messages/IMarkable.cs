namespace Tallowen.Data.Messages;

/// <summary>Remembers which of its values have changed since it was last sent.</summary>
public interface IMarkable
{
    /// <summary>One bit for each scalar value, in their order.</summary>
    int DirtyFlags { get; set; }
}
