namespace BattleCore;

/// <summary>
/// The items to collect in a level: those that monsters drop, and those that the level creates by time. The order of its lists
/// and random draws is part of the simulation.
/// </summary>
public sealed class LevelCollectItemMgr
{
    private readonly List<CollectItemEntity> m_itemList = new(500);
    private readonly List<CollectItemEntity> m_needUpdateItemList = new(100);
    private readonly List<CollectItemWaveConfig> m_waves = []; // not yet created
    private readonly LevelBronHelp m_bronHelp;
    private readonly CollectItemMerger m_merger;
    private uint m_gid;
    private FP? m_beginTime;

    public LevelCollectItemMgr(BattleLevelLogic logic)
    {
        Logic = logic;
        m_bronHelp = new LevelBronHelp(logic);
        m_merger = new CollectItemMerger(this);
    }

    public BattleLevelLogic Logic { get; }

    /// <summary>In the order of their creation.</summary>
    public IReadOnlyList<CollectItemEntity> Items => m_itemList;

    private List<ActorEntity> Players => Logic.Context.actorMgr.GetPlayerEntityList();

    public void Init(uint levelID)
    {
        m_waves.Clear();
        m_waves.AddRange(CollectItemCfgMgr.Instance.GetAllCollectItemWaveCfgs(levelID));
    }

    /// <summary>Starts the timer of the level's own drops.</summary>
    public void BeginTimer() => m_beginTime = Logic.Context.time;

    public void StopTimer() => m_beginTime = null;

    public void OnUpdate()
    {
        var now = Logic.Context.time;
        for (var i = 0; i < m_waves.Count;)
        {
            if (m_beginTime is not { } begin || now < begin + m_waves[i].triggerTime)
            {
                i++;
                continue;
            }

            var wave = m_waves[i];
            m_waves.RemoveAt(i);
            TriggerWave(wave);
        }

        UpdateItems(now);
    }

    /// <summary>Creates the monster's drops for the player who killed it.</summary>
    public void OnActorDie(ActorEntity monster)
    {
        if (monster.CreateData.m_monsterParam is not { } param || param.m_dropItemGroupID == 0 || param.m_dropItemCount == 0
            || Logic.Context.random.Next01() >= param.m_dropItemRatio)
        {
            return;
        }

        var rows = LevelCollectItemHelp.GetRandomItemParam(Logic, param.m_dropItemGroupID, param.m_dropItemCount, row => row.Param1);
        uint? bornId = null;
        for (var i = 0; i < rows.Count; i++)
        {
            var rowBornId = (uint)rows[i].BronID.AsInt();
            if (rowBornId != bornId)
            {
                bornId = rowBornId;
                m_bronHelp.Init(rowBornId, param.m_dropItemCount - i);
            }

            if (TryGetPlace(monster, out var pos))
                DropForKiller(monster, rows[i].ItemID, pos, rowBornId);
        }
    }

    public void CreateCollectItem(uint itemId, in TSVector pos, ActorEntity? target, uint bornId)
    {
        if (CollectItemCfgMgr.Instance.GetItemCfg(itemId) is { } cfg)
            CreateItems(cfg, pos, target, target, bornId);
    }

    /// <summary>Sends the items of these types to an actor. Only the first <paramref name="num"/> items of the list are considered, unless it is 0.</summary>
    public void CollectItem(ActorEntity actor, int num, uint[] types)
    {
        var count = num > 0 ? Math.Min(num, m_itemList.Count) : m_itemList.Count;
        for (var i = 0; i < count; i++)
        {
            var item = m_itemList[i];
            if (item.ItemState == CollectItemState.Idle && types.Contains(item.ItemCfg.FuncType))
                item.SetAutoCollect(actor);
        }
    }

    /// <summary>Merges all items of a type that have the same replacement.</summary>
    public void MergeAllItemByType(uint type, uint bornId, ActorEntity fromTag)
    {
        foreach (var data in m_merger.MergeAll(type, () => GetBornVec(bornId, fromTag)))
        {
            if (CollectItemCfgMgr.Instance.GetItemCfg(data.id) is { } cfg)
                AddItem(cfg, data.pos, data.toAtkActor, TSVector.zero, mergeData: data);
        }
    }

    /// <summary>Sends the remaining loot to its owners at the end of the level.</summary>
    public void LevelEndAllItemFlyVisuall()
    {
        foreach (var item in m_itemList)
            item.SendLevelEndEvent();
    }

    public void DestroyAll()
    {
        foreach (var item in m_itemList)
            item.Destroy();

        m_itemList.Clear();
        m_needUpdateItemList.Clear();
    }

    internal void RequestUpdate(CollectItemEntity item)
    {
        if (!m_needUpdateItemList.Contains(item))
            m_needUpdateItemList.Add(item);
    }

    internal void RemoveItem(CollectItemEntity item)
    {
        StopUpdates(item);
        if (m_itemList.Remove(item))
            item.Destroy();
    }

