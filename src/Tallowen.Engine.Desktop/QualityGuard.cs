using Tallowen.Engine.Desktop.Graphics;

namespace Tallowen.Engine.Desktop;

/// <summary>Unless the player has chosen, lowers the quality when the machine can't keep up, and raises it on a fast graphics card.</summary>
internal sealed class QualityGuard
{
    private const int Pictures = 120;

    private readonly PicturePainter painter;
    private readonly bool isFixed;

    // Processors are never fast enough for more.
    private readonly Quality most = Driver.IsSoftware ? Quality.Low : Quality.High;
    private Quality quality;
    private int seen;
    private int late;
    private bool mayRise = true;

    public QualityGuard(PicturePainter painter, Quality? chosen)
    {
        this.painter = painter;
        (quality, isFixed) = (chosen ?? (Driver.IsSoftware ? most : Quality.Normal), chosen is not null);
        painter.UseQuality(quality);
    }

    /// <summary>A new scene may be lighter than the last. Processors are never seen to have time left, so they begin anew.</summary>
    public void TryAgain()
    {
        (seen, late, mayRise) = (0, 0, true);
        if (!isFixed && Driver.IsSoftware && quality != most) Use(most);
    }

    /// <param name="due">Frames of play that the last picture showed: more than one means that pictures come too late.</param>
    public void Watch(int due)
    {
        if (isFixed) return;
        if (due > 1) late++;
        if (++seen < Pictures) return;
        if (late > Pictures / 4 && quality > Quality.Lowest)
        {
            Use(quality - 1);
            mayRise = false;
        }
        else if (late == 0 && mayRise && painter.SubmitMilliseconds < 2.5f && quality < most)
        {
            Use(quality + 1);
        }

        (seen, late) = (0, 0);
    }

    private void Use(Quality next) => painter.UseQuality(quality = next);
}
