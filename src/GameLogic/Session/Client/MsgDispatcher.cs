using Engine;
using net;

namespace Q9Game;

/// <summary>
/// Takes received packages to their listeners, and replies also to who waits for them. Every waiting handler is called
/// exactly once.
/// </summary>
public sealed class MsgDispatcher
{
    private const int c_slots = 256;
    private const int c_checksPerFrame = 10;

    private readonly Waiting[] m_slots = new Waiting[c_slots];

    /// <summary>The arrays are replaced by every change and never changed themselves: a listener may add and remove others.</summary>
    private readonly Dictionary<int, CSMsgDelegate[]> m_mapCmdHandle = [];

    private int m_dwLastCheckIndex;
    private float m_lostAt = float.MinValue;

    /// <summary>Seconds until a request counts as unanswered.</summary>
    public float m_timeout = 5;

    public bool IsWaiting => Array.Exists(m_slots, static slot => slot.Handler is not null);

    /// <summary>The request that is given up just now was sent on a line that has been lost since. The player has heard of that.</summary>
    public bool IsOfLostLine { get; private set; }

    /// <summary>Waits for the reply to a request. One that is 256 requests older and still waits for its own gives up.</summary>
    public void RegSeqHandle(uint dwMsgSeqID, int iResCmdID, CSMsgDelegate msgDelegate)
    {
        var index = (int)(dwMsgSeqID % c_slots);
        if (m_slots[index].Handler is not null) Finish(index, CSMsgResult.MsgTimeOut, null);
        m_slots[index] = new(msgDelegate, GameTime.unscaledTime, dwMsgSeqID, iResCmdID);
    }

    public void RegCmdHandle(int iCmdID, CSMsgDelegate msgDelegate)
    {
        var handlers = m_mapCmdHandle.GetValueOrDefault(iCmdID, []);
        if (!handlers.Contains(msgDelegate)) m_mapCmdHandle[iCmdID] = [.. handlers, msgDelegate];
    }

    public void RmvCmdHandle(int iCmdID, CSMsgDelegate msgDelegate) =>
        m_mapCmdHandle[iCmdID] = [.. m_mapCmdHandle.GetValueOrDefault(iCmdID, []).Where(handler => handler != msgDelegate)];

    public void NotifyMsg(CSPkg msg)
    {
        NotifyCmdHandle(msg.Head.Cmd, CSMsgResult.NoError, msg);
        var index = (int)(msg.Head.Echo % c_slots);
        var waiting = m_slots[index];
        if (waiting.Handler is not null && waiting.Seq == msg.Head.Echo && waiting.ResCmd == msg.Head.Cmd) Finish(index, CSMsgResult.NoError, msg);
    }

    /// <summary>Packages with the short head answer no request.</summary>
    public void NotifyMiniMsg(CSMiniPkg msg)
    {
        var (magic, cmd, length) = (msg.Head.Magic, msg.Head.Cmd, msg.Head.PkgLen);
        NotifyCmdHandle(cmd, CSMsgResult.NoError, new CSPkg { Head = { Magic = magic, Cmd = cmd, PkgLen = length }, Body = msg.Body });
    }

    /// <returns>True when somebody listens to the command.</returns>
    public bool NotifyCmdHandle(int cmdID, CSMsgResult result, CSPkg? pkg)
    {
        var handlers = m_mapCmdHandle.GetValueOrDefault(cmdID, []);
        foreach (var handler in handlers) Call(handler, result, pkg);
        return handlers.Length > 0;
    }

    /// <summary>What is still waiting will get no reply.</summary>
    public void OnLineLost() => m_lostAt = GameTime.unscaledTime;

    /// <summary>Looks at a few requests in every frame.</summary>
    public void Update()
    {
        for (var i = 0; i < c_checksPerFrame; i++)
        {
            m_dwLastCheckIndex = (m_dwLastCheckIndex + 1) % c_slots;
            var waiting = m_slots[m_dwLastCheckIndex];
            if (waiting.Handler is null || GameTime.unscaledTime <= waiting.Since + m_timeout) continue;
            IsOfLostLine = waiting.Since <= m_lostAt;
            Finish(m_dwLastCheckIndex, CSMsgResult.MsgTimeOut, null);
            IsOfLostLine = false;
        }
    }

    private void Finish(int index, CSMsgResult result, CSPkg? pkg)
    {
        var waiting = m_slots[index];

        // First, because the handler may send the next request.
        m_slots[index] = default;
        if (waiting.Seq != 0) GameEvent.Get<ICommUI>().FinWaitUI(waiting.Seq);
        Call(waiting.Handler!, result, pkg);
    }

    /// <summary>One that fails must not keep the others from their package.</summary>
    private static void Call(CSMsgDelegate handler, CSMsgResult result, CSPkg? pkg)
    {
        try
        {
            handler(result, pkg);
        }
        catch (Exception e)
        {
            Log.Error(e, $"{handler.Method.DeclaringType}.{handler.Method.Name}");
        }
    }

    /// <param name="Since">When the request was sent.</param>
    private readonly record struct Waiting(CSMsgDelegate? Handler, float Since, uint Seq, int ResCmd);
}
