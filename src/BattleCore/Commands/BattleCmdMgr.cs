namespace BattleCore;

/// <summary>The command queue of one player. Commands run once, in their frame, and are removed at its end.</summary>
public sealed class BattleCmdMgr(uint actorId, BattleContext context)
{
    private readonly BattleContext m_context = context;
    private readonly List<BattleCmdRun> m_listCmd = [];
    private readonly List<BattleCmdRun> m_lateCmd = [];
    private readonly RecordBudget m_budget = new();
    private BattleCmdRun? m_moveCmd;
    private bool m_isInFrame;

    /// <summary>0 for commands without an actor.</summary>
    public uint ActorId { get; } = actorId;

    /// <summary>Number of commands dropped because the battle's record is full.</summary>
    public int RefusedCount { get; private set; }

    /// <summary>
    /// Queues the command for the next run. Commands that arrive while a frame runs wait for the next frame: otherwise they would
    /// be recorded without having run.
    /// </summary>
    public void AddCmdData(BattleFrameCmd cmdData)
    {
        var cmdRun = BattleCmdRunFactory.CreateRunData(cmdData, m_context);
        if (cmdRun is null)
            return;

        if (m_isInFrame)
            m_lateCmd.Add(cmdRun);
        else
            AddToCmdQueue(cmdRun);
    }

    public void RunFrameCmd()
    {
        m_isInFrame = true;
        var actor = ActorId == 0 ? null : m_context.actorMgr.GetActorById(ActorId);
        m_moveCmd?.Run(actor);
        foreach (var cmdRun in m_listCmd)
            cmdRun.Run(actor);
    }

    /// <summary>Records the commands that ran in this frame. The move ran first but is recorded last.</summary>
    public void Record(InputCmdDataSet set)
    {
        foreach (var cmdRun in m_listCmd)
            set.AddCmd(cmdRun.CmdData);

        if (m_moveCmd is not null)
            set.AddCmd(m_moveCmd.CmdData);
    }

    public void EndFrame()
    {
        foreach (var cmdRun in m_listCmd)
        {
            cmdRun.Clear();
            cmdRun.SelfDestroy();
        }

        m_budget.EndFrame(m_listCmd.Count, m_moveCmd is not null);
        m_listCmd.Clear();
        m_moveCmd?.Clear();
        m_moveCmd?.SelfDestroy();
        m_moveCmd = null;

        m_isInFrame = false;
        foreach (var cmdRun in m_lateCmd)
            AddToCmdQueue(cmdRun);

        m_lateCmd.Clear();
    }

    private void AddToCmdQueue(BattleCmdRun cmdRun)
    {
        if (cmdRun.CmdType == FrameCmdType.FRAME_CMD_MOVE)
            QueueMove(cmdRun);
        else if (Merge(cmdRun))
            cmdRun.SelfDestroy();
        else if (m_budget.HasRoomFor(cmdRun.CmdType, m_listCmd.Count))
            m_listCmd.Add(cmdRun);
        else
            Refuse(cmdRun);
    }

    private void QueueMove(BattleCmdRun cmdRun)
    {
        if (!m_budget.HasRoomForMove(m_context.actorMgr.GetPlayerEntityList().Count))
        {
            Refuse(cmdRun);
            return;
        }

        m_moveCmd?.SelfDestroy();
        m_moveCmd = cmdRun;
    }

    /// <summary>Merges the command into a queued one of its type. False when it needs a place of its own.</summary>
    private bool Merge(BattleCmdRun cmdRun)
    {
        var merged = false;
        foreach (var queued in m_listCmd)
        {
            if (queued.CmdType == cmdRun.CmdType)
                merged = queued.Merge(cmdRun);
        }

        return merged;
    }

    private void Refuse(BattleCmdRun cmdRun)
    {
        // A boss's HP come from the server, not from the player, who is told of his refused commands.
        if (cmdRun.CmdType != FrameCmdType.FRAME_CMD_SET_WORLDBOSS_HP)
            RefusedCount++;

        cmdRun.SelfDestroy();
    }
}
