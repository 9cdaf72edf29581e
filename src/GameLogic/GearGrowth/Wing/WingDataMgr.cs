using net;
using ResDef;

namespace Q9Game;

/// <summary>The player's wings, and what can be done for them.</summary>
public sealed class WingDataMgr : BaseLogicSys<WingDataMgr>
{
    public uint CurWingLevel { get; private set; }

    public uint CurWingStage { get; private set; } = 1;

    public uint CurWingWakeUpLv { get; private set; }

    public int CurWingFight { get; private set; }

    public bool IsWearWing { get; private set; }

    /// <summary>The fashion that he has chosen for them, else the look of their stage.</summary>
    public uint CurWingFashionId
    {
        get
        {
            var worn = Player?.FashionData.GetWearingWeaponFashion(FashionType.WingFashionType) ?? 0;
            return worn != 0 ? worn : GetCurWingStageCfg()?.WingFashionID ?? 0;
        }
    }

    /// <summary>The next level lies in the next stage.</summary>
    public bool IsStageLimitLvUp => GetNextWingLvCfg()?.Stage > CurWingStage;

    /// <summary>Of the next level or, at the top of a stage, of the break-through. Null at the very top.</summary>
    public StepPrice? NextPrice => (GetNextWingLvCfg(), GetCurWingLvCfg(), GetCurWingStageCfg()) switch
    {
        (not null, _, { } stage) when IsStageLimitLvUp => new(stage.CostItemID, stage.CostItemCnt, stage.CostMoneyType, stage.CostMoneyCnt),
        (not null, { } level, _) => new(level.CostItemID, level.CostItemCnt, level.CostMoneyType, level.CostMoneyCnt),
        _ => null,
    };

    public StepPrice? WakeUpPrice => Config.GetWingWakeUpCfg(CurWingWakeUpLv + 1) is not null && GetCurWingWakeUpCfg() is { } row
        ? new(row.CostItemID, row.CostItemCnt, row.CostMoneyType, row.CostMoneyCnt)
        : null;

    /// <summary>The wings are too low to break through.</summary>
    public bool IsWingLvLimitStage => CurWingLevel < GetNextWingStageCfg()?.BreakLevel;

    public IEnumerable<ResAttrImpactData> Attrs
    {
        get
        {
            ResAttrImpactData[] own = [.. GetCurWingLvCfg()?.AttrList ?? [], .. GetCurWingStageCfg()?.AttrList ?? []];
            var all = CompanionAttrs.With(own, ResSoulType.SOUL_RES_WING, FashionType.WingFashionType);
            return [.. all, .. GetCurWingWakeUpCfg()?.AttrList ?? []];
        }
    }

    private static PlayerData? Player => DataCenterSys.Instance.m_curPlayerData;

    private static WingCfgMgr Config => WingCfgMgr.Instance;

    public static FuncType GateOf(EnumWingMainUITabType tab) => tab switch
    {
        EnumWingMainUITabType.TypeSoul => FuncType.FUNC_TYPE_WING_SOUL,
        EnumWingMainUITabType.TypeFashion => FuncType.FUNC_TYPE_WING_FASION,
        EnumWingMainUITabType.TypeWakeUp => FuncType.FUNC_TYPE_WING_AWAKE,
        _ => FuncType.FUNC_TYPE_WING,
    };

    public override void OnRoleLogout() => (CurWingLevel, CurWingStage, CurWingWakeUpLv, CurWingFight, IsWearWing) = (0, 1, 0, 0, false);

    public void HandWingData(CSWingData res)
    {
        CurWingLevel = res.Level;
        CurWingStage = res.Stage;
        CurWingWakeUpLv = res.AwakeLevel;
        CurWingFight = res.FightVal;
        DressHero();
        GameEvent.Get<IWingUI>().OnWingDataChange();
    }

    public void HandWingIsEquip(CSNotifyHorseIsEquip res)
    {
        IsWearWing = res.IsEquip == 1;
        DressHero();
        GameEvent.Get<IWingUI>().OnWingStateChange();
    }

    /// <summary>His figure in all windows follows.</summary>
    public void DressHero() => Player?.UpdateWingFashionID(IsWearWing ? CurWingFashionId : 0);

    public WingLevelConfig? GetCurWingLvCfg() => Config.GetWingLevelCfgByLv(CurWingLevel);

    public WingLevelConfig? GetNextWingLvCfg() => Config.GetWingLevelCfgByLv(CurWingLevel + 1);

    public WingStageConfig? GetCurWingStageCfg() => Config.GetWingStageCfgByStage(CurWingStage);

    public WingStageConfig? GetNextWingStageCfg() => Config.GetWingStageCfgByStage(CurWingStage + 1);

    public WingAwakeConfig? GetCurWingWakeUpCfg() => Config.GetWingWakeUpCfg(CurWingWakeUpLv);

    /// <summary>The hero is too low for the wings' stage or, unless it is about a level, for the next.</summary>
    public bool IsLvLimit(bool isLvUp) => !(Player?.Level >= (isLvUp ? GetCurWingStageCfg() : GetNextWingStageCfg())?.MinPlayerLv);

    /// <summary>The hero is high enough for what comes next, a break-through or a level.</summary>
    private bool MayStep => IsStageLimitLvUp ? !IsWingLvLimitStage && !IsLvLimit(isLvUp: false) : !IsLvLimit(isLvUp: true);

    public bool CheckAllPageRed() => Enum.GetValues<EnumWingMainUITabType>().Any(CheckPageRedPoint);

    public bool CheckPageRedPoint(EnumWingMainUITabType tab)
    {
        if (!FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_WING) || !FuncOpenMgr.Instance.CheckFuncOpen(GateOf(tab))) return false;
        return tab switch
        {
            EnumWingMainUITabType.TypeBaseInfo => MayStep && NextPrice?.IsHeld == true,
            EnumWingMainUITabType.TypeSoul => SoulSys.Instance.CheckAnyCanUp(ResSoulType.SOUL_RES_WING),
            EnumWingMainUITabType.TypeFashion => HasFashionNews(),
            _ => WakeUpPrice?.IsHeld == true && CurWingLevel >= GetCurWingWakeUpCfg()?.MinLevel,
        };
    }

    private static bool HasFashionNews()
    {
        var looks = Player?.FashionData.GetFashionInfosByFashionType(FashionType.WingFashionType);
        return looks?.Exists(static look => look.CanActive() || look.IsCanUpStar()) == true;
    }
}
