using Tallowen.Engine.Art;

namespace Tallowen.Engine.Drawing;

/// <summary>Says how a figure stands; asked only for figures that are drawn, after all rules of the frame.</summary>
public interface IPoseSource
{
    /// <summary>Mixes its clips into a pose that was cleared.</summary>
    void Write(Pose pose);
}
