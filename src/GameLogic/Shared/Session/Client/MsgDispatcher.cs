using Engine;
using net;

namespace Q9Game;

/// <summary>
/// Passes received packages to the handlers of their command, and replies also to the handler of their request. Each of the latter
/// is called exactly once, with a timeout if no reply comes.
/// </summary>
public sealed class MsgDispatcher
{
    /// <summary>Number of requests that can wait for replies at the same time.</summary>
    private const int c_slots = 256;
    private const int c_checksPerFrame = 10;

    private readonly Waiting[] m_slots = new Waiting[c_slots];

    /// <summary>The arrays are copied on every change, so that a handler may add or remove handlers.</summary>
    private readonly Dictionary<int, CSMsgDelegate[]> m_mapCmdHandle = [];

    private int m_dwLastCheckIndex;
    private float m_lostAt = float.MinValue;

    /// <summary>Seconds until a request without a reply times out.</summary>
    public float m_timeout = 5;

    public bool IsWaiting => Array.Exists(m_slots, static slot => slot.Handler is not null);

    /// <summary>
    /// Whether the handler of a request is being called that was sent before the connection was lost. The player has already been told of that.
    /// </summary>
    public bool IsTimeoutAfterDisconnect { get; private set; }

    /// <summary>Registers the handler of a request's reply. If its slot is still taken by the request 256 earlier, that one times out.</summary>
    public void RegSeqHandle(uint dwMsgSeqID, int iResCmdID, CSMsgDelegate msgDelegate)
    {
        var index = (int)(dwMsgSeqID % c_slots);
        if (m_slots[index].Handler is not null)
            FinishRequest(index, CSMsgResult.MsgTimeOut, null);

        m_slots[index] = new(msgDelegate, GameTime.unscaledTime, dwMsgSeqID, iResCmdID);
    }

    public void RegCmdHandle(int iCmdID, CSMsgDelegate msgDelegate)
    {
        var handlers = m_mapCmdHandle.GetValueOrDefault(iCmdID, []);
        if (!handlers.Contains(msgDelegate))
            m_mapCmdHandle[iCmdID] = [.. handlers, msgDelegate];
    }

    public void RmvCmdHandle(int iCmdID, CSMsgDelegate msgDelegate) =>
        m_mapCmdHandle[iCmdID] = [.. m_mapCmdHandle.GetValueOrDefault(iCmdID, []).Where(handler => handler != msgDelegate)];

    public void NotifyMsg(CSPkg msg)
    {
        NotifyCmdHandle(msg.Head.Cmd, CSMsgResult.NoError, msg);
        var index = (int)(msg.Head.Echo % c_slots);
        var waiting = m_slots[index];
        if (waiting.Handler is not null && waiting.Seq == msg.Head.Echo && waiting.ResCmd == msg.Head.Cmd)
            FinishRequest(index, CSMsgResult.NoError, msg);
    }

    /// <summary>Passes on a package with the short head, which is never a reply to a request.</summary>
    public void NotifyMiniMsg(CSMiniPkg msg)
    {
        var (magic, cmd, length) = (msg.Head.Magic, msg.Head.Cmd, msg.Head.PkgLen);
        NotifyCmdHandle(cmd, CSMsgResult.NoError, new CSPkg { Head = { Magic = magic, Cmd = cmd, PkgLen = length }, Body = msg.Body });
    }

    /// <summary>Calls all handlers of a command.</summary>
    /// <returns>Whether the command has any handlers.</returns>
    public bool NotifyCmdHandle(int cmdID, CSMsgResult result, CSPkg? pkg)
    {
        var handlers = m_mapCmdHandle.GetValueOrDefault(cmdID, []);
        foreach (var handler in handlers)
            InvokeHandler(handler, result, pkg);

        return handlers.Length > 0;
    }

    /// <summary>Notes when the connection was lost, for <see cref="IsTimeoutAfterDisconnect"/>.</summary>
    public void OnDisconnected() => m_lostAt = GameTime.unscaledTime;

    /// <summary>Checks a few requests for a timeout in each frame.</summary>
    public void Update()
    {
        for (var i = 0; i < c_checksPerFrame; i++)
        {
            m_dwLastCheckIndex = (m_dwLastCheckIndex + 1) % c_slots;
            var waiting = m_slots[m_dwLastCheckIndex];
            if (waiting.Handler is null || GameTime.unscaledTime <= waiting.Since + m_timeout)
                continue;

            IsTimeoutAfterDisconnect = waiting.Since <= m_lostAt;
            FinishRequest(m_dwLastCheckIndex, CSMsgResult.MsgTimeOut, null);
            IsTimeoutAfterDisconnect = false;
        }
    }

    private void FinishRequest(int index, CSMsgResult result, CSPkg? pkg)
    {
        var waiting = m_slots[index];

        // Cleared first, because the handler may send the next request.
        m_slots[index] = default;
        if (waiting.Seq != 0)
            GameEvent.Get<ICommUI>().FinWaitUI(waiting.Seq);

        InvokeHandler(waiting.Handler!, result, pkg);
    }

    /// <summary>Calls a handler. An exception is logged, so that the other handlers still get the package.</summary>
    private static void InvokeHandler(CSMsgDelegate handler, CSMsgResult result, CSPkg? pkg)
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

    /// <param name="Since">Time at which the request was sent.</param>
    private readonly record struct Waiting(CSMsgDelegate? Handler, float Since, uint Seq, int ResCmd);
}
