using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Records from the default microphone until disposed: mono, 16-bit samples.</summary>
public sealed unsafe class Microphone : IDisposable
{
    private readonly SDL_AudioStream* m_stream;

    private Microphone(SDL_AudioStream* stream) => m_stream = stream;

    /// <summary>Starts a recording.</summary>
    /// <param name="rate">Samples a second.</param>
    /// <returns>Null when there is no microphone, or the system denies access.</returns>
    public static Microphone? Open(int rate)
    {
        if (!SoundDevice.InitAudio())
            return null;

        var format = new SDL_AudioSpec { format = SDL_AUDIO_S16, channels = 1, freq = rate };
        using var microphones = SDL_GetAudioRecordingDevices();

        // After the last one was unplugged, SDL would still open it.
        var stream = microphones is { Count: > 0 } ? SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_RECORDING, &format, null, 0) : null;
        if (stream is null)
        {
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            return null;
        }

        SDL_ResumeAudioStreamDevice(stream);
        return new Microphone(stream);
    }

    /// <summary>
    /// Replaces the microphone by a file of raw samples, for tests. Playback is then written to the same path with ".played". Call it before any audio
    /// device is opened.
    /// </summary>
    public static void UseTestFile(string file)
    {
        SDL_SetHintWithPriority("SDL_AUDIO_DRIVER", "disk", SDL_HintPriority.SDL_HINT_OVERRIDE);
        SDL_SetHint("SDL_AUDIO_DISK_INPUT_FILE", file);
        SDL_SetHint("SDL_AUDIO_DISK_OUTPUT_FILE", file + ".played");
    }

    /// <summary>Returns the samples recorded since the last call.</summary>
    public short[] ReadSamples()
    {
        var samples = new short[Math.Max(0, SDL_GetAudioStreamAvailable(m_stream)) / sizeof(short)];
        fixed (short* room = samples)
            SDL_GetAudioStreamData(m_stream, (nint)room, samples.Length * sizeof(short));

        return samples;
    }

    public void Dispose()
    {
        SDL_DestroyAudioStream(m_stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }
}
