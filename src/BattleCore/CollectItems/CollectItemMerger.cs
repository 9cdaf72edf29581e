namespace BattleCore;

/// <summary>Limits the number of items on the ground by merging several into one.</summary>
internal sealed class CollectItemMerger(LevelCollectItemMgr mgr)
{
    private readonly int m_allExpMaxNum = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.MergeMaxNum);
    private readonly int m_gridExpMaxNum = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.MergeGridNum);

    /// <summary>
    /// Makes room for new experience that lies on the ground at once: when the level and the map cell are full, merges the cell's
    /// experience items. False when nothing could be merged; the new item must then not be created.
    /// </summary>
    public bool TryMakeRoom(CollectItemConfig newCfg, in TSVector pos, ActorEntity? source)
    {
        if (mgr.Items.Count < m_allExpMaxNum || (CollectItemFuncType)newCfg.FuncType != CollectItemFuncType.AddExp || newCfg.AppearTime != FP.Zero)
            return true;

        var indexer = mgr.Logic.Context.levelMapGrid2dMgr.CollectDataIndexer;
        if (indexer.GetGridExpCollectList(new TSVector2(pos.x, pos.z)) is not { } cell
            || cell.Count(item => item.FuncType == CollectItemFuncType.AddExp) < m_gridExpMaxNum)
        {
            return true;
        }

        var merged = new List<CollectItemConfig>();
        foreach (var kind in cell.GroupBy(item => item.ItemId).ToList())
            merged.AddRange(MergeKind([.. kind], isNewKind: kind.Key == newCfg.ItemID));

        foreach (var cfg in merged)
            mgr.AddItem(cfg, pos, source, source?.Position ?? pos);

        return merged.Count > 0;
    }

    /// <summary>Removes all items of a type that can be merged and returns the items that replace them.</summary>
    public List<MergeItemData> MergeAll(uint type, Func<TSVector> getPlace)
    {
        var merged = new List<MergeItemData>();
        foreach (var item in mgr.Items)
        {
            var isPaidOut = item.ItemState is CollectItemState.Collected or CollectItemState.Free;
            if (item.ItemCfg.MergeItemID == 0 || item.ItemCfg.FuncType != type || isPaidOut)
                continue;

            MergeItemData? data = merged.Find(data => data.id == item.ItemCfg.MergeItemID);
            if (data is null)
                merged.Add(data = new MergeItemData { id = item.ItemCfg.MergeItemID, pos = getPlace(), toAtkActor = item.ToAtkActor });

            data.num += (uint)item.ItemCfg.FuncParam1;
            item.SetAutoMerge();
        }

        return merged;
    }

    /// <summary>
    /// Removes the items of one kind that can be merged and returns the items that replace them. One of them isn't removed: the
    /// new item if it is of this kind, else the first of the cell.
    /// </summary>
    private List<CollectItemConfig> MergeKind(List<CollectItemEntity> items, bool isNewKind)
    {
        var cfg = items[0].ItemCfg;
        if (cfg.CanMerge != 1 || cfg.MergeNum < 2 || CollectItemCfgMgr.Instance.GetItemCfg(cfg.MergeItemID) is not { } mergedCfg)
            return [];

        var mergeNum = (int)cfg.MergeNum;
        var merges = (items.Count + (isNewKind ? 1 : 0)) / mergeNum;
        foreach (var item in items.Skip(isNewKind ? 0 : 1).Take((merges * mergeNum) - 1))
            mgr.RemoveItem(item);

        return [.. Enumerable.Repeat(mergedCfg, merges)];
    }
}
