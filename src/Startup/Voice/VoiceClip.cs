using Concentus;
using Concentus.Enums;

namespace Q9Game;

/// <summary>A voice message as it travels: packets of Opus, each after a byte that tells its length.</summary>
public static class VoiceClip
{
    /// <summary>Samples a second.</summary>
    public const int Rate = 16000;

    private const int c_packetSamples = Rate / 50, c_bitsASecond = 20000, c_mostSamples = 32 * Rate;

    public static byte[] Pack(short[] samples)
    {
        using var encoder = OpusCodecFactory.CreateEncoder(Rate, 1, OpusApplication.OPUS_APPLICATION_VOIP);
        encoder.Bitrate = c_bitsASecond;
        var (clip, packet) = (new List<byte>(), new byte[byte.MaxValue]);
        for (var at = 0; at + c_packetSamples <= Math.Min(samples.Length, c_mostSamples); at += c_packetSamples)
        {
            var length = encoder.Encode(samples.AsSpan(at, c_packetSamples), c_packetSamples, packet, packet.Length);
            clip.AddRange([(byte)length, .. packet.AsSpan(0, length)]);
        }

        return [.. clip];
    }

    /// <param name="clip">Comes from another player, so it may be anything.</param>
    /// <returns>As far as it can be understood.</returns>
    public static short[] Unpack(ReadOnlySpan<byte> clip)
    {
        using var decoder = OpusCodecFactory.CreateDecoder(Rate, 1);
        var (samples, block) = (new List<short>(), new short[c_packetSamples]);
        try
        {
            for (; clip is [> 0 and var length, ..] && length < clip.Length && samples.Count < c_mostSamples; clip = clip[(1 + length)..])
            {
                samples.AddRange(block.AsSpan(0, decoder.Decode(clip.Slice(1, length), block, block.Length)));
            }
        }
        catch (Exception e) when (e is OpusException or ArgumentException or IndexOutOfRangeException)
        {
            // What came before the damage is played.
        }

        return [.. samples];
    }

    /// <summary>Not a library that the machine may happen to have.</summary>
    static VoiceClip() => OpusCodecFactory.AttemptToUseNativeLibrary = false;
}
