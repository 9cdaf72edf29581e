using ResDef;

namespace Q9Game;

/// <summary>Checks for red dots: what the player can do with transformations now.</summary>
public sealed partial class BianShenData
{
    private const int c_smeltBatchSize = 5;

    public static bool IsSmeltOpen => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_BIANSHEN_SMELT);

    private static bool IsOpen => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_BIANSHEN);

    /// <param name="index">Number of the slot, from 1.</param>
    public static bool IsSlotOpen(int index) => DataCenterSys.Instance.m_curPlayerData?.Level >= Configs.GetBianShenFightConfig((uint)index)?.PlayerLevel;

    /// <summary>Whether the player has the items that activate the transformation.</summary>
    public static bool CheckBianShenCanActive(BianShenInfo? info) => info is { IsActive: false, CheckActiveOrLvUpNeedItem: true };

    public static bool CheckBianShenCanLvUp(BianShenInfo? info) =>
        info is { IsActive: true, IsMaxLv: false, CheckLvUpNeedLv: true, CheckActiveOrLvUpNeedItem: true }
        && ActorHelper.CheckCurrencyEnough(info.LvUpItemMoneyType, info.LvUpItemMoneyNum, showTip: false);

    public static bool CheckSkillCanLvUp(BianShenInfo? info, uint skillPos)
    {
        if (info is null || FindSkill(info, skillPos) is not { Level: var level })
            return false;

        return info.Level >= Configs.GetBianShenSkillLvUpConfig(level + 1, info.BianShenType, skillPos)?.NeedBianShenLv
            && Configs.GetBianShenSkillLvUpConfig(level, info.BianShenType, skillPos) is { } cfg && ActorHelper.GetItemNum(cfg.NeedItemID) >= cfg.NeedItemCnt;
    }

    public static bool CheckSkillCanLvUp(BianShenInfo? info) =>
        info is not null && IsOpen && info.BianShenSkillList.Any(skill => CheckSkillCanLvUp(info, skill.SkillPos));

    /// <summary>Whether the next smelt level can be reached.</summary>
    public static bool CheckBianShenCanSmeltTuPo(BianShenInfo? info) =>
        IsSmeltOpen && info is { IsActive: true, IsSmeltBreakReached: true, GetNextBianShenSmeltConfig: not null, GetBianShenSmeltConfig: { } cfg }
        && ActorHelper.GetItemNum(cfg.NeedItemID) >= cfg.NeedItemCnt;

    /// <summary>Whether the transformation can be smelted, or has to reach the next smelt level first and can.</summary>
    /// <param name="isFive">Requires the material for five times.</param>
    public static bool CheckBianShenCanSmelt(BianShenInfo? info, bool isFive)
    {
        if (!IsSmeltOpen || info is not { IsActive: true, GetBianShenSmeltConfig: { } cfg })
            return false;

        if (info.IsSmeltFull)
            return CheckBianShenCanSmeltTuPo(info);

        return cfg.SmeltItemList.Any(item => item.ItemID != 0 && ActorHelper.GetItemNum(item.ItemID) >= item.ItemCnt * (isFive ? c_smeltBatchSize : 1));
    }

    /// <summary>Whether the transformation can be put into a free battle slot.</summary>
    public bool CheckBianShenCanFight(BianShenInfo? info)
    {
        if (info is not { IsActive: true, IsWear: false })
            return false;

        return GetFightingBianShenNum() < Enumerable.Range(1, BianShenInfo.MaxFightBianShenCnt).TakeWhile(IsSlotOpen).Count();
    }

    /// <summary>Whether the next star level can be reached.</summary>
    public bool CheckBianShenCanBreak(BianShenInfo? info) =>
        info is { IsActive: true, IsMaxStarLv: false, BreakItemID: not null, GetBianShenUpStarLvConfig: { } cfg }
        && info.Level >= cfg.MinBianShenLv && GetCollectStarLevel(cfg.UpStarLvCollectType) >= cfg.UpStarLvMinStarNum;

    /// <summary>Whether the transformation can be activated, or put into a free battle slot.</summary>
    public bool CheckCanDeploy(BianShenInfo? info) => CheckBianShenCanActive(info) || CheckBianShenCanFight(info);

    /// <summary>Whether any upgrade but the next rank is possible. That one has its red dots inside the page, on its tab and on the portrait.</summary>
    public static bool CheckCanUpgrade(BianShenInfo? info) =>
        CheckBianShenCanLvUp(info) || CheckSkillCanLvUp(info) || CheckBianShenCanSmelt(info, isFive: false);

    public bool CheckCanDevelop(BianShenInfo? info) => CheckCanUpgrade(info) || CheckBianShenCanBreak(info);

    public bool CheckCollectTabRedPoint(uint collectType)
    {
        if (!IsCollectOpen(collectType))
            return false;

        var stars = GetCollectStarLevel(collectType);
        return Configs.GetBianShenCollectConfigList(collectType)
            .Exists(step => step.NeedStarNum <= stars && !CheckCollectAwardReceived(collectType, step.SortID));
    }

    public bool CheckCollectRedPoint() => Configs.GetAllBianShenCollectType().Exists(CheckCollectTabRedPoint);

    public bool CheckCanOperate() => IsOpen && (m_bianShenBagInfos.Exists(info => CheckCanDeploy(info) || CheckCanDevelop(info)) || CheckCollectRedPoint());
}
