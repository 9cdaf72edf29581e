using ResDef;

namespace Q9Game;

/// <summary>Checks for red dots: what the player can do with treasures now.</summary>
public sealed partial class FaBaoNewDataMgr
{
    /// <summary>Whether the treasure can be unlocked.</summary>
    public bool CanActive(uint faBaoId) =>
        GetFaBaoNewData(faBaoId) is { IsActive: 0 } entry && entry.ChipCnt >= Configs.GetFaBaoBaseConfig(faBaoId)?.ActiveDebrisCnt;

    /// <summary>Whether the treasure's quality can be upgraded.</summary>
    public bool CanLvUp(uint faBaoId) =>
        GetFaBaoNewData(faBaoId) is { IsActive: not 0 } entry && !IsLevelMax(faBaoId) && Configs.GetFaBaoUpgradeConfig(faBaoId, entry.Quality) is { } cfg
        && HasMoney(cfg.CostCurrencyType, cfg.CostCurrencyCnt) && ActorHelper.GetItemNum(cfg.CostItemID) >= cfg.CostItemCnt;

    public bool CanStarUp(uint faBaoId) =>
        GetFaBaoNewData(faBaoId) is { IsActive: not 0 } entry && !IsStarMax(faBaoId) && Configs.GetFaBaoStarUpConfig(faBaoId, entry.Star) is { } cfg
        && HasMoney(cfg.CostCurrencyType, cfg.CostCurrencyCnt) && entry.ChipCnt + ActorHelper.GetItemNum(cfg.GenChipID) >= cfg.CostChipCnt;

    /// <summary>Whether the treasure can get a better quality or another star.</summary>
    public bool CanUpgrade(uint faBaoId) => CanLvUp(faBaoId) || CanStarUp(faBaoId);

    /// <summary>Red dot of the tab with the player's treasures.</summary>
    public bool IsMyFaBaoRedShow() => m_faBaoNewList.Exists(entry => CanUpgrade(entry.FaBaoID));

    /// <summary>Red dot of the tab with the fragments of all treasures, which also leads to their upgrades.</summary>
    public bool IsSuiPianRedShow() => Configs.GetShownConfigs().Any(cfg => CanActive(cfg.FaBaoID) || CanUpgrade(cfg.FaBaoID));

    public bool IsBattleRedShow()
    {
        return HasFaBaoCanBattle() && Configs.SlotConfigs.Exists(IsFree);

        bool IsFree(FaBaoNewSlotConfig slot) => SlotIsOpen(slot.SlotID) && GetFaBaoBattleDataBySlot(slot.SlotID) is null;
    }

    public bool IsFaBaoFuncRedShow() => IsMyFaBaoRedShow() || IsSuiPianRedShow() || IsBattleRedShow() || BoxDraws.Treasures.HasRedDot;

    private static bool HasMoney(uint currency, uint amount) =>
        amount == 0 || DataCenterSys.Instance.m_curPlayerData?.GetMoney((CurrencyType)currency) >= amount;
}
