using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Decodes a clip piece by piece. Each voice has its own.</summary>
internal abstract class SampleStream : IDisposable
{
    /// <summary>Samples per second of each channel.</summary>
    public int Rate { get; protected init; }

    public int Channels { get; protected init; }

    /// <summary>Decodes the next samples, with those of all channels in turn.</summary>
    /// <returns>The number of samples; 0 at the end.</returns>
    public abstract int Read(Span<float> samples);

    public abstract void Rewind();

    public virtual void Dispose()
    {
    }
}

/// <summary>Uncompressed 16-bit samples.</summary>
internal sealed class WaveStream : SampleStream
{
    private readonly ReadOnlyMemory<byte> m_samples;

    /// <summary>Index of the next sample.</summary>
    private int m_position;

    /// <param name="samples">Of one channel, without a file's head.</param>
    public WaveStream(byte[] samples, int rate)
    {
        m_samples = samples;
        Rate = rate;
        Channels = 1;
    }

    public WaveStream(byte[] file)
    {
        var format = Find(file, "fmt "u8).Span;
        m_samples = Find(file, "data"u8);
        Channels = BinaryPrimitives.ReadUInt16LittleEndian(format[2..]);
        Rate = BinaryPrimitives.ReadInt32LittleEndian(format[4..]);
        if (BinaryPrimitives.ReadUInt16LittleEndian(format[14..]) != 16)
            throw new InvalidDataException("its samples aren't of 16 bits");
    }

    public override int Read(Span<float> samples)
    {
        var left = MemoryMarshal.Cast<byte, short>(m_samples.Span)[m_position..];
        var count = Math.Min(left.Length, samples.Length);
        for (var i = 0; i < count; i++)
            samples[i] = left[i] / 32768f;

        m_position += count;
        return count;
    }

    public override void Rewind() => m_position = 0;

    /// <summary>Returns the content of the file's part of a name.</summary>
    private static ReadOnlyMemory<byte> Find(ReadOnlyMemory<byte> file, ReadOnlySpan<byte> name)
    {
        const int fileHead = 12, head = 8;
        for (var at = fileHead; at + head <= file.Length;)
        {
            // A file that was cut short plays as far as it goes.
            var length = (int)Math.Min(BinaryPrimitives.ReadUInt32LittleEndian(file.Span[(at + 4)..]), file.Length - at - head);
            if (file.Span.Slice(at, 4).SequenceEqual(name))
                return file.Slice(at + head, length);

            at += head + length + (length & 1);
        }

        throw new InvalidDataException("it is no wave file");
    }
}
