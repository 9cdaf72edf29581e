using net;
using ResDef;

namespace Q9Game;

/// <summary>Stores the state of the player's wings, with their prices, conditions and red dots.</summary>
public sealed class WingDataMgr : BaseLogicSys<WingDataMgr>
{
    public uint CurWingLevel { get; private set; }

    public uint CurWingStage { get; private set; } = 1;

    public uint CurWingWakeUpLv { get; private set; }

    public int CurWingFight { get; private set; }

    public bool IsWearWing { get; private set; }

    /// <summary>The worn wing outfit, or the default one of the stage.</summary>
    public uint CurWingFashionId
    {
        get
        {
            var worn = Player?.FashionData.GetWearingWeaponFashion(FashionType.WingFashionType) ?? 0;
            return worn != 0 ? worn : GetCurWingStageCfg()?.WingFashionID ?? 0;
        }
    }

    /// <summary>Whether the next level requires a break-through to the next stage.</summary>
    public bool IsStageLimitLvUp => GetNextWingLvCfg()?.Stage > CurWingStage;

    /// <summary>Price of the next level or break-through; null at the highest level.</summary>
    public StepPrice? NextPrice => (GetNextWingLvCfg(), GetCurWingLvCfg(), GetCurWingStageCfg()) switch
    {
        (not null, _, { } stage) when IsStageLimitLvUp => new(stage.CostItemID, stage.CostItemCnt, stage.CostMoneyType, stage.CostMoneyCnt),
        (not null, { } level, _) => new(level.CostItemID, level.CostItemCnt, level.CostMoneyType, level.CostMoneyCnt),
        _ => null,
    };

    /// <summary>Price of the next awakening; null at the highest one.</summary>
    public StepPrice? WakeUpPrice => Config.GetWingWakeUpCfg(CurWingWakeUpLv + 1) is not null && GetCurWingWakeUpCfg() is { } row
        ? new(row.CostItemID, row.CostItemCnt, row.CostMoneyType, row.CostMoneyCnt)
        : null;

    /// <summary>Whether the wings' level is too low for a break-through.</summary>
    public bool IsWingLvLimitStage => CurWingLevel < GetNextWingStageCfg()?.BreakLevel;

    /// <summary>All attribute bonuses of the wings.</summary>
    public IEnumerable<ResAttrImpactData> Attrs
    {
        get
        {
            ResAttrImpactData[] baseAttrs = [.. GetCurWingLvCfg()?.AttrList ?? [], .. GetCurWingStageCfg()?.AttrList ?? []];
            var all = CompanionAttrs.AddSoulsAndLooks(baseAttrs, ResSoulType.SOUL_RES_WING, FashionType.WingFashionType);
            return [.. all, .. GetCurWingWakeUpCfg()?.AttrList ?? []];
        }
    }

    private static PlayerData? Player => DataCenterSys.Instance.m_curPlayerData;

    private static WingCfgMgr Config => WingCfgMgr.Instance;

    /// <summary>Whether the levels of hero and wings allow the next level or break-through.</summary>
    private bool IsNextStepAllowed => IsStageLimitLvUp ? !IsWingLvLimitStage && !IsLvLimit(isLvUp: false) : !IsLvLimit(isLvUp: true);

    /// <summary>The function that unlocks a tab.</summary>
    public static FuncType GetFuncType(EnumWingMainUITabType tab) => tab switch
    {
        EnumWingMainUITabType.TypeSoul => FuncType.FUNC_TYPE_WING_SOUL,
        EnumWingMainUITabType.TypeFashion => FuncType.FUNC_TYPE_WING_FASION,
        EnumWingMainUITabType.TypeWakeUp => FuncType.FUNC_TYPE_WING_AWAKE,
        _ => FuncType.FUNC_TYPE_WING,
    };

    public override void OnRoleLogout()
    {
        CurWingLevel = 0;
        CurWingStage = 1;
        CurWingWakeUpLv = 0;
        CurWingFight = 0;
        IsWearWing = false;
    }

    public void HandWingData(CSWingData res)
    {
        CurWingLevel = res.Level;
        CurWingStage = res.Stage;
        CurWingWakeUpLv = res.AwakeLevel;
        CurWingFight = res.FightVal;
        UpdateHeroWings();
        GameEvent.Get<IWingUI>().OnWingDataChange();
    }

    public void HandWingIsEquip(CSNotifyHorseIsEquip res)
    {
        IsWearWing = res.IsEquip == 1;
        UpdateHeroWings();
        GameEvent.Get<IWingUI>().OnWingStateChange();
    }

    /// <summary>Shows the worn wings on the hero's model in all windows.</summary>
    public void UpdateHeroWings() => Player?.UpdateWingFashionID(IsWearWing ? CurWingFashionId : 0);

    public WingLevelConfig? GetCurWingLvCfg() => Config.GetWingLevelCfgByLv(CurWingLevel);

    public WingLevelConfig? GetNextWingLvCfg() => Config.GetWingLevelCfgByLv(CurWingLevel + 1);

    public WingStageConfig? GetCurWingStageCfg() => Config.GetWingStageCfgByStage(CurWingStage);

    public WingStageConfig? GetNextWingStageCfg() => Config.GetWingStageCfgByStage(CurWingStage + 1);

    public WingAwakeConfig? GetCurWingWakeUpCfg() => Config.GetWingWakeUpCfg(CurWingWakeUpLv);

    /// <summary>Whether the hero's level is too low to raise the wings' level or their stage.</summary>
    /// <param name="isLvUp">True for the level, which requires what the current stage does; false for the stage, which requires what the next one does.</param>
    // Not <, so that a missing player or row counts as too low, too.
    public bool IsLvLimit(bool isLvUp) => !(Player?.Level >= (isLvUp ? GetCurWingStageCfg() : GetNextWingStageCfg())?.MinPlayerLv);

    public bool CheckAllPageRed() => Enum.GetValues<EnumWingMainUITabType>().Any(CheckPageRedPoint);

    public bool CheckPageRedPoint(EnumWingMainUITabType tab)
    {
        if (!FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_WING) || !FuncOpenMgr.Instance.CheckFuncOpen(GetFuncType(tab)))
            return false;

        return tab switch
        {
            EnumWingMainUITabType.TypeBaseInfo => IsNextStepAllowed && NextPrice?.IsMet == true,
            EnumWingMainUITabType.TypeSoul => SoulSys.Instance.CheckAnyCanUp(ResSoulType.SOUL_RES_WING),
            EnumWingMainUITabType.TypeFashion => HasFashionRedDot(),
            _ => WakeUpPrice?.IsMet == true && CurWingLevel >= GetCurWingWakeUpCfg()?.MinLevel,
        };
    }

    private static bool HasFashionRedDot()
    {
        var looks = Player?.FashionData.GetFashionInfosByFashionType(FashionType.WingFashionType);
        return looks?.Exists(static look => look.CanActive() || look.IsCanUpStar()) == true;
    }
}
