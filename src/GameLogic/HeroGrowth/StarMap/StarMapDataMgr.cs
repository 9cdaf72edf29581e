using net;
using ResDef;

namespace Q9Game;

/// <summary>State of a slot for a bead. An open, empty one depends on whether the player has a bead for it.</summary>
public enum StarMapSlotState
{
    Lock,
    UnlockCanInlay,
    UnlockNotCanInlay,
    UnlockAlreadyInlay,
}

/// <summary>Stores the player's star maps and beads, and decides about their red dots.</summary>
public sealed class StarMapDataMgr : Singleton<StarMapDataMgr>
{
    private CSStarMapEntry[] m_starMaps = [];
    private CSStarMapBeadEntry[] m_inlaid = [];

    /// <summary>Beads that aren't inlaid.</summary>
    public CSStarMapBeadEntry[] LooseBeads { get; private set; } = [];

    private static StarMapConfigMgr Config => StarMapConfigMgr.Instance;

    public void UpdateStarMapData(CSNotifyPlayerStarMapData push)
    {
        m_starMaps = [.. push.StarMapData.StarMapList];
        var slots = m_starMaps.SelectMany(static map => map.SlotList);
        m_inlaid = [.. slots.Select(static slot => slot.BeadData).Where(static bead => bead.GID != 0)];
        LooseBeads = [.. push.BeadData.BeadList.Where(bead => bead.GID != 0 && !BeadHasInlay(bead.GID))];
        GameEvent.Get<IStarMapUI>().StarMapDataChange();
    }

    public void Clear()
    {
        m_starMaps = [];
        m_inlaid = [];
        LooseBeads = [];
    }

    /// <summary>The server's data of a star map; null until the player has lit it.</summary>
    public CSStarMapEntry? GetStarMapData(int starMapId) => Array.Find(m_starMaps, map => map.ID == starMapId);

    public int GetLevel(int starMapId) => GetStarMapData(starMapId)?.Level ?? 0;

    public uint GetStarMapFightValue(int starMapId) => GetStarMapData(starMapId)?.FightVal ?? 0;

    public ResAttrImpactData[] GetCurLevelPropertyList(int starMapId) => Config.GetStarMapLvUpConfig(starMapId, GetLevel(starMapId))?.AttrList ?? [];

    public CSStarMapBeadEntry? GetSlotBead(int starMapId, int slot)
    {
        if (GetStarMapData(starMapId) is not { } map)
            return null;

        return map.SlotList.FirstOrDefault(entry => entry.Slot == slot && entry.BeadData.GID != 0)?.BeadData;
    }

    public CSStarMapBeadEntry? GetBeadDataFromAllData(int gid) => LooseBeads.Concat(m_inlaid).FirstOrDefault(bead => bead.GID == gid);

    public bool BeadHasInlay(int gid) => Array.Exists(m_inlaid, bead => bead.GID == gid);

    public bool IsMaxLevel(int starMapId) => GetStarMapData(starMapId)?.Level >= Config.GetMaxLevel(starMapId);

    public StarMapSlotState GetSlotState(int starMapId, int slot)
    {
        var isOpen = Config.GetStarMapInlayConfig(starMapId, slot) is { } cfg && GetStarMapData(starMapId)?.Level >= cfg.NeedLevel
            && DataCenterSys.Instance.m_curPlayerData?.Level >= cfg.NeedPlayerLevel;
        if (!isOpen)
            return StarMapSlotState.Lock;

        if (GetSlotBead(starMapId, slot) is not null)
            return StarMapSlotState.UnlockAlreadyInlay;

        return Array.Exists(LooseBeads, bead => Config.BeadIsCanInlay(bead.ID, starMapId))
            ? StarMapSlotState.UnlockCanInlay
            : StarMapSlotState.UnlockNotCanInlay;
    }

    /// <returns>The first slot that could take a bead, or -1.</returns>
    public int GetNowInlayInStarMap(int starMapId) =>
        Enumerable.Range(1, StarMapConfigMgr.SlotCount).FirstOrDefault(slot => GetSlotState(starMapId, slot) == StarMapSlotState.UnlockCanInlay, -1);

    /// <summary>Price of the next level; null if there is none.</summary>
    public Cost[]? GetLevelCosts(int starMapId) => !IsMaxLevel(starMapId) && Config.GetStarMapLvUpConfig(starMapId, GetLevel(starMapId)) is { } cfg
        ? [Cost.Item(cfg.NeedItemID, cfg.NeedItemCnt), Cost.Money(cfg.NeedCurrencyType, cfg.NeedCurrencyType == 0 ? 0 : cfg.NeedCurrencyCnt)]
        : null;

    public bool StarMapCanLvUp(int starMapId) => GetLevelCosts(starMapId)?.All(static cost => cost.IsMet) ?? false;

    /// <summary>Whether the star map has a red dot: it can be upgraded, or has a free slot for one of the player's beads.</summary>
    public bool CheckStarMapItem(int starMapId) => StarMapCanLvUp(starMapId) || GetNowInlayInStarMap(starMapId) > 0;

    public bool IsStarMapFuncRedShow() => Config.StarMapBaseConfigs.Exists(map => CheckStarMapItem(map.ID));
}
