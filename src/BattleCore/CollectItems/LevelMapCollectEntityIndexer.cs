using ZorGame;

namespace BattleCore;

/// <summary>Index of the items on the ground by map cell. If an item moves, remove it before and add it again afterwards.</summary>
public sealed class LevelMapCollectEntityIndexer
{
    private readonly Dictionary<ulong, List<CollectItemEntity>> m_gridIndex = [];
    private readonly FDataPool<List<CollectItemEntity>> m_freeNodes = new();

    public int m_totalEntityCount { get; private set; }

    public int NodeCount => m_gridIndex.Count;

    public void AddToIndexer(CollectItemEntity item)
    {
        if (item.OwnIndexKey is not null)
        {
            BLogger.EditorFatal("Collect entity repeat add to index: {0}", item.name);
            return;
        }

        var key = Key(item.transform.position2d);
        if (!m_gridIndex.TryGetValue(key, out var node))
            m_gridIndex.Add(key, node = m_freeNodes.Alloc());

        node.Add(item);
        item.OwnIndexKey = key;
        m_totalEntityCount++;
    }

    public void RmvFromIndexer(CollectItemEntity item)
    {
        if (item.OwnIndexKey is not { } key)
            return;

        var node = m_gridIndex[key];
        node.Remove(item);
        item.OwnIndexKey = null;
        m_totalEntityCount--;
        if (node.Count > 0)
            return;

        m_gridIndex.Remove(key);
        m_freeNodes.Free(node);
    }

    /// <summary>The items in the cell of the point; null if there are none.</summary>
    public List<CollectItemEntity>? GetGridExpCollectList(in TSVector2 pos) => m_gridIndex.GetValueOrDefault(Key(pos));

    /// <summary>Adds the cells' own lists, not copies: they change when items are collected.</summary>
    public void GetAABBBoxCollectItem(in TSVector2 center, FP width, FP height, FMultiList<CollectItemEntity> items)
    {
        if (m_gridIndex.Count == 0)
            return;

        var half = new TSVector2(width, height) * FP.Half;
        var range = GridRange.Of(center - half, center + half);
        for (var x = range.MinX; x <= range.MaxX; x++)
        {
            for (var y = range.MinY; y <= range.MaxY; y++)
            {
                if (m_gridIndex.TryGetValue(LevelMapGrid2dMgr.Make64Key(x, y), out var node))
                    items.AddList(node);
            }
        }
    }

    private static ulong Key(in TSVector2 pos)
    {
        LevelMapGrid2dMgr.GetGridPos(pos, out var gx, out var gy);
        return LevelMapGrid2dMgr.Make64Key(gx, gy);
    }
}
