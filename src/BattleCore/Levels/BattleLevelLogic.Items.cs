using ZorGame;

namespace BattleCore;

/// <summary>What the things on the map ask of the level.</summary>
public abstract partial class BattleLevelLogic
{
    /// <summary>Turns experience into levels; missing in modes without it.</summary>
    public virtual LevelExpCalc? GetExpCalc() => null;

    public virtual void DestroyItem(LevelItemEntity entity) => BLogger.EditorFatal("call base DestroyItem. pls override");

    public virtual LevelItemEntity? GetItemEntityByCfgId(uint cfgId)
    {
        BLogger.EditorFatal("call base GetItemEntityByCfgId. pls override");
        return null;
    }

    /// <summary>Fills the list with every such item.</summary>
    public virtual void GetItemEntityByCfgId(uint cfgId, List<LevelItemEntity> list) =>
        BLogger.EditorFatal("call base GetItemEntityByCfgId. pls override");

    public virtual bool CheckActorCanCollect(ActorEntity actorEntity, CollectItemEntity collectItemEntity) => true;

    public virtual void OnOnCollectSucc(ActorEntity actor, CollectItemEntity collectItemEntity)
    {
    }

    public virtual void ClientEquipZhaoShi(ActorEntity actor, int zhaoShiId)
    {
    }

    /// <summary>Drops an item that flies to its place.</summary>
    public virtual void CreateCollectItem(uint itemId, in TSVector endpos, ActorEntity target, uint bornID)
    {
    }

    /// <summary>Lets the actor collect so many items of these types, wherever they lie.</summary>
    public virtual void CollectItem(ActorEntity actor, int num, uint[] types)
    {
    }

    public virtual void TriggerForceMergeCollectItem(uint collectItemId, uint bornId, ActorEntity fromTag)
    {
    }

    /// <param name="actor">Missing when players themselves hold the point.</param>
    public virtual void TriggerOccupyStartEvent(ActorEntity? actor, uint pointIndex)
    {
    }

    public virtual void TriggerOccupyEndEvent(ActorEntity? actor, uint pointIndex)
    {
    }

    public virtual void TriggerOccupyAllEndEvent()
    {
    }
}
