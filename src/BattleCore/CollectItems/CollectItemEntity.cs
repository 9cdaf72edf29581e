namespace BattleCore;

/// <summary>
/// Something that players pick up. It comes flying out of its source, lies on the ground until somebody claims it, flies to
/// him and then does what its kind does; this kind does nothing.
/// </summary>
public class CollectItemEntity(BattleContext context, uint gid) : Entity(context)
{
    /// <summary>The way of picking up for which only the item's own radius counts.</summary>
    public const int PickUpByItemRadius = 2;

    // There from Init on.
    private LevelCollectItemMgr m_collectItemMgr = null!;
    private bool m_isAutoPick;

    // Battle times.
    private FP m_createTime;
    private FP m_curAutoPickTime;
    private FP m_beginCollectTime;

    public override string name => GetType().Name;

    public uint GID { get; } = gid;

    public CollectItemState ItemState { get; private set; }

    public CollectItemConfig ItemCfg { get; private set; } = null!;

    public uint ItemId => ItemCfg.ItemID;

    public CollectItemFuncType FuncType => (CollectItemFuncType)ItemCfg.FuncType;

    /// <summary>What a piece of loot is.</summary>
    public BootyConfig? m_bootyCfg { get; private set; }

    /// <summary>What the items were worth that became this one.</summary>
    public MergeItemData? m_mergeItemData { get; private set; }

    /// <summary>Who is picking it up.</summary>
    public ActorEntity? CurTouchActor { get; private set; }

    /// <summary>Whom it was dropped for.</summary>
    public ActorEntity? ToAtkActor { get; private set; }

    /// <summary>Where it comes flying from.</summary>
    public TSVector FromActorPos { get; private set; }

    public TSVector m_dropPos { get; private set; }

    public FP PickRadius => ItemCfg.PickRadius;

    /// <summary>The map cell under which the item can be found; none while it can't be picked up.</summary>
    internal ulong? OwnIndexKey { get; set; }

    protected BattleLevelLogic Logic => m_collectItemMgr.Logic;

    private LevelMapCollectEntityIndexer Indexer => Context.levelMapGrid2dMgr.CollectDataIndexer;

    public override EntityTypeDefine GetTypeId() => EntityTypeDefine.EntityMapCollectItem;

    public int GetPickUpType() => ItemCfg.PickUpMethod;

    public bool IsPickIng() => ItemState is CollectItemState.StartCollect or CollectItemState.BeCollecting;

    public void Init(
        LevelCollectItemMgr mgr, CollectItemConfig cfg, ActorEntity? owner, in TSVector fromPos, in TSVector dropPos,
        BootyConfig? bootyCfg, MergeItemData? mergeData)
    {
        m_collectItemMgr = mgr;
        ItemCfg = cfg;
        m_isAutoPick = cfg.AutoCollect == 1;
        m_createTime = Context.time;
        ToAtkActor = owner;
        FromActorPos = fromPos;
        m_dropPos = dropPos;
        m_bootyCfg = bootyCfg;
        m_mergeItemData = mergeData;
        Place(cfg.AppearTime != FP.Zero ? fromPos : dropPos);
        OnInit();
        CreateVisual();
    }

    /// <summary>One step. False when nothing will happen until somebody claims the item.</summary>
    public bool Update()
    {
        FlushVisualEvent();
        FP now = Context.time;
        switch (ItemState)
        {
            case CollectItemState.Appear:
                if (now - m_createTime >= ItemCfg.AppearTime)
                    Land(now);
                return true;
            case CollectItemState.Idle:
                if (m_isAutoPick && now - m_curAutoPickTime >= ItemCfg.AutoCollectTiem)
                    PickForOwner();
                else if (!m_isAutoPick)
                    return ItemCfg.ExistTime != 0;
                return true;
            case CollectItemState.StartCollect:
                m_beginCollectTime = now;
                ChangeState(CollectItemState.BeCollecting);
                return true;
            case CollectItemState.BeCollecting:
                if (now >= m_beginCollectTime + ItemCfg.CollectTime + ItemCfg.FlySpeed)
                    Arrive();
                return true;
            case CollectItemState.Collected:
                ChangeState(CollectItemState.Free);
                return true;
            default:
                return false;
        }
    }

    public bool IsFinish(FP now) => ItemState == CollectItemState.Free
        || (ItemState == CollectItemState.Idle && ItemCfg.ExistTime != 0 && now >= m_createTime + ItemCfg.ExistTime);

    public void TryCollect(ActorEntity actor)
    {
        if (ItemState != CollectItemState.Idle)
            return;
        if (Logic.CheckActorCanCollect(actor, this))
            SetAutoCollect(actor);
        else
            SendVisualEvent(EntityVisualEvent.LEVEL_CANT_GET_COLLECTITEM, actor, syncSend: true); // it may lie there without updates
    }

    /// <summary>Claims the item for an actor wherever he is. Other players' things are refused.</summary>
    public void SetAutoCollect(ActorEntity actor)
    {
        if (ActorEntityHelper.IsAlive(CurTouchActor) || (IsOwnersOnly && Context.actorMgr.IsMultiPlayer() && actor != ToAtkActor))
            return;
        CurTouchActor = actor;
        Indexer.RmvFromIndexer(this);
        ChangeState(CollectItemState.StartCollect);
        m_collectItemMgr.RequestUpdate(this);
    }

    /// <summary>Takes the item away because others replace it.</summary>
    public void SetAutoMerge()
    {
        Indexer.RmvFromIndexer(this);
        ChangeState(CollectItemState.Free);
        m_collectItemMgr.RequestUpdate(this);
    }

    /// <summary>The level is over.</summary>
    public virtual void SendLevelEndEvent()
    {
    }

    public void Destroy()
    {
        Indexer.RmvFromIndexer(this);
        DestoryVisual();
    }

    protected virtual void OnInit()
    {
    }

    /// <summary>The item has reached a living actor.</summary>
    protected virtual void OnCollectSucc(ActorEntity actor)
    {
    }

    private bool IsOwnersOnly => FuncType == CollectItemFuncType.AddBootys || ItemCfg.FuncParam2 == 1;

    private void Place(in TSVector pos) => transform.SetInitPos(pos, transform.forward);

    private void ChangeState(CollectItemState state)
    {
        ItemState = state;
        SendVisualEvent(EntityVisualEvent.LEVEL_COLLECTITEM_DATA_CHG);
    }

    private void Land(FP now)
    {
        m_curAutoPickTime = now;
        Place(m_dropPos);
        Indexer.AddToIndexer(this);
        ChangeState(CollectItemState.Idle);
    }

    private void PickForOwner()
    {
        m_isAutoPick = false;
        if (ToAtkActor is { } owner)
            SetAutoCollect(owner);
    }

    private void Arrive()
    {
        if (!ActorEntityHelper.IsDied(CurTouchActor))
            OnCollectSucc(CurTouchActor);
        ChangeState(CollectItemState.Collected);
    }
}
