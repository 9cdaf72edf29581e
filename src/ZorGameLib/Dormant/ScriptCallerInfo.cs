namespace ZorGame;

/// <summary>A running script function. Memory is in kilobytes.</summary>
public sealed class ScriptCallerInfo
{
    public string funcName = "";

    /// <summary>Whether it ended with a tail call; it is then removed when the called function returns.</summary>
    public bool m_inTailReturn;

    /// <summary>Memory at the time of the call.</summary>
    public int m_startMemory;

    /// <summary>Memory used by the profiler during the call.</summary>
    public int m_profileUsedMemory;

    /// <summary>Memory added by the functions it called.</summary>
    public int m_childGcMemory;

    public void Reset()
    {
        m_inTailReturn = false;
        m_startMemory = m_profileUsedMemory = m_childGcMemory = 0;
    }
}

/// <summary>Pool of reusable entries.</summary>
public sealed class ScriptCallerInfoPool
{
    private readonly Stack<ScriptCallerInfo> m_list = new();

    public ScriptCallerInfo Alloc(string name)
    {
        var entry = m_list.TryPop(out var free) ? free : new();
        entry.Reset();
        entry.funcName = name;
        return entry;
    }

    public void Free(ScriptCallerInfo entry) => m_list.Push(entry);
}
