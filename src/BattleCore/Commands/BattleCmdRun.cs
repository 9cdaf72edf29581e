namespace BattleCore;

/// <summary>A command on its way through one frame: where a player's intent touches the simulation. Pooled.</summary>
public abstract class BattleCmdRun : FMemPoolObject
{
    private BattleFrameCmd m_cmdData = new();

    public BattleContext Context { get; private set; } = null!;

    /// <summary>The runner's own copy of its command, kept and reused for its whole pooled life.</summary>
    public BattleFrameCmd CmdData => m_cmdData;

    public FrameCmdType CmdType => (FrameCmdType)m_cmdData.Type;

    public void Init(BattleFrameCmd cmdData, BattleContext context)
    {
        Context = context;
        cmdData.CopyTo(ref m_cmdData);
    }

    public void Run(ActorEntity? entity) => OnRun(entity);

    public void Clear() => OnClear();

    /// <summary>Goes back to the pool of its class.</summary>
    public abstract void SelfDestroy();

    /// <summary>Takes over a newer command of the same type; true when that one isn't needed any more.</summary>
    public virtual bool Merge(BattleCmdRun cmdRun) => false;

    public virtual void InitFromPool()
    {
    }

    public virtual void Destroy()
    {
    }

    protected abstract void OnRun(ActorEntity? entity);

    /// <summary>At the end of the frame in which the command ran.</summary>
    protected virtual void OnClear()
    {
    }
}
