using net;
using ResDef;

namespace Q9Game;

/// <summary>The reward passes. Their levels are reached by the total number of passed floors in all towers.</summary>
public sealed partial class ElementTowerDataMgr
{
    private List<CSElementTowerBaseCfgEntry> m_passes = [];

    public void NotifyElementTowerZlBaseConfig(CSNotifyElementTowerBaseCfg offer)
    {
        m_passes = [.. offer.CfgList.OrderBy(static pass => pass.SortID)];
        GameEvent.Get<IElementTowerUI>().OnElementTowerZlConfigChange();
    }

    /// <summary>The passes that the player sees. Each appears once all levels of the one before it are reached.</summary>
    public List<CSElementTowerBaseCfgEntry> GetShowList() =>
        m_passes.FindAll(pass => m_passes.Find(other => other.SortID == pass.SortID - 1) is not { } before || ZlIsAllPass(before.ZhanLingID));

    /// <summary>Id of the first pass with a level at or above the number of passed floors; 0 if there is none.</summary>
    public uint GetLastZlId() => Cfg.PassLevels.Find(level => level.Floors >= GetAllPassFloor())?.ZhanLingID ?? 0;

    /// <summary>Whether the player has reached all levels of a pass.</summary>
    public bool ZlIsAllPass(uint zlId) => Cfg.GetElementTowerZlBootyConfigs(zlId).TrueForAll(IsReached);

    /// <summary>Whether the player has bought a pass.</summary>
    public bool HaveBuyZl(uint zlId) => GetTowerZlData(zlId) is { BuyZhanlingTime: not 0 };

    public bool IsReached(ElementTowerZLBootyConfig level) => GetAllPassFloor() >= level.Floors;

    public bool CheckHadGetAward(ElementTowerZLBootyConfig level, ElementTowerAwardType track) =>
        GetTowerZlData(level.ZhanLingID) is { } pass
        && pass.AwardList.FirstOrDefault(award => award.Level == level.ZhanLingLevel) is { } taken
        && (track == ElementTowerAwardType.ELEMENT_TOWER_FREE_BOOTY ? taken.IsGetFreeAward : taken.IsGetExtraAward) == 1;

    public bool CanGet(ElementTowerZLBootyConfig level, ElementTowerAwardType track) =>
        IsReached(level) && !CheckHadGetAward(level, track) && (track == ElementTowerAwardType.ELEMENT_TOWER_FREE_BOOTY || HaveBuyZl(level.ZhanLingID));

    public bool CanGet(ElementTowerZLBootyConfig level) =>
        CanGet(level, ElementTowerAwardType.ELEMENT_TOWER_FREE_BOOTY) || CanGet(level, ElementTowerAwardType.ELEMENT_TOWER_EXTRA_BOOTY);

    public bool HasRewardCanGet(CSElementTowerBaseCfgEntry pass) => Cfg.GetElementTowerZlBootyConfigs(pass.ZhanLingID).Exists(CanGet);

    public bool IsShowZhanLingRed() => m_passes.Exists(HasRewardCanGet);

    private CSElementTowerZhanLingEntry? GetTowerZlData(uint zlId) =>
        m_data.ZhanLingList.FirstOrDefault(pass => pass.ZhanLingID == zlId);
}
