using System.Buffers.Binary;
using Concentus;
using Concentus.Enums;

namespace Engine;

/// <summary>
/// Compresses looping music with Opus to about a tenth of its size. The file has the count of samples, the count of samples to skip before the
/// beginning, and then Opus packets, each after its length.
/// </summary>
public static class MusicCodec
{
    public const string Extension = ".opus";

    /// <summary>Samples per second of each channel.</summary>
    public const int Rate = 48000;

    /// <summary>A packet holds 20 ms of both channels. The file's head holds two numbers.</summary>
    internal const int Channels = 2, PacketSamples = Rate / 50, HeadSize = 8;

    private const int c_bitsPerSecond = 128_000;

    /// <summary>Room for an encoded packet, as the codec recommends.</summary>
    private const int c_maxPacketBytes = 4000;

    /// <summary>
    /// Seconds of the loop's end that are encoded before its beginning, and of its beginning after its end, because the codec needs a moment to
    /// settle.
    /// </summary>
    private const float c_leadSeconds = 0.1f;

    /// <summary>Selects the managed codec, whose result is the same on every machine.</summary>
    static MusicCodec() => OpusCodecFactory.AttemptToUseNativeLibrary = false;

    /// <summary>Encodes music that loops.</summary>
    /// <param name="samples">Left and right in turn.</param>
    public static byte[] Encode(float[] samples, int rate)
    {
        var lead = (int)(c_leadSeconds * rate) * Channels;
        var wrapped = Resample([.. samples[^lead..], .. samples, .. samples[..lead]], rate);
        using var encoder = OpusCodecFactory.CreateEncoder(Rate, Channels, OpusApplication.OPUS_APPLICATION_AUDIO);
        encoder.Bitrate = c_bitsPerSecond;
        var count = (int)((long)samples.Length / Channels * Rate / rate);
        var skipped = (int)(c_leadSeconds * Rate) + encoder.Lookahead;
        var file = new List<byte>(new byte[HeadSize]);
        var packet = new byte[c_maxPacketBytes];
        var length = new byte[2];
        for (var at = 0; at < skipped + count; at += PacketSamples)
        {
            var block = new float[PacketSamples * Channels];
            wrapped.AsSpan(Math.Min(at * Channels, wrapped.Length)..Math.Min((at + PacketSamples) * Channels, wrapped.Length)).CopyTo(block);
            var size = encoder.Encode(block, PacketSamples, packet, packet.Length);
            BinaryPrimitives.WriteUInt16LittleEndian(length, (ushort)size);
            file.AddRange(length);
            file.AddRange(packet.AsSpan(0, size));
        }

        var packed = file.ToArray();
        BinaryPrimitives.WriteInt32LittleEndian(packed, count);
        BinaryPrimitives.WriteInt32LittleEndian(packed.AsSpan(4), skipped);
        return packed;
    }

    /// <returns>The samples, left and right in turn, at <see cref="Rate"/>.</returns>
    public static float[] Decode(byte[] file)
    {
        using var stream = new OpusStream(file);
        var samples = new float[BinaryPrimitives.ReadInt32LittleEndian(file) * Channels];
        return samples[..stream.Read(samples)];
    }

    internal static IOpusDecoder CreateDecoder() => OpusCodecFactory.CreateDecoder(Rate, Channels);

    private static float[] Resample(float[] samples, int rate)
    {
        const int best = 10;
        using var resampler = ResamplerFactory.CreateResampler(Channels, rate, Rate, best);
        resampler.SkipZeroes();
        var read = samples.Length / Channels;
        var written = (int)((long)samples.Length / Channels * Rate / rate) + 1;
        var resampled = new float[written * Channels];
        resampler.ProcessInterleaved(samples, ref read, resampled, ref written);
        return resampled[..(written * Channels)];
    }
}

/// <summary>Decodes the files of <see cref="MusicCodec"/>.</summary>
internal sealed class OpusStream : SampleStream
{
    private readonly IOpusDecoder m_decoder = MusicCodec.CreateDecoder();
    private readonly ReadOnlyMemory<byte> m_packets;
    private readonly float[] m_block = new float[MusicCodec.PacketSamples * MusicCodec.Channels];

    /// <summary>Number of samples to play, of both channels together.</summary>
    private readonly int m_count;

    /// <summary>Number of samples to skip at the beginning, of both channels together.</summary>
    private readonly int m_skipped;

    /// <summary>Offset of the next packet.</summary>
    private int m_at;

    /// <summary>Number of samples that are left to play.</summary>
    private int m_left;

    /// <summary>The part of the decoded block that wasn't read yet.</summary>
    private int m_blockStart, m_blockEnd;

    public OpusStream(byte[] file)
    {
        if (file.Length < MusicCodec.HeadSize)
            throw new InvalidDataException("it is no music file");

        m_count = BinaryPrimitives.ReadInt32LittleEndian(file) * MusicCodec.Channels;
        m_skipped = BinaryPrimitives.ReadInt32LittleEndian(file.AsSpan(4)) * MusicCodec.Channels;
        m_packets = file.AsMemory(MusicCodec.HeadSize);
        Rate = MusicCodec.Rate;
        Channels = MusicCodec.Channels;
        Rewind();
    }

    public override int Read(Span<float> samples)
    {
        var wanted = Math.Min(samples.Length, m_left);
        var done = 0;
        while (done < wanted && (m_blockStart < m_blockEnd || Unpack()))
        {
            var part = m_block.AsSpan(m_blockStart, Math.Min(wanted - done, m_blockEnd - m_blockStart));
            part.CopyTo(samples[done..]);
            done += part.Length;
            m_blockStart += part.Length;
        }

        m_left -= done;
        return done;
    }

    public override void Rewind()
    {
        m_decoder.ResetState();
        m_at = 0;
        m_left = m_count;
        m_blockStart = m_blockEnd = 0;
        for (var skipped = 0; skipped < m_skipped && Unpack(); skipped += m_blockEnd)
            m_blockStart = Math.Min(m_blockEnd, m_skipped - skipped);
    }

    public override void Dispose() => m_decoder.Dispose();

    /// <summary>Decodes the next packet.</summary>
    /// <returns>False at the end, also of a file that was cut short.</returns>
    private bool Unpack()
    {
        var rest = m_packets.Span[m_at..];
        if (rest.Length < 2)
            return false;

        var size = BinaryPrimitives.ReadUInt16LittleEndian(rest);
        if (size + 2 > rest.Length)
            return false;

        m_blockEnd = m_decoder.Decode(rest.Slice(2, size), m_block, MusicCodec.PacketSamples, false) * MusicCodec.Channels;
        m_blockStart = 0;
        m_at += 2 + size;
        return m_blockEnd > 0;
    }
}
