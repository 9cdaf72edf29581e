namespace Engine;

/// <summary>A sound or a piece of music. It stays compressed in memory and is decoded while it plays.</summary>
public sealed class AudioClip : EngineObject
{
    /// <summary>Maximum number of samples per second. A file with more is damaged, and would overload the mixer.</summary>
    private const int c_maxRate = 192_000;

    private readonly Func<SampleStream> m_open;

    private AudioClip(Func<SampleStream> open)
    {
        m_open = open;
        using var stream = open();
        if (stream.Rate is < 1 or > c_maxRate || stream.Channels < 1)
            throw new InvalidDataException($"it has {stream.Channels} channels of {stream.Rate} samples a second");
    }

    /// <summary>Makes a mono clip.</summary>
    public static AudioClip FromSamples(short[] samples, int rate)
    {
        var bytes = System.Runtime.InteropServices.MemoryMarshal.AsBytes(samples.AsSpan()).ToArray();
        return new(() => new WaveStream(bytes, rate));
    }

    internal SampleStream Open() => m_open();

    internal static AudioClip ReadWave(AssetFile file) => new(() => new WaveStream(file.Bytes));

    internal static AudioClip ReadMusic(AssetFile file) => new(() => new OpusStream(file.Bytes));
}
