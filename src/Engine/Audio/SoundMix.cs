using System.Collections.Concurrent;
using System.Numerics;

namespace Engine;

/// <summary>
/// Mixes all voices, a block at a time: on the sound device's thread, or with the frames where there is no device, so that
/// sounds end all the same.
/// </summary>
internal static class SoundMix
{
    /// <summary>Moments a second.</summary>
    public const int Rate = 48000;

    /// <summary>A hundredth of a second.</summary>
    public const int BlockSize = Rate / 100;

    private static readonly ConcurrentQueue<Voice> s_started = new();
    private static readonly List<Voice> s_voices = [];
    private static readonly Limiter s_limiter = new();
    private static readonly Vector2[] s_block = new Vector2[BlockSize];
    private static float s_owed;

    static SoundMix() => EngineLoop.AddSystem(Phase.LateUpdate, FollowFrame);

    /// <summary>Something else than the frames asks for blocks.</summary>
    public static bool HasDevice { get; set; }

    public static void Start(Voice voice) => s_started.Enqueue(voice);

    /// <returns>The next moments, left and right from -1 to 1; good until the next call.</returns>
    public static ReadOnlySpan<Vector2> NextBlock()
    {
        while (s_started.TryDequeue(out var voice))
        {
            s_voices.Add(voice);
        }

        Array.Clear(s_block);
        for (var i = s_voices.Count - 1; i >= 0; i--)
        {
            s_voices[i].Play(s_block);
            if (s_voices[i].IsOver)
            {
                s_voices.RemoveAt(i);
            }
        }

        s_limiter.Run(s_block);
        return s_block;
    }

    private static void FollowFrame()
    {
        if (HasDevice || (s_started.IsEmpty && s_voices.Count == 0))
        {
            return;
        }

        for (s_owed += Clock.UnscaledDeltaTime * Rate; s_owed >= BlockSize; s_owed -= BlockSize)
        {
            NextBlock();
        }
    }
}
