namespace BattleCore;

/// <summary>Finds the things that players can pick up. Levels drop nothing yet.</summary>
public sealed class LevelMapCollectEntityIndexer
{
    private readonly List<CollectItemEntity> m_listItem = [];

    public int m_totalEntityCount => m_listItem.Count;

    public void AddItem(CollectItemEntity item) => m_listItem.Add(item);

    public void RmvItem(CollectItemEntity item) => m_listItem.Remove(item);

    public void GetAABBBoxCollectItem(in TSVector2 center, FP width, FP height, FMultiList<CollectItemEntity> items) =>
        items.AddList(m_listItem);
}
