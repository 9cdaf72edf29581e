namespace BattleCore;

/// <summary>Builds and keeps what stands on a level's map.</summary>
public sealed class LevelItemMgr(BattleLevelLogic logic) : IMapItemBuilderHandle
{
    private readonly BattleLevelLogic m_logic = logic;
    private readonly List<LevelItemEntity> m_itemList = [];
    private uint m_uid;

    public uint AddObstacles(ObstacleData data, in TSVector2 basePos)
    {
        if (MonsterCfgMgr.Instance.GetSceneItemCfg(data.m_Id) is not { } cfg)
            return 0;
        var item = new LevelItemEntity(m_logic.Context) { Uid = ++m_uid };
        TSVector2 pos = basePos + data.m_Position;
        item.transform.SetInitPos(new TSVector(pos.x, FP.Zero, pos.y), TSVector.forward);
        item.Init(cfg, data);
        m_itemList.Add(item);
        return m_uid;
    }

    public void RmvObstacles(uint uid)
    {
        if (m_itemList.Find(item => item.Uid == uid) is { } item)
            DestroyItem(item);
    }

    public void DestroyItem(LevelItemEntity entity)
    {
        if (m_itemList.Remove(entity))
            entity.Destroy();
    }

    public void DestroyAll()
    {
        foreach (LevelItemEntity item in m_itemList)
            item.Destroy();
        m_itemList.Clear();
    }

    public LevelItemEntity? GetItemEntityByCfgId(uint cfgId) => m_itemList.Find(item => item.ItemID == cfgId);

    public void GetItemEntityByCfgId(uint cfgId, List<LevelItemEntity> list)
    {
        list.Clear();
        foreach (LevelItemEntity item in m_itemList)
        {
            if (item.ItemID == cfgId)
                list.Add(item);
        }
    }

    public void OnActorDie(ActorEntity actor)
    {
    }

    public void Update()
    {
    }
}
