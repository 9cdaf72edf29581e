/*
 * Plays a film of three frames and notes the red value after each step, with a dot where the film
 * ends.
 */
using Engine;

namespace EngineTests;

public class FilmTests : UiTest
{
    /// <summary>A film of three frames, whose red value is their number.</summary>
    private static readonly byte[] s_film = Film.Write(Enumerable.Range(1, 3).Select(static red => PictureCodec.EncodePng(1, 1, [new((byte)red, 0, 0, 255)])));

    [Theory]
    [InlineData(true, 0, "1231231")]
    [InlineData(false, 0, "123.3333")]
    [InlineData(false, 1, "12.22222")]
    public void Films_loop_or_end_and_truncated_ones_play_their_complete_frames(bool loops, int cut, string expected)
    {
        var (player, seen) = (new SceneObject("film").Add<VideoPlayer>(), "");
        player.Loops = loops;
        player.Ended.Add(() => seen += ".");
        Assert.False(player.Play("no film"u8.ToArray()));
        // Without its last byte the third frame is incomplete, so the film ends after 2 and keeps
        // showing it.
        Assert.True(player.Play(s_film[..^cut]));
        for (var i = 0; i < 7; i++)
        {
            // The half step at the start puts later readings in the middle of a frame, where
            // rounding can't pick its neighbour.
            EngineLoop.Step((i == 0 ? 0.5f : 1f) / Film.PicturesPerSecond);
            seen += player.Texture!.Pixels[0].R;
        }

        Assert.Equal(expected, seen);
    }
}
