namespace BattleCore;

/// <summary>Runs a command in its frame. Pooled.</summary>
public abstract class BattleCmdRun : FMemPoolObject
{
    private BattleFrameCmd m_cmdData = new();

    public BattleContext Context { get; private set; } = null!;

    /// <summary>This object's own copy of the command, reused with the object.</summary>
    public BattleFrameCmd CmdData => m_cmdData;

    public FrameCmdType CmdType => (FrameCmdType)m_cmdData.Type;

    public void Init(BattleFrameCmd cmdData, BattleContext context)
    {
        Context = context;
        cmdData.CopyTo(ref m_cmdData);
    }

    public void Run(ActorEntity? entity) => OnRun(entity);

    public void Clear() => OnClear();

    /// <summary>Returns the object to its pool.</summary>
    public abstract void SelfDestroy();

    /// <summary>Replaces the command by a newer one of the same type. True if the newer one is then no longer needed.</summary>
    public virtual bool Merge(BattleCmdRun cmdRun) => false;

    public virtual void InitFromPool()
    {
    }

    public virtual void Destroy()
    {
    }

    protected abstract void OnRun(ActorEntity? entity);

    /// <summary>Called at the end of the frame in which the command ran.</summary>
    protected virtual void OnClear()
    {
    }
}
