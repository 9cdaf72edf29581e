namespace Engine;

/// <summary>Files that are read and servers that are asked beside the game's frames.</summary>
public static class SideWork
{
    private static int s_count;

    /// <summary>Who waits for it between frames plays the same on a slow machine as on a fast one.</summary>
    public static bool IsGoingOn => Volatile.Read(ref s_count) > 0;

    /// <param name="then">Belongs to it, and runs on any thread.</param>
    public static Task<T> AsSideWork<T>(this Task<T> work, Action? then = null)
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
