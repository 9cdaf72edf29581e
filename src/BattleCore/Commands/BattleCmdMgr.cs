using ZorGame;

namespace BattleCore;

/// <summary>Queues the commands of one player, runs them once in their frame, and drops them at its end.</summary>
public sealed class BattleCmdMgr(uint actorId, BattleContext context)
{
    private readonly BattleContext m_context = context;
    private readonly List<BattleCmdRun> m_listCmd = [];
    private readonly List<BattleCmdRun> m_lateCmd = [];
    private BattleCmdRun? m_moveCmd;
    private int m_pastCmdCount;
    private bool m_isInFrame;

    /// <summary>0 for commands without an actor.</summary>
    public uint ActorId { get; } = actorId;

    /// <summary>
    /// Queues the command for the next run. What a view asks for while the frame runs is too late for it, and would be
    /// recorded without having run: it waits.
    /// </summary>
    public void AddCmdData(BattleFrameCmd cmdData)
    {
        BattleCmdRun? cmdRun = BattleCmdRunFactory.CreateRunData(cmdData, m_context);
        if (cmdRun == null)
            return;
        if (m_isInFrame)
            m_lateCmd.Add(cmdRun);
        else
            AddToCmdQueue(cmdRun);
    }

    public void RunFrameCmd()
    {
        m_isInFrame = true;
        ActorEntity? actor = ActorId == 0 ? null : m_context.actorMgr.GetActorById(ActorId);
        m_moveCmd?.Run(actor);
        foreach (BattleCmdRun cmdRun in m_listCmd)
            cmdRun.Run(actor);
    }

    /// <summary>Writes what ran in this frame; the move, which ran first, comes last.</summary>
    public void Record(InputCmdDataSet set)
    {
        foreach (BattleCmdRun cmdRun in m_listCmd)
            set.AddCmd(cmdRun.CmdData);
        if (m_moveCmd != null)
            set.AddCmd(m_moveCmd.CmdData);
    }

    public void EndFrame()
    {
        foreach (BattleCmdRun cmdRun in m_listCmd)
        {
            cmdRun.Clear();
            cmdRun.SelfDestroy();
        }

        m_pastCmdCount += m_listCmd.Count;
        m_listCmd.Clear();
        m_moveCmd?.Clear();
        m_moveCmd?.SelfDestroy();
        m_moveCmd = null;

        m_isInFrame = false;
        foreach (BattleCmdRun cmdRun in m_lateCmd)
            AddToCmdQueue(cmdRun);
        m_lateCmd.Clear();
    }

    private void AddToCmdQueue(BattleCmdRun cmdRun)
    {
        if (cmdRun.CmdType == FrameCmdType.FRAME_CMD_MOVE)
        {
            m_moveCmd?.SelfDestroy();
            m_moveCmd = cmdRun;
            return;
        }

        bool merged = false;
        foreach (BattleCmdRun queued in m_listCmd)
        {
            if (queued.CmdType == cmdRun.CmdType)
                merged = queued.Merge(cmdRun);
        }

        if (merged || !HasRoomInRecord(cmdRun))
            cmdRun.SelfDestroy();
        else
            m_listCmd.Add(cmdRun);
    }

    /// <summary>
    /// A record holds a limited number of commands, and one that can't be written loses the player the whole result.
    /// Every peer counts the same commands, so all refuse the same ones.
    /// </summary>
    private bool HasRoomInRecord(BattleCmdRun cmdRun)
    {
        if (m_pastCmdCount + m_listCmd.Count < InputCmdDataSet.MaxFrameCmdCnt)
            return true;
        BLogger.Warning("actor {0} has no commands left, refused: {1}", ActorId, cmdRun.CmdType);
        return false;
    }
}
