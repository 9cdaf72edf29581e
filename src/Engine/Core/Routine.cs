using System.Collections;

namespace Engine;

/// <summary>Something a routine can wait for by yielding it.</summary>
public interface IWait
{
    bool IsDone { get; }
}

/// <summary>The moments in a frame at which routines go on.</summary>
internal enum WaitPoint
{
    Frame,
    EndOfFrame,
}

/// <summary>What routines yield besides null (the next frame), another routine, an iterator or any <see cref="IWait"/>.</summary>
public static class Wait
{
    public static readonly object EndOfFrame = WaitPoint.EndOfFrame;

    /// <summary>Waits for some seconds of game time.</summary>
    public static IWait Seconds(float seconds) => new TimeWait(() => Clock.Time, seconds);

    public static IWait RealSeconds(float seconds) => new TimeWait(() => Clock.RealTime, seconds);

    private sealed class TimeWait(Func<float> clock, float seconds) : IWait
    {
        private readonly float m_end = clock() + seconds;

        public bool IsDone => clock() >= m_end;
    }
}

/// <summary>
/// Work spread over frames. It runs up to its first wait before the starting call returns, goes on between the
/// updates and the late updates, and ends with its host's scene object or when that is switched off.
/// </summary>
public sealed class Routine : IWait
{
    private static readonly List<Routine> s_running = [];

    private readonly Stack<IEnumerator> m_steps = new();
    private readonly Component? m_host;
    private object? m_waitingFor;

    private Routine(Component? host, IEnumerator steps, string name)
    {
        m_host = host;
        m_steps.Push(steps);
        Name = name;
    }

    public string Name { get; }

    public bool IsDone { get; private set; }

    /// <param name="host">The component whose scene object the routine ends with; none for one that only ends by itself.</param>
    public static Routine Start(IEnumerator steps, Component? host = null, string name = "")
    {
        var routine = new Routine(host, steps, name);
        s_running.Add(routine);
        routine.Advance();
        return routine;
    }

    /// <summary>Stops the routine; harmless when it has ended or its host is gone.</summary>
    public void Stop()
    {
        if (IsDone)
            return;

        IsDone = true;
        foreach (var steps in m_steps)
            (steps as IDisposable)?.Dispose();

        m_steps.Clear();
    }

    internal static void StopAll(SceneObject host, string? name = null)
    {
        for (var i = 0; i < s_running.Count; i++)
        {
            var routine = s_running[i];
            if (routine.m_host is { } component && ReferenceEquals(component.SceneObject, host) && (name is null || routine.Name == name))
                routine.Stop();
        }
    }

    internal static void RunAll(WaitPoint point)
    {
        // Routines started meanwhile have had their first run; they go on in the next frame.
        var count = s_running.Count;
        for (var i = 0; i < count; i++)
        {
            var routine = s_running[i];
            if (!routine.IsDone && routine.IsDue(point))
                routine.Advance();
        }

        s_running.RemoveAll(static r => r.IsDone);
    }

    internal static void Clear()
    {
        s_running.ForEach(static r => r.Stop());
        s_running.Clear();
    }

    private bool IsDue(WaitPoint point) => m_waitingFor switch
    {
        WaitPoint own => own == point,
        IWait wait => point == WaitPoint.Frame && wait.IsDone,
        _ => point == WaitPoint.Frame,
    };

    private void Advance()
    {
        try
        {
            while (!IsDone && m_steps.TryPeek(out var steps))
            {
                if (!steps.MoveNext())
                {
                    if (!IsDone)
                        m_steps.Pop();

                    continue;
                }

                m_waitingFor = steps.Current;
                if (m_waitingFor is IEnumerator inner)
                {
                    m_steps.Push(inner);
                    continue;
                }

                return;
            }

            IsDone = true;
        }
        catch (Exception e)
        {
            Log.Error(e, m_host is null ? Name : m_host);
            Stop();
        }
    }
}
