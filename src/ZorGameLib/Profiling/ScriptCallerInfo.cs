namespace ZorGame;

/// <summary>A script function that is running. Memory is in kilobytes.</summary>
public sealed class ScriptCallerInfo
{
    public string funcName = "";

    /// <summary>It ended by calling another function, and goes when that one returns.</summary>
    public bool m_inTailReturn;

    /// <summary>When it was called.</summary>
    public int m_startMemory;

    /// <summary>What the measuring itself took meanwhile.</summary>
    public int m_profileUsedMemory;

    /// <summary>What the functions that it called have added.</summary>
    public int m_childGcMemory;

    public void Reset()
    {
        m_inTailReturn = false;
        m_startMemory = m_profileUsedMemory = m_childGcMemory = 0;
    }
}

/// <summary>Entries to be used again, the one given back last first.</summary>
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
