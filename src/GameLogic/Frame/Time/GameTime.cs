using Engine;

namespace Q9Game;

/// <summary>The engine's clocks in seconds, sampled once for each phase of the frame.</summary>
public static class GameTime
{
    /// <summary>Game time, which stops while the game is paused.</summary>
    public static float time;

    public static float deltaTime;
    public static int frameCount;
    public static float unscaledTime;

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
