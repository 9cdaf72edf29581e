using System.Collections.Concurrent;
using System.Numerics;

namespace Engine;

/// <summary>Mixes all voices in blocks: on the audio thread, or in the frame loop while no device requests any, so that sounds end all the same.</summary>
internal static class SoundMix
{
    /// <summary>Samples per second.</summary>
    public const int Rate = 48000;

    /// <summary>Samples in a block: 10 ms.</summary>
    public const int BlockSize = Rate / 100;

    /// <summary>Seconds after its last request for which a device counts as present.</summary>
    private const float c_deviceTimeout = 1;

    private static readonly Lock s_lock = new();
    private static readonly ConcurrentQueue<Voice> s_started = new();
    private static readonly List<Voice> s_voices = [];
    private static readonly Limiter s_limiter = new();
    private static readonly Vector2[] s_block = new Vector2[BlockSize];
    private static volatile float s_deviceTimeLeft;
    private static float s_pendingSamples;

    static SoundMix() => EngineLoop.AddSystem(Phase.LateUpdate, FollowFrame);

    /// <summary>Whether a sound device requests the blocks. Otherwise the frame loop does. Set with each request.</summary>
    public static bool HasDevice
    {
        get => s_deviceTimeLeft > 0;
        set => s_deviceTimeLeft = value ? c_deviceTimeout : 0;
    }

    public static void Start(Voice voice) => s_started.Enqueue(voice);

    /// <summary>Mixes the next block of all voices.</summary>
    /// <returns>The next block of stereo samples from -1 to 1; valid until the next call.</returns>
    public static ReadOnlySpan<Vector2> NextBlock()
    {
        // A device may come back while the frame loop is mixing.
        using var mixing = s_lock.EnterScope();
        while (s_started.TryDequeue(out var voice))
            s_voices.Add(voice);

        Array.Clear(s_block);
        for (var i = s_voices.Count - 1; i >= 0; i--)
        {
            s_voices[i].Play(s_block);
            if (s_voices[i].IsOver)
                s_voices.RemoveAt(i);
        }

        s_limiter.Run(s_block);
        return s_block;
    }

    /// <summary>Without a sound device, advances the voices by the time of the frame, so that sounds still end.</summary>
    private static void FollowFrame()
    {
        s_deviceTimeLeft -= Clock.UnscaledDeltaTime;
        if (HasDevice || (s_started.IsEmpty && s_voices.Count == 0))
            return;

        s_pendingSamples += Clock.UnscaledDeltaTime * Rate;
        for (; s_pendingSamples >= BlockSize; s_pendingSamples -= BlockSize)
            NextBlock();
    }
}
