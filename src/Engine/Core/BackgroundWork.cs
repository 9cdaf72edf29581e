namespace Engine;

/// <summary>Counts the file reads and web requests that run in the background.</summary>
public static class BackgroundWork
{
    private static int s_count;

    /// <summary>
    /// Whether any background work is unfinished. Automated runs wait for it between frames, so that they go the same way on slow and fast machines.
    /// </summary>
    public static bool IsRunning => Volatile.Read(ref s_count) > 0;

    /// <summary>Counts a task as background work until it ends.</summary>
    /// <param name="then">Runs after the work, on any thread, and counts as a part of it.</param>
    public static Task<T> TrackAsBackgroundWork<T>(this Task<T> work, Action? then = null)
    {
        Interlocked.Increment(ref s_count);
        work.ContinueWith(
            _ =>
            {
                then?.Invoke();
                Interlocked.Decrement(ref s_count);
            },
            CancellationToken.None, TaskContinuationOptions.ExecuteSynchronously, TaskScheduler.Default);
        return work;
    }
}
