/*
 * Checks the voice codec by packing a tone and unpacking it again, and by feeding it random bytes.
 */
using Q9Game;

namespace Startup.Tests.Channel;

public class VoiceClipTests
{
    [Fact]
    public void A_compressed_voice_clip_keeps_length_and_pitch_at_a_tenth_of_the_size()
    {
        // One second of a 440 Hz sine.
        short[] tone = [.. Enumerable.Range(0, VoiceClip.Rate).Select(static i => (short)(8000 * Math.Sin(Math.Tau * 440 * i / VoiceClip.Rate)))];
        var clip = VoiceClip.Pack(tone);
        var heard = VoiceClip.Unpack(clip);
        // Half a second of 440 Hz crosses zero upwards 220 times, so 218 to 222 allows for the
        // edges.
        var secondHalf = heard[(VoiceClip.Rate / 2)..];
        Assert.Equal(tone.Length, heard.Length);
        Assert.InRange(secondHalf.Zip(secondHalf[1..]).Count(static pair => pair is ( < 0, >= 0)), 218, 222);
        Assert.InRange(clip.Length, 1, tone.Length * sizeof(short) / 10);
    }

    [Fact]
    public void Invalid_voice_clips_are_decoded_without_errors()
    {
        // The fixed seed repeats the same 300 clips in every run.
        var (dice, clip) = (new Random(1), new byte[2000]);
        for (var i = 0; i < 300; i++)
        {
            dice.NextBytes(clip);
            Assert.InRange(VoiceClip.Unpack(clip).Length, 0, 33 * VoiceClip.Rate);
        }
    }
}
