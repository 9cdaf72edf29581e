/*
 * Checks when textures leave the graphics device to stay within a budget of pixels, when reading a
 * picture again gives the same texture, and which sizes are refused.
 */
using Engine;

namespace EngineTests;

public sealed class PictureMemoryTests
{
    [Fact]
    public void A_full_device_releases_the_least_recently_drawn_texture()
    {
        // There is room for two of the pictures of 4 by 4 pixels. Recently drawn ones may exceed
        // it: three remain at 2, b goes only at 60, and at 62 a goes while the other three stay.
        var budget = new PictureBudget(pixels: 2 * 16);
        Texture[] pictures = [.. "abcd".Select(name => PictureFiles.Read($"budget/{name}", File(Color32.White))!)];

        Draw(at: 0, pictures[0], pictures[1]);
        Draw(at: 1, pictures[0], pictures[2]);
        Assert.Equal([true, true, true, false], OnDevice(at: 2));
        Assert.Equal([true, false, true, false], OnDevice(at: 60));
        Draw(at: 61, pictures[1], pictures[2], pictures[3]);
        Assert.Equal([false, true, true, true], OnDevice(at: 62));

        void Draw(double at, params Texture[] drawn)
        {
            // MarkDrawn isn't told the time, so Trim has to come first with the time at which
            // these pictures are drawn.
            budget.Trim(at);
            Array.ForEach(drawn, picture => budget.MarkDrawn(picture));
            Array.ForEach(drawn, picture => picture.DeviceData = new object());
        }

        bool[] OnDevice(double at)
        {
            budget.Trim(at);
            return Array.ConvertAll(pictures, picture => picture.DeviceData is not null);
        }
    }

    [Fact]
    public void A_reloaded_picture_is_the_same_texture_unless_its_file_has_changed()
    {
        var first = PictureFiles.Read("again", File(Color32.White));

        Assert.Same(first, PictureFiles.Read("again", File(Color32.White)));
        Assert.Equal(new Color32(9, 9, 9), PictureFiles.Read("again", File(new(9, 9, 9)))!.Pixels[0]);
    }

    [Fact]
    public void A_picture_with_an_excessive_size_is_refused()
    {
        // The picture is only one pixel high, so it is refused for its side and not for its number
        // of pixels.
        const int tooWide = PictureCodec.LargestSide + 1;
        var picture = PictureCodec.EncodePng(tooWide, 1, new Color32[tooWide]);

        Assert.False(new Texture(1, 1).Decode(picture));
        Assert.Null(PictureFiles.Read("too wide", picture));
    }

    private static byte[] File(Color32 colour) => PictureCodec.EncodePng(4, 4, [.. Enumerable.Repeat(colour, 16)]);
}
