using ZorGame;

namespace BattleCore;

/// <summary>Called by items on the map.</summary>
public abstract partial class BattleLevelLogic
{
    /// <summary>The calculation of battle levels from experience; null in modes without it.</summary>
    public virtual LevelExpCalc? GetExpCalc() => null;

    public virtual void DestroyItem(LevelItemEntity entity) => BLogger.EditorFatal("call base DestroyItem. pls override");

    public virtual LevelItemEntity? GetItemEntityByCfgId(uint cfgId)
    {
        BLogger.EditorFatal("call base GetItemEntityByCfgId. pls override");
        return null;
    }

    /// <summary>Fills the list with all items of this id.</summary>
    public virtual void GetItemEntityByCfgId(uint cfgId, List<LevelItemEntity> list) =>
        BLogger.EditorFatal("call base GetItemEntityByCfgId. pls override");

    public virtual bool CheckActorCanCollect(ActorEntity actorEntity, CollectItemEntity collectItemEntity) => true;

    /// <summary>Called when an actor has collected an item.</summary>
    public virtual void OnOnCollectSucc(ActorEntity actor, CollectItemEntity collectItemEntity)
    {
    }

    /// <summary>Equips a special move. No mode overrides it, so it has no effect.</summary>
    public virtual void ClientEquipZhaoShi(ActorEntity actor, int zhaoShiId)
    {
    }

    /// <summary>Creates an item that flies to its position.</summary>
    /// <param name="bornID">PoolID of BornPoolConfig, for the position.</param>
    public virtual void CreateCollectItem(uint itemId, in TSVector endpos, ActorEntity target, uint bornID)
    {
    }

    /// <summary>Sends the items of these types to the actor, wherever they are.</summary>
    /// <param name="num">How many of the level's items are considered, the oldest first; 0: all.</param>
    public virtual void CollectItem(ActorEntity actor, int num, uint[] types)
    {
    }

    /// <summary>Merges all items of a kind into one near the actor.</summary>
    /// <param name="bornId">PoolID of BornPoolConfig, for the position.</param>
    public virtual void TriggerForceMergeCollectItem(uint collectItemId, uint bornId, ActorEntity fromTag)
    {
    }

    /// <summary>Called when players begin to occupy a point, or the escorted car stops there.</summary>
    /// <param name="actor">The car; null when players occupy the point.</param>
    public virtual void TriggerOccupyStartEvent(ActorEntity? actor, uint pointIndex)
    {
    }

    /// <summary>Called when players have occupied a point, or the car leaves it.</summary>
    public virtual void TriggerOccupyEndEvent(ActorEntity? actor, uint pointIndex)
    {
    }

    public virtual void TriggerOccupyAllEndEvent()
    {
    }
}
