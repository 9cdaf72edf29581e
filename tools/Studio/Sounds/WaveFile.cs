using System.Runtime.InteropServices;
using System.Text;

namespace ContentBuilder;

/// <summary>Writes WAV files with two channels of 16 bits.</summary>
internal static class WaveFile
{
    private const short Channels = 2, SampleSize = 2, PcmFormat = 1;

    public static byte[] Write(float[] samples)
    {
        var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes);
        writer.Write(Encoding.ASCII.GetBytes("RIFF"));
        writer.Write(36 + samples.Length * SampleSize);
        writer.Write(Encoding.ASCII.GetBytes("WAVEfmt "));
        writer.Write(16);
        writer.Write(PcmFormat);
        writer.Write(Channels);
        writer.Write(Instruments.Rate);
        writer.Write(Instruments.Rate * Channels * SampleSize);
        writer.Write((short)(Channels * SampleSize));
        writer.Write((short)(SampleSize * 8));
        writer.Write(Encoding.ASCII.GetBytes("data"));
        writer.Write(samples.Length * SampleSize);
        var rounded = new short[samples.Length];
        for (var i = 0; i < samples.Length; i++)
        {
            rounded[i] = (short)(samples[i] * short.MaxValue);
        }

        writer.Write(MemoryMarshal.AsBytes<short>(rounded));
        return bytes.ToArray();
    }
}
