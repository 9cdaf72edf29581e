/*
 * Counts finished jobs and prints a line at the start, then whenever a job ends a second or more
 * after the last line.
 */
using System.Diagnostics;

namespace ContentBuilder;

/// <summary>Prints the progress of a step, at most once a second.</summary>
internal sealed class Progress
{
    private readonly Stopwatch m_sinceLine = new();
    private readonly string m_doing;
    private readonly int m_total;
    private int m_done;

    public Progress(string doing, int total)
    {
        m_doing = doing;
        m_total = total;
        if (total > 0)
            PrintLine();
    }

    public void Advance()
    {
        lock (m_sinceLine)
        {
            // The last job prints at once, so that the count shown ends at the total.
            if (++m_done == m_total || m_sinceLine.Elapsed.TotalSeconds >= 1)
                PrintLine();
        }
    }

    private void PrintLine()
    {
        Console.WriteLine($"{m_doing}: {m_done} of {m_total}");
        m_sinceLine.Restart();
    }
}
