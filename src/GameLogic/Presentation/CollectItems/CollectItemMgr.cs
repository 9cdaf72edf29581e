using BattleCore;

namespace Q9Game;

/// <summary>Creates the views of items that lie on the ground.</summary>
public sealed class CollectItemMgr : BaseLogicSys<CollectItemMgr>
{
    private readonly List<CollectItemVisuall> m_itemEntities = [];

    /// <returns>Null for an item that the local player doesn't see.</returns>
    public CollectItemVisuall? Create(CollectItemEntity entity)
    {
        if (CollectItemConfigMgr.Instance.GetItemCfg(entity.ItemId) is not { } cfg || IsForOthers(entity, cfg))
            return null;

        var visual = (CollectItemFuncType)cfg.FuncType switch
        {
            CollectItemFuncType.AddBootys => new CollectItemBootysVisuall(entity, cfg),
            CollectItemFuncType.AddRandomSkill => new CollectItemBoxVisuall(entity, cfg),
            _ => new CollectItemVisuall(entity, cfg),
        };
        m_itemEntities.Add(visual);
        return visual;
    }

    public void Remove(CollectItemVisuall visual)
    {
        visual.Destroy();
        m_itemEntities.Remove(visual);
    }

    /// <summary>Lets all loot fly to its owners at the end of the level.</summary>
    public void StartCollectItemEndAnim()
    {
        foreach (var item in m_itemEntities)
            (item as CollectItemBootysVisuall)?.LevelEndBootysFly();
    }

    /// <summary>Whether only a teammate sees the item: his loot, or one of which each player gets his own (FuncParam2 is 1).</summary>
    private static bool IsForOthers(CollectItemEntity entity, ResDef.CollectItemConfig cfg) =>
        BattleSys.Instance.IsMulti()
        && ((CollectItemFuncType)cfg.FuncType is CollectItemFuncType.AddBootys or CollectItemFuncType.AddMenKe || cfg.FuncParam2 == 1)
        && entity.ToAtkActor is { } owner && ActorManager.Instance.CtrlActor is { } hero && owner.ActorID != hero.ActorID;
}
