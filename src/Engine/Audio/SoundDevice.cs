using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Plays the mix where the system plays its sounds, also when the player plugs in something else.</summary>
internal sealed unsafe class SoundDevice : IDisposable
{
    private readonly SDL_AudioStream* m_stream;

    private SoundDevice(SDL_AudioStream* stream)
    {
        m_stream = stream;
        SoundMix.HasDevice = true;
        SDL_ResumeAudioStreamDevice(stream);
    }

    /// <returns>Null, with a line in the log, when the machine has none: the game is silent then.</returns>
    public static SoundDevice? Open()
    {
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = SoundMix.Rate };
        var stream = StartSystem()
            ? SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Feed, 0)
            : null;
        if (stream is not null)
        {
            return new SoundDevice(stream);
        }

        Log.Info("this machine offers no sound, so the game is silent");
        return null;
    }

    /// <summary>Each who gets true ends it again.</summary>
    public static bool StartSystem()
    {
        // Without a sound card ALSA would only fill the terminal with complaints.
        if (OperatingSystem.IsLinux() && !Directory.Exists("/dev/snd"))
        {
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "pipewire,pulseaudio"u8);
        }

        return SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    public void Dispose()
    {
        SDL_DestroyAudioStream(m_stream);
        SoundMix.HasDevice = false;
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    /// <summary>On the device's own thread.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(nint data, SDL_AudioStream* stream, int wanted, int total)
    {
        while (wanted > 0)
        {
            var block = MemoryMarshal.AsBytes(SoundMix.NextBlock());
            fixed (byte* bytes = block)
            {
                SDL_PutAudioStreamData(stream, (nint)bytes, block.Length);
            }

            wanted -= block.Length;
        }
    }
}
