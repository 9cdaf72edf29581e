using ResDef;

namespace Q9Game;

/// <summary>Tables of pills: attributes, limits, and the bonuses for taking many of one kind.</summary>
public sealed class DanYaoConfigMgr : Singleton<DanYaoConfigMgr>
{
    private readonly ResDictionary<uint, DanYaoConfig> m_pills = new(static cfg => cfg.DanYaoItemID);
    private readonly ResDictionaryList<uint, DanYaoMaxUseCntConfig> m_caps = new(static cfg => cfg.DanYaoItemID);
    private readonly ResDictionaryList<uint, SameDanYaoAttrAddConfig> m_bonuses = new(static cfg => cfg.DanYaoItemID);

    public DanYaoConfig? GetDanYaoCfg(uint danYaoItemId) => m_pills.Data.GetValueOrDefault(danYaoItemId);

    public List<DanYaoConfig> GetDanYaoCfgList() => m_pills.RawList;

    /// <summary>How many of a pill a player of this level can take; 0 if no row covers the level.</summary>
    public uint GetDanYaoItemLimitCnt(uint danyaoItemId, int level) =>
        m_caps.Data.GetValueOrDefault(danyaoItemId)?.Find(cfg => cfg.MinLv <= level && level <= cfg.MaxLv)?.MaxUseCnt ?? 0;

    /// <summary>The highest bonus for this number of pills.</summary>
    public SameDanYaoAttrAddConfig? GetSameDanYaoAttrAddCfg(uint danyaoItemId, uint useCnt) =>
        useCnt == 0 ? null : m_bonuses.Data.GetValueOrDefault(danyaoItemId)?.TakeWhile(cfg => cfg.UseCnt <= useCnt).LastOrDefault();
}
