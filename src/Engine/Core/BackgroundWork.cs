namespace Engine;

/// <summary>Runs work in the background, and counts it together with file reads and web requests.</summary>
public static class BackgroundWork
{
    private static int s_count;

    /// <summary>
    /// Whether any background work is unfinished. Automated runs wait for it between frames, so that they go the same way on slow and fast machines.
    /// </summary>
    public static bool IsRunning => Volatile.Read(ref s_count) > 0;

    /// <summary>Runs work on another thread, and passes its result to the main thread. If it fails, its exception is logged there instead.</summary>
    /// <returns>The work without the action that gets its result.</returns>
    public static Task Run<T>(Func<T> work, Action<T> then)
    {
        var task = Task.Run(work);
        return task.TrackAsBackgroundWork(() => EngineLoop.Post(() => then(task.Result)));
    }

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
