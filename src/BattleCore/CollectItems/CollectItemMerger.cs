namespace BattleCore;

/// <summary>Keeps the number of things on the ground down by making one out of several.</summary>
internal sealed class CollectItemMerger(LevelCollectItemMgr mgr)
{
    private readonly int m_allExpMaxNum = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.MergeMaxNum);
    private readonly int m_gridExpMaxNum = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.MergeGridNum);
    private readonly List<CollectItemEntity> m_cellItems = [];
    private readonly List<CollectItemEntity> m_sameItems = [];

    /// <summary>
    /// Makes room for new experience in a level and a cell that are full. True when there is none: the new item is left out.
    /// </summary>
    public bool TryMerge(CollectItemConfig newCfg, in TSVector pos, in TSVector fromPos)
    {
        if (mgr.Items.Count < m_allExpMaxNum || (CollectItemFuncType)newCfg.FuncType != CollectItemFuncType.AddExp || newCfg.AppearTime != FP.Zero)
            return false;
        LevelMapCollectEntityIndexer indexer = mgr.Logic.Context.levelMapGrid2dMgr.CollectDataIndexer;
        if (indexer.GetGridExpCollectList(new TSVector2(pos.x, pos.z)) is not { } cell
            || cell.Count(item => item.FuncType == CollectItemFuncType.AddExp) < m_gridExpMaxNum)
            return false;

        m_cellItems.Clear();
        m_cellItems.AddRange(cell);
        bool merged = false;
        while (m_cellItems.Count > 0)
            merged |= MergeLike(m_cellItems[0].ItemCfg, newCfg, pos, fromPos);
        return !merged;
    }

    /// <summary>Takes away every item of a type that can become another one, and says what they become.</summary>
    public List<MergeItemData> MergeAll(uint type, Func<TSVector> getPlace)
    {
        var merged = new List<MergeItemData>();
        foreach (CollectItemEntity item in mgr.Items)
        {
            if (item.ItemCfg.MergeItemID == 0 || item.ItemCfg.FuncType != type)
                continue;
            MergeItemData? data = merged.Find(data => data.id == item.ItemCfg.MergeItemID);
            if (data == null)
                merged.Add(data = new MergeItemData { id = item.ItemCfg.MergeItemID, pos = getPlace(), toAtkActor = item.ToAtkActor });
            data.num += (uint)item.ItemCfg.FuncParam1;
            item.SetAutoMerge();
        }

        return merged;
    }

    /// <summary>Merges the cell's items of one kind and is done with them. The new item counts among its like.</summary>
    private bool MergeLike(CollectItemConfig cfg, CollectItemConfig newCfg, in TSVector pos, in TSVector fromPos)
    {
        m_sameItems.Clear();
        m_sameItems.AddRange(m_cellItems.FindAll(item => item.ItemId == cfg.ItemID));
        m_cellItems.RemoveAll(item => item.ItemId == cfg.ItemID);
        if (cfg.CanMerge != 1 || cfg.MergeNum == 0 || CollectItemCfgMgr.Instance.GetItemCfg(cfg.MergeItemID) is not { } mergedCfg)
            return false;

        int counted = cfg.ItemID == newCfg.ItemID ? 1 : 0;
        int merges = (m_sameItems.Count + counted) / (int)cfg.MergeNum;
        int used = (merges * (int)cfg.MergeNum) - (merges > 0 ? counted : 0);
        for (int i = 0; i < used; i++)
            mgr.RemoveItem(m_sameItems[i]);
        for (int i = 0; i < merges; i++)
            mgr.AddItem(mergedCfg, pos, null, fromPos);
        return merges > 0;
    }
}
