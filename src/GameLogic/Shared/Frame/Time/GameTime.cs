using Engine;

namespace Q9Game;

/// <summary>The engine's clocks in seconds. They are sampled at the start of every update phase, so that all code in it sees the same time.</summary>
public static class GameTime
{
    /// <summary>Game time, which stops while the game is paused.</summary>
    public static float time { get; private set; }

    public static float deltaTime { get; private set; }

    public static int frameCount { get; private set; }

    public static float unscaledTime { get; private set; }

    /// <summary>The current value, not a sampled one.</summary>
    public static float realtimeSinceStartup => Clock.RealTime;

    public static void StartFrame()
    {
        time = Clock.Time;
        deltaTime = Clock.DeltaTime;
        frameCount = Clock.FrameCount;
        unscaledTime = Clock.UnscaledTime;
    }
}
