using Concentus;
using Concentus.Enums;

namespace Q9Game;

/// <summary>Encodes and decodes voice messages: Opus packets, each preceded by a byte with its length.</summary>
public static class VoiceClip
{
    /// <summary>Samples per second.</summary>
    public const int Rate = 16000;

    private const int c_packetSamples = Rate / 50, c_bitsASecond = 20000;

    /// <summary>A little more than the 30 seconds after which the chat ends a recording.</summary>
    private const int c_mostSamples = 32 * Rate;

    public static byte[] Pack(short[] samples)
    {
        using var encoder = OpusCodecFactory.CreateEncoder(Rate, 1, OpusApplication.OPUS_APPLICATION_VOIP);
        encoder.Bitrate = c_bitsASecond;
        var clip = new List<byte>();
        var packet = new byte[byte.MaxValue];
        for (var at = 0; at + c_packetSamples <= Math.Min(samples.Length, c_mostSamples); at += c_packetSamples)
        {
            var length = encoder.Encode(samples.AsSpan(at, c_packetSamples), c_packetSamples, packet, packet.Length);
            clip.AddRange([(byte)length, .. packet.AsSpan(0, length)]);
        }

        return [.. clip];
    }

    /// <param name="clip">Comes from another player and may be invalid.</param>
    /// <returns>The samples before the first error.</returns>
    public static short[] Unpack(ReadOnlySpan<byte> clip)
    {
        using var decoder = OpusCodecFactory.CreateDecoder(Rate, 1);
        var samples = new List<short>();
        var block = new short[c_packetSamples];
        try
        {
            for (; clip is [> 0 and var length, ..] && length < clip.Length && samples.Count < c_mostSamples; clip = clip[(1 + length)..])
                samples.AddRange(block.AsSpan(0, decoder.Decode(clip.Slice(1, length), block, block.Length)));
        }
        catch (Exception e) when (e is OpusException or ArgumentException or IndexOutOfRangeException)
        {
            // The samples before the error are returned.
        }

        return [.. samples];
    }

    /// <summary>Always uses the managed codec, not a native library that may be installed on the machine.</summary>
    static VoiceClip() => OpusCodecFactory.AttemptToUseNativeLibrary = false;
}
