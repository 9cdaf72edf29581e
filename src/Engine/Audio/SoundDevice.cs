using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Plays the mix on the system's default device, also after the player switches to another one.</summary>
internal sealed unsafe class SoundDevice : IDisposable
{
    private readonly SDL_AudioStream* m_stream;

    private SoundDevice(SDL_AudioStream* stream)
    {
        m_stream = stream;
        SoundMix.HasDevice = true;
        SDL_ResumeAudioStreamDevice(stream);
    }

    /// <summary>Whether the system's sound server has ended, even if it runs again: SDL doesn't notice the new one.</summary>
    public bool IsLost
    {
        get
        {
            // With PipeWire the device stands still then. One that was unplugged doesn't: SDL moves to the next one by itself.
            if (SDL_GetCurrentAudioDriver() != "pulseaudio")
                return !SoundMix.HasDevice;

            // With PulseAudio SDL removes the device, but goes on playing to it.
            using var devices = SDL_GetAudioPlaybackDevices();
            var name = SDL_GetAudioDeviceName(SDL_GetAudioStreamDevice(m_stream));
            return !Enumerable.Range(0, devices?.Count ?? 0).Any(i => SDL_GetAudioDeviceName(devices![i]) == name);
        }
    }

    /// <returns>Null, with a line in the log, when the machine has none: the game is silent then.</returns>
    public static SoundDevice? Open()
    {
        // 43 ms at a time. With half of that the sound crackles on a busy machine.
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, "2048"u8);
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = SoundMix.Rate };
        if (InitAudio())
        {
            var stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Feed, 0);
            if (stream is not null)
                return new SoundDevice(stream);

            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        }

        Log.Info("this machine offers no sound, so the game is silent");
        return null;
    }

    /// <summary>Initialises SDL's audio subsystem. Each call that returned true needs one SDL_QuitSubSystem.</summary>
    public static bool InitAudio()
    {
        // Without a sound card ALSA would only fill the terminal with complaints.
        if (OperatingSystem.IsLinux() && !Directory.Exists("/dev/snd"))
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "pipewire,pulseaudio"u8);

        return SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    public void Dispose()
    {
        SDL_DestroyAudioStream(m_stream);
        SoundMix.HasDevice = false;
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    /// <summary>Called by SDL on its audio thread when the device needs more samples.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(nint data, SDL_AudioStream* stream, int wanted, int total)
    {
        SoundMix.HasDevice = true;
        while (wanted > 0)
        {
            var block = MemoryMarshal.AsBytes(SoundMix.NextBlock());
            fixed (byte* bytes = block)
                SDL_PutAudioStreamData(stream, (nint)bytes, block.Length);

            wanted -= block.Length;
        }
    }
}
