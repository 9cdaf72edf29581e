using System.Diagnostics;

namespace ContentBuilder;

/// <summary>Tells the terminal what is being made and how far it is, a line a second at most.</summary>
internal sealed class Progress
{
    private readonly Stopwatch m_sinceLine = new();
    private readonly string m_doing;
    private readonly int m_total;
    private int m_done;

    public Progress(string doing, int total)
    {
        (m_doing, m_total) = (doing, total);
        if (total > 0)
        {
            Tell();
        }
    }

    public void Advance()
    {
        lock (m_sinceLine)
        {
            if (++m_done == m_total || m_sinceLine.Elapsed.TotalSeconds >= 1)
            {
                Tell();
            }
        }
    }

    private void Tell()
    {
        Console.WriteLine($"{m_doing}: {m_done} of {m_total}");
        m_sinceLine.Restart();
    }
}
