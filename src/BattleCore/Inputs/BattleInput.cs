namespace BattleCore;

/// <summary>Base of the sources of frame commands. It holds a command queue for each player, runs the commands of a frame and records them.</summary>
public abstract class BattleInput
{
    private readonly List<BattleCmdMgr> m_listCmdMgr = [];

    public BattleContext Context { get; private set; } = null!;

    public void Init(BattleContext context)
    {
        Context = context;
        OnInit();
    }

    public void CreatePlayerCmdMgr(uint actorId) => m_listCmdMgr.Add(new BattleCmdMgr(actorId, Context));

    public BattleCmdMgr? FindCmdMgr(uint actorId)
    {
        foreach (var mgr in m_listCmdMgr)
        {
            if (mgr.ActorId == actorId)
                return mgr;
        }

        return null;
    }

    /// <summary>Queues a copy of the command for the next run.</summary>
    public void AddCmdData(BattleFrameCmd cmdData, ActorEntity entity) => FindCmdMgr(entity.ActorID)?.AddCmdData(cmdData);

    protected void AddCmdData(ReadOnlySpan<BattleFrameCmd> cmds, ActorEntity entity)
    {
        var mgr = FindCmdMgr(entity.ActorID);
        foreach (var cmd in cmds)
            mgr?.AddCmdData(cmd);
    }

    public void BeginFrame(uint frameId) => CollectInput(frameId);

    public void RunCmd(uint frameId)
    {
        foreach (var mgr in m_listCmdMgr)
            mgr.RunFrameCmd();

        AfterRunCmd(frameId);
    }

    public void EndFrame(uint frameId)
    {
        foreach (var mgr in m_listCmdMgr)
            mgr.EndFrame();

        OnEndFrame(frameId);
    }

    /// <summary>Records the frame's commands. Called before EndFrame removes them.</summary>
    public void CollectFrameInputSet(InputCmdDataSet set, uint frameId)
    {
        foreach (var mgr in m_listCmdMgr)
        {
            set.BeginFrameInput(frameId, mgr.ActorId);
            mgr.Record(set);
            set.EndFrameInput();
        }

        set.TotalRunFrameCount = frameId;
    }

    protected virtual void OnInit()
    {
    }

    /// <summary>Passes this frame's commands to AddCmdData.</summary>
    protected abstract void CollectInput(uint frameId);

    protected virtual void AfterRunCmd(uint frameId)
    {
    }

    protected virtual void OnEndFrame(uint frameId)
    {
    }
}
