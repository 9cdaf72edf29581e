/*
 * Write puts a 44-byte header before the samples, which must already be interleaved left and
 * right. The type of each written value sets its field's width: short takes two bytes, int four.
 */
using System.Runtime.InteropServices;
using System.Text;

namespace ContentBuilder;

/// <summary>Writes WAV files with two channels of 16 bits.</summary>
internal static class WaveFile
{
    private const short c_channels = 2, c_sampleSize = 2, c_pcmFormat = 1;

    public static byte[] Write(float[] samples)
    {
        var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes);
        writer.Write(Encoding.ASCII.GetBytes("RIFF"));
        // Counts the bytes after this field: 36 of header plus the data, so 4 samples give 44.
        writer.Write(36 + samples.Length * c_sampleSize);
        writer.Write(Encoding.ASCII.GetBytes("WAVEfmt "));
        writer.Write(16);
        writer.Write(c_pcmFormat);
        writer.Write(c_channels);
        writer.Write(Instruments.Rate);
        writer.Write(Instruments.Rate * c_channels * c_sampleSize);
        writer.Write((short)(c_channels * c_sampleSize));
        writer.Write((short)(c_sampleSize * 8));
        writer.Write(Encoding.ASCII.GetBytes("data"));
        writer.Write(samples.Length * c_sampleSize);
        var rounded = new short[samples.Length];
        // The cast cuts off the fraction, so 0.85 becomes 27851. Samples must lie within -1 to 1
        // to fit a short.
        for (var i = 0; i < samples.Length; i++)
            rounded[i] = (short)(samples[i] * short.MaxValue);

        writer.Write(MemoryMarshal.AsBytes<short>(rounded));
        return bytes.ToArray();
    }
}
