using BattleCore;

namespace Q9Game;

/// <summary>Shows what lies on the ground to be picked up.</summary>
public sealed class CollectItemMgr : BaseLogicSys<CollectItemMgr>
{
    private readonly List<CollectItemVisuall> m_itemEntities = [];

    /// <returns>None for what nobody here is to see.</returns>
    public CollectItemVisuall? Create(CollectItemEntity entity)
    {
        if (CollectItemConfigMgr.Instance.GetItemCfg(entity.ItemId) is not { } cfg || IsForOthers(entity, cfg)) return null;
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

    /// <summary>The level is over: all loot flies to its owners.</summary>
    public void StartCollectItemEndAnim()
    {
        foreach (var item in m_itemEntities) (item as CollectItemBootysVisuall)?.LevelEndBootysFly();
    }

    /// <summary>In a team everybody sees only his own loot.</summary>
    private static bool IsForOthers(CollectItemEntity entity, ResDef.CollectItemConfig cfg) =>
        BattleSys.Instance.IsMulti()
        && ((CollectItemFuncType)cfg.FuncType is CollectItemFuncType.AddBootys or CollectItemFuncType.AddMenKe || cfg.FuncParam2 == 1)
        && entity.ToAtkActor is { } owner && ActorManager.Instance.CtrlActor is { } hero && owner.ActorID != hero.ActorID;
}