    internal void AddItem(
        CollectItemConfig cfg, in TSVector pos, ActorEntity? owner, in TSVector fromPos, BootyConfig? booty = null, MergeItemData? mergeData = null)
    {
        var item = LevelCollectItemHelp.CreateCollectItemEntityByType(Logic.Context, ++m_gid, (CollectItemFuncType)cfg.FuncType);
        item.Init(this, cfg, owner, fromPos, pos, booty, mergeData);
        m_itemList.Add(item);
        m_needUpdateItemList.Add(item);
    }

    /// <summary>Updates the items in reverse order, so that new ones wait for the next frame.</summary>
    private void UpdateItems(FP now)
    {
        for (var i = m_needUpdateItemList.Count - 1; i >= 0; i--)
        {
            // The effect of an item can remove others.
            if (i >= m_needUpdateItemList.Count)
                continue;

            var item = m_needUpdateItemList[i];
            if (item.IsFinish(now))
                RemoveItem(item);
            else if (!item.Update())
                StopUpdates(item);
        }
    }

    /// <summary>Moves the last entry into the gap. The update order decides who levels up first, so it is part of the simulation.</summary>
    private void StopUpdates(CollectItemEntity item)
    {
        var index = m_needUpdateItemList.IndexOf(item);
        if (index >= 0)
            m_needUpdateItemList.RemoveBySwap(index);
    }

    /// <summary>Creates the items of a wave for every living player.</summary>
    private void TriggerWave(CollectItemWaveConfig wave)
    {
        m_bronHelp.Init(wave.BornID, (int)wave.Count);
        foreach (var row in LevelCollectItemHelp.GetRandomItemParam(Logic, wave.BootyPoolID, wave.Count, row => row.Param1))
        {
            foreach (var player in Players)
            {
                var pos = TSVector.zero;
                var center = TSVector.zero;
                if (!ActorEntityHelper.IsDied(player) && m_bronHelp.GetBronVector(player, ref pos, ref center, checkIsBox: false))
                    CreateCollectItem(row.ItemID, pos, player, wave.BornID);
            }
        }
    }

    private void DropForKiller(ActorEntity monster, uint itemId, in TSVector pos, uint bornId)
    {
        var killer = Logic.Context.actorMgr.GetActorById(monster.KillCasterId);
        var owner = ActorEntityHelper.CheckActorCreatedByPlayerActor(killer) ? killer.GetOwnerEntity() : killer;
        if (ActorEntityHelper.IsPlayerActor(owner)
            && CollectItemCfgMgr.Instance.GetItemCfg(itemId) is { } cfg
            && owner.CreateData.m_playerParam!.playerLv >= cfg.DropLevelLimit)
        {
            CreateItems(cfg, pos, owner, monster, bornId);
        }
    }

    private void CreateItems(CollectItemConfig cfg, in TSVector pos, ActorEntity? owner, ActorEntity? source, uint bornId)
    {
        if (!m_merger.TryMakeRoom(cfg, pos, source))
            return;

        if ((CollectItemFuncType)cfg.FuncType == CollectItemFuncType.AddBootys)
        {
            if (ActorEntityHelper.Exists(source))
                DropLoot(cfg, source, bornId);

            return;
        }

        var fromPos = source?.Position ?? pos;
        // FuncParam2 is 1 for items of which every player gets his own.
        if (cfg.FuncParam2 != 1)
        {
            AddItem(cfg, pos, owner, fromPos);
            return;
        }

        foreach (var player in Players)
            AddItem(cfg, pos, player, fromPos);
    }

    /// <summary>Draws the loot separately for every player.</summary>
    private void DropLoot(CollectItemConfig cfg, ActorEntity source, uint bornId)
    {
        foreach (var player in Players)
        {
            var level = player.CreateData.m_playerParam!.playerLv;
            var booties = LevelBootyHelper.CheckBootyItem(
                Logic.Context, level, LevelBootyHelper.RandomBooty(Logic.Context, level, cfg.FuncParam1));
            if (booties is not { Count: > 0 })
                continue;

            m_bronHelp.Init(bornId, booties.Count);
            foreach (var booty in booties)
            {
                if (TryGetPlace(source, out var pos))
                    AddItem(cfg, pos, player, source.Position, booty);
            }
        }
    }

    private TSVector GetBornVec(uint bornId, ActorEntity fromTag)
    {
        m_bronHelp.Init(bornId, 1);
        return TryGetPlace(fromTag, out var pos) ? pos : TSVector.zero;
    }

    /// <summary>Returns the next position of the spawn pattern around an actor.</summary>
    private bool TryGetPlace(ActorEntity actor, out TSVector pos)
    {
        pos = TSVector.zero;
        var center = TSVector.zero;
        return m_bronHelp.GetBronVector(actor, actor.Position, ref pos, ref center, checkIsBox: false);
    }
}
