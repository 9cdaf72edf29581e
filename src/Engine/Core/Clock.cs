using System.Diagnostics;

namespace Engine;

/// <summary>The engine's clocks, in seconds. All but <see cref="RealTime"/> stand still within a frame.</summary>
public static class Clock
{
    private static double s_time, s_unscaledTime, s_fixedTime;
    private static bool s_inFixedStep;

    /// <summary>Game time; stops at time scale 0. In the fixed step it is the fixed clock.</summary>
    public static float Time => (float)ExactTime;

    /// <summary>Game time without the rounding errors of <see cref="Time"/>, which grow with the hours.</summary>
    public static double ExactTime => s_inFixedStep ? s_fixedTime : s_time;

    /// <summary>Length of this frame in game time; in the fixed step, the step.</summary>
    public static float DeltaTime => s_inFixedStep ? FixedStep : FrameDelta;

    public static float UnscaledTime => (float)s_unscaledTime;

    public static float UnscaledDeltaTime { get; private set; }

    public static int FrameCount { get; private set; }

    public static float TimeScale { get; set; } = 1;

    /// <summary>Game time that passes in a frame at most, however long it takes.</summary>
    public static float LongestDelta { get; set; } = float.PositiveInfinity;

    public static float FixedStep { get; set; } = 0.02f;

    /// <summary>Seconds since the start, read live. Tests give a source of their own.</summary>
    public static float RealTime => (float)RealTimeSource();

    public static Func<double> RealTimeSource { get; set; } = StopwatchTime();

    private static float FrameDelta { get; set; }

    internal static void NextFrame(float seconds)
    {
        FrameCount++;
        UnscaledDeltaTime = seconds;
        FrameDelta = Math.Min(seconds * TimeScale, LongestDelta);
        s_unscaledTime += seconds;
        s_time += FrameDelta;
    }

    /// <summary>Moves the fixed clock one step towards the game clock; false when it has caught up.</summary>
    internal static bool BeginFixedStep()
    {
        if (TimeScale <= 0 || s_fixedTime + FixedStep > s_time)
            return false;

        s_fixedTime += FixedStep;
        s_inFixedStep = true;
        return true;
    }

    internal static void EndFixedStep() => s_inFixedStep = false;

    /// <summary>Skips the fixed steps that are overdue after a long frame, because they would make the next frame long, too.</summary>
    internal static void DropFixedDebt() => s_fixedTime = Math.Max(s_fixedTime, s_time - FixedStep);

    internal static void Reset()
    {
        s_time = s_unscaledTime = s_fixedTime = 0;
        s_inFixedStep = false;
        FrameCount = 0;
        UnscaledDeltaTime = FrameDelta = 0;
        TimeScale = 1;
        LongestDelta = float.PositiveInfinity;
        FixedStep = 0.02f;
        RealTimeSource = StopwatchTime();
    }

    private static Func<double> StopwatchTime()
    {
        var start = Stopwatch.GetTimestamp();
        return () => Stopwatch.GetElapsedTime(start).TotalSeconds;
    }
}
