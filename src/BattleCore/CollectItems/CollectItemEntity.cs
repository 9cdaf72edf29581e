namespace BattleCore;

/// <summary>
/// An item that players collect. It flies from its source to the ground, lies there until an actor claims it, flies to the actor
/// and then takes effect. This base class has no effect.
/// </summary>
public class CollectItemEntity(BattleContext context, uint gid) : Entity(context)
{
    /// <summary>Value of PickUpMethod for which only the item's own radius counts.</summary>
    public const int PickUpByItemRadius = 2;

    // Set by Init.
    private LevelCollectItemMgr m_collectItemMgr = null!;
    private bool m_isAutoPick;

    // Battle times.
    private FP m_createTime;
    private FP m_landTime;
    private FP m_beginCollectTime;

    public override string name => GetType().Name;

    public uint GID { get; } = gid;

    public CollectItemState ItemState { get; private set; }

    public CollectItemConfig ItemCfg { get; private set; } = null!;

    public uint ItemId => ItemCfg.ItemID;

    public CollectItemFuncType FuncType => (CollectItemFuncType)ItemCfg.FuncType;

    /// <summary>Table row of a piece of loot.</summary>
    public BootyConfig? m_bootyCfg { get; private set; }

    /// <summary>For a merged item: what the original items were worth.</summary>
    public MergeItemData? m_mergeItemData { get; private set; }

    /// <summary>The actor that is collecting the item.</summary>
    public ActorEntity? CurTouchActor { get; private set; }

    /// <summary>The actor for which the item was dropped.</summary>
    public ActorEntity? ToAtkActor { get; private set; }

    /// <summary>Start position of the flight.</summary>
    public TSVector FromActorPos { get; private set; }

    public TSVector m_dropPos { get; private set; }

    public FP PickRadius => ItemCfg.PickRadius;

    /// <summary>Key of the map cell in which the item is listed; null while it can't be collected.</summary>
    internal ulong? OwnIndexKey { get; set; }

    protected BattleLevelLogic Logic => m_collectItemMgr.Logic;

    /// <summary>Loot, and items of which every player gets his own.</summary>
    private bool IsOwnersOnly => FuncType == CollectItemFuncType.AddBootys || ItemCfg.FuncParam2 == 1;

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
        SetPosition(cfg.AppearTime != FP.Zero ? fromPos : dropPos);
        OnInit();
        CreateVisual();
    }

    /// <summary>Updates the item. False when it needs no updates until somebody claims it.</summary>
    public bool Update()
    {
        FlushVisualEvent();
        var now = Context.time;
        switch (ItemState)
        {
            case CollectItemState.Appear:
                if (now - m_createTime >= ItemCfg.AppearTime)
                    Land(now);

                return true;
            case CollectItemState.Idle:
                if (m_isAutoPick && now - m_landTime >= ItemCfg.AutoCollectTiem)
                    SendToOwner();
                else if (!m_isAutoPick)
                    return ItemCfg.ExistTime != 0;

                return true;
            case CollectItemState.StartCollect:
                m_beginCollectTime = now;
                ChangeState(CollectItemState.BeCollecting);
                return true;
            case CollectItemState.BeCollecting:
                if (now >= m_beginCollectTime + ItemCfg.CollectTime + ItemCfg.FlySpeed) // FlySpeed is the flight's duration
                    FinishCollecting();

                return true;
            case CollectItemState.Collected:
                ChangeState(CollectItemState.Free);
                return true;
            default:
                return false;
        }
    }

    /// <summary>Whether the item has been used up or has lain for too long.</summary>
    public bool IsFinish(FP now) => ItemState == CollectItemState.Free
        || (ItemState == CollectItemState.Idle && ItemCfg.ExistTime != 0 && now >= m_createTime + ItemCfg.ExistTime);

    public void TryCollect(ActorEntity actor)
    {
        if (ItemState != CollectItemState.Idle)
            return;

        if (Logic.CheckActorCanCollect(actor, this))
            SetAutoCollect(actor);
        else
            SendVisualEvent(EntityVisualEvent.LEVEL_CANT_GET_COLLECTITEM, actor, syncSend: true); // sent immediately: an idle item may get no updates
    }

    /// <summary>Claims the item for an actor at any distance. Items that belong to other players are ignored.</summary>
    public void SetAutoCollect(ActorEntity actor)
    {
        if (ActorEntityHelper.Exists(CurTouchActor) || (IsOwnersOnly && Context.actorMgr.IsMultiPlayer() && actor != ToAtkActor))
            return;

        CurTouchActor = actor;
        Indexer.RmvFromIndexer(this);
        ChangeState(CollectItemState.StartCollect);
        m_collectItemMgr.RequestUpdate(this);
    }

    /// <summary>Removes the item because it is being merged into another one.</summary>
    public void SetAutoMerge()
    {
        Indexer.RmvFromIndexer(this);
        ChangeState(CollectItemState.Free);
        m_collectItemMgr.RequestUpdate(this);
    }

    /// <summary>Called at the end of the level.</summary>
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

    /// <summary>Called when the item has reached a living actor.</summary>
    protected virtual void OnCollectSucc(ActorEntity actor)
    {
    }

    private void SetPosition(in TSVector pos) => transform.SetInitPos(pos, transform.forward);

    private void ChangeState(CollectItemState state)
    {
        ItemState = state;
        SendVisualEvent(EntityVisualEvent.LEVEL_COLLECTITEM_DATA_CHG);
    }

    private void Land(FP now)
    {
        m_landTime = now;
        SetPosition(m_dropPos);
        Indexer.AddToIndexer(this);
        ChangeState(CollectItemState.Idle);
    }

    private void SendToOwner()
    {
        m_isAutoPick = false;
        if (ToAtkActor is { } owner)
            SetAutoCollect(owner);
    }

    private void FinishCollecting()
    {
        if (!ActorEntityHelper.IsDied(CurTouchActor))
            OnCollectSucc(CurTouchActor);

        ChangeState(CollectItemState.Collected);
    }
}
