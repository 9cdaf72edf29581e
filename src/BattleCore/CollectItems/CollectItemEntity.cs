namespace BattleCore;

/// <summary>Something on the ground that a player can pick up.</summary>
public class CollectItemEntity(BattleContext context, uint gid) : Entity(context)
{
    /// <summary>The way of picking up for which only the item's own radius counts.</summary>
    public const int PickUpByItemRadius = 2;

    public override string name => GetType().Name;

    public uint GID { get; } = gid;

    public CollectItemState ItemState { get; private set; }

    public CollectItemFuncType FuncType => (CollectItemFuncType)ItemCfg.FuncType;

    public int StackCount { get; protected set; } = 1;

    public CollectItemConfig ItemCfg { get; private set; } = null!; // from Init on

    public uint ItemId => ItemCfg.ItemID;

    public bool IsDestroy { get; private set; }

    /// <summary>Who is picking it up.</summary>
    public ActorEntity? CurTouchActor { get; private set; }

    /// <summary>Whom it was dropped for.</summary>
    public ActorEntity? ToAtkActor { get; private set; }

    /// <summary>Where it comes flying from.</summary>
    public TSVector FromActorPos { get; private set; }

    public TSVector m_dropPos { get; private set; }

    /// <summary>Battle time.</summary>
    public FP CreateTime { get; private set; }

    /// <inheritdoc cref="CreateTime"/>
    public FP BeginCollectTime { get; private set; }

    public FP PickRadius => ItemCfg.PickRadius;

    public override EntityTypeDefine GetTypeId() => EntityTypeDefine.EntityMapCollectItem;

    public int GetPickUpType() => ItemCfg.PickUpMethod;

    public bool IsPickIng() => ItemState is CollectItemState.StartCollect or CollectItemState.BeCollecting;

    public void TryCollect(ActorEntity actor)
    {
    }
}
