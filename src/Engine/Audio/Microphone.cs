using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Listens from its opening until it is disposed of: one channel, samples of 16 bits.</summary>
public sealed unsafe class Microphone : IDisposable
{
    private readonly SDL_AudioStream* m_stream;

    private Microphone(SDL_AudioStream* stream) => m_stream = stream;

    /// <param name="rate">Samples a second.</param>
    /// <returns>Null when the machine has none, or doesn't let the game listen.</returns>
    public static Microphone? Open(int rate)
    {
        if (!SoundDevice.StartSystem())
        {
            return null;
        }

        var format = new SDL_AudioSpec { format = SDL_AUDIO_S16, channels = 1, freq = rate };
        var stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_RECORDING, &format, null, 0);
        if (stream is null)
        {
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            return null;
        }

        SDL_ResumeAudioStreamDevice(stream);
        return new Microphone(stream);
    }

    /// <summary>For tests, before any sound is opened: the microphone hears the bare samples of a file, and what is played goes to one beside it.</summary>
    public static void UseTestFile(string file)
    {
        SDL_SetHintWithPriority("SDL_AUDIO_DRIVER", "disk", SDL_HintPriority.SDL_HINT_OVERRIDE);
        SDL_SetHint("SDL_AUDIO_DISK_INPUT_FILE", file);
        SDL_SetHint("SDL_AUDIO_DISK_OUTPUT_FILE", file + ".played");
    }

    /// <summary>What it has heard since the last call.</summary>
    public short[] ReadSamples()
    {
        var samples = new short[Math.Max(0, SDL_GetAudioStreamAvailable(m_stream)) / sizeof(short)];
        fixed (short* room = samples)
        {
            SDL_GetAudioStreamData(m_stream, (nint)room, samples.Length * sizeof(short));
        }

        return samples;
    }

    public void Dispose()
    {
        SDL_DestroyAudioStream(m_stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }
}
