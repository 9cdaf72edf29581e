namespace ZorGame;

/// <summary>Connects the profiler to a script engine.</summary>
public interface IScriptProfileNativeCallBack
{
    /// <summary>Current memory of the script engine, in kilobytes.</summary>
    int GetCurrScriptMemory();
}

/// <summary>
/// Tracks the calls of a script engine. When a function returns, it allocates as much memory as the function did, so that a .NET
/// profiler shows the memory of scripts.
/// </summary>
public sealed class ScriptCallProfiler : BBehaviourSingleton<ScriptCallProfiler>
{
    /// <summary>Types of events that the script engine reports.</summary>
    private const int c_call = 0, c_return = 1, c_tailCall = 4;
    private const int c_kilobyte = 1024, c_largestBlock = 10 << 20;

    private readonly Stack<ScriptCallerInfo> m_listCallStack = new();
    private readonly ScriptCallerInfoPool m_pool = new();
    private IScriptProfileNativeCallBack? m_callback;

    public uint m_callCount;

    /// <summary>Depth of the call stack in the last frame.</summary>
    public int m_callStackCount;

    /// <summary>Only tracks the calls, without allocating memory.</summary>
    public bool m_silence;

    public int GetCurrScriptMemory => m_callback?.GetCurrScriptMemory() ?? 0;

    public void SetProfileCallBack(IScriptProfileNativeCallBack callback) => m_callback = callback;

    /// <param name="memSize">Memory of the scripts at the event. What was added since is used by the profiler itself.</param>
    public void Report(int eventType, string funcId, int memSize)
    {
        if (eventType == c_tailCall && m_listCallStack.TryPeek(out var caller))
            caller.m_inTailReturn = true;

        var used = Math.Max(GetCurrScriptMemory - memSize, 0);
        if (eventType is c_call or c_tailCall)
            Push(funcId, memSize, used);
        else if (eventType == c_return)
            RemoveQueue(funcId, used);
    }

    /// <summary>Removes a function that has returned, the functions it called, and its callers that ended with a tail call.</summary>
    public void RemoveQueue(string funcId, int profileUsedMem)
    {
        for (var isFound = false; !isFound && m_listCallStack.Count > 0; profileUsedMem = 0)
        {
            isFound = m_listCallStack.Peek().funcName == funcId;
            RemoveTop(profileUsedMem);
        }

        while (m_listCallStack.TryPeek(out var caller) && caller.m_inTailReturn)
            RemoveTop(0);
    }

    public ScriptCallerInfo? RemoveTop(int profileUsedMem)
    {
        if (!m_listCallStack.TryPop(out var entry))
            return null;

        var total = profileUsedMem + entry.m_profileUsedMemory;
        var own = Math.Max(GetCurrScriptMemory - total - entry.m_startMemory, 0);
        AllocateKilobytes(own - entry.m_childGcMemory);
        m_pool.Free(entry);
        if (!m_listCallStack.TryPeek(out var caller))
            return entry;

        caller.m_profileUsedMemory += total;
        caller.m_childGcMemory += own;
        return entry;
    }

    protected override void Update() => m_callStackCount = m_listCallStack.Count;

    private void Push(string funcId, int memSize, int used)
    {
        var entry = m_pool.Alloc(funcId);
        entry.m_startMemory = memSize;
        entry.m_profileUsedMemory = used;
        m_callCount++;
        m_listCallStack.Push(entry);
    }

    private void AllocateKilobytes(int kilobytes)
    {
        if (kilobytes > 0 && !m_silence)
            GC.KeepAlive(new byte[Math.Min((long)kilobytes * c_kilobyte, c_largestBlock)]);
    }
}
