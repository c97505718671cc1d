/*
 * Paints a flag red on the left and blue on the right, lays it over the front of a box and samples
 * the rendered sticker, so a mirrored decal or a filled background fails.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Engine.Tests.Art;

public sealed class PortraitTests
{
    [Fact]
    public void What_is_painted_on_a_front_reads_from_left_to_right_and_is_cut_out()
    {
        var sheet = new Sheet(256);
        var flag = sheet.Paint(64, 64, b => b.Box(0, 0, 32, 64, 0, "#FF0000").Box(32, 0, 32, 64, 0, "#0000FF"));
        var model = new Sculpt { Sheet = sheet }.Add(Shape.Box(1, 0.5f, 0.2f).Decal(flag, 0, 0, 1, 0.5f)).Bake();

        var picture = new Portrait { Model = model, Edge = 0 }.Sticker(64);

        // The box is twice as wide as it is high, so row 2 of the square picture lies above it.
        Assert.Equal(0, At(32, 2).A);
        Assert.True(At(16, 32).R > At(16, 32).B);
        Assert.True(At(48, 32).B > At(48, 32).R);

        (byte R, byte B, byte A) At(int x, int y)
        {
            var i = ((y * picture.Width) + x) * 4;
            return (picture.Pixels[i], picture.Pixels[i + 2], picture.Pixels[i + 3]);
        }
    }
}
