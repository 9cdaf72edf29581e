using ResDef;

namespace Q9Game;

/// <summary>Tabs in the window of the mount.</summary>
public enum EnumHorseMainUITabType
{
    TYPE_BASE_INFO,
    TYPE_SOUL,

    /// <summary>Skills.</summary>
    TYPE_STONE,

    /// <summary>Looks.</summary>
    TYPE_CHANGE,
    TYPE_WAKEUP,
}

/// <summary>State of the player's mount, with its prices, conditions and red dots.</summary>
public sealed class HorseSys : BaseLogicSys<HorseSys>
{
    private readonly HorseDataMgr m_dataMgr = new();

    /// <summary>Events that may change the mount's model or its red dots.</summary>
    public static int[] Changes =>
    [
        IHorseLogic_Event.OnHorseDataChange,
        IHorseLogic_Event.OnHorseRideStateChange,
        IHorseLogic_Event.OnHorseSkillDataChange,
        ISoulLogic_Event.OnSoulDataChange,
    ];

    /// <summary>The outfit of the mount that the player is riding; 0 if he isn't riding.</summary>
    public uint RiddenFashionId => m_dataMgr.IsRiding() ? GetCurHorseFashionId() : 0;

    /// <summary>Whether the next level requires a break-through to the next stage.</summary>
    public bool IsStageLimitLvUp => GetNextHorseLvCfg()?.Stage > m_dataMgr.GetHorseStage();

    /// <summary>Price of the next level or break-through; null at the highest level.</summary>
    public StepPrice? NextPrice => (GetCurHorseLvCfg(), GetCurHorseStageCfg()) switch
    {
        _ when IsMaxLv() => null,
        (_, { } stage) when IsStageLimitLvUp => new(stage.CostItemID, stage.CostItemCnt, stage.CostMoneyType, stage.CostMoneyCnt),
        ({ } level, _) => new(level.CostItemID, level.CostItemCnt, level.CostMoneyType, level.CostMoneyCnt),
        _ => null,
    };

    /// <summary>Price of the next awakening; null at the highest one.</summary>
    public StepPrice? WakeUpPrice => Cfg.GetHorseWakeUpCfg(m_dataMgr.GetHorseWakeUpLv() + 1) is not null && GetCurHorseWakeUpCfg() is { } row
        ? new(row.CostItemID, row.CostItemCnt, row.CostMoneyType, row.CostMoneyCnt)
        : null;

    private static HorseCfgMgr Cfg => HorseCfgMgr.Instance;

    private static PlayerData? Player => DataCenterSys.Instance.m_curPlayerData;

    /// <summary>The function that unlocks a tab.</summary>
    public static FuncType FuncOf(EnumHorseMainUITabType tab) => tab switch
    {
        EnumHorseMainUITabType.TYPE_STONE => FuncType.FUNC_TYPE_HORSESKILL,
        EnumHorseMainUITabType.TYPE_CHANGE => FuncType.FUNC_TYPE_HORSE_FASHION,
        EnumHorseMainUITabType.TYPE_WAKEUP => FuncType.FUNC_TYPE_HORSE_AWAKE,
        _ => FuncType.FUNC_TYPE_HORSE,
    };

    /// <summary>The skill books in the bag.</summary>
    public static List<GoodsInfo> GetSkillBooks() => Player?.EquipData.GetAllBagItemDatas().FindAll(static goods => Cfg.IsHorseSkillItem(goods.ItemID)) ?? [];

    public override bool OnInit()
    {
        m_dataMgr.OnInit();
        return true;
    }

    public override void OnRoleLogout() => m_dataMgr.ClearData();

    public HorseDataMgr GetDataMgr() => m_dataMgr;

    public HorseLevelConfig? GetCurHorseLvCfg() => Cfg.GetHorseLvCfg(m_dataMgr.GetHorseLv());

    public HorseLevelConfig? GetNextHorseLvCfg() => Cfg.GetHorseLvCfg(m_dataMgr.GetHorseLv() + 1);

    public HorseStageConfig? GetCurHorseStageCfg() => Cfg.GetHorseStageCfg(m_dataMgr.GetHorseStage());

    public HorseStageConfig? GetNextHorseStageCfg() => Cfg.GetHorseStageCfg(m_dataMgr.GetHorseStage() + 1);

    public HorseAwakeConfig? GetCurHorseWakeUpCfg() => Cfg.GetHorseWakeUpCfg(m_dataMgr.GetHorseWakeUpLv());

    /// <summary>The worn outfit, or the default one of the stage.</summary>
    public uint GetCurHorseFashionId() =>
        Player?.FashionData.GetWearingWeaponFashion(FashionType.HorseFashionType) is > 0 and var worn ? worn : GetCurHorseStageCfg()?.HorseFashionID ?? 0;

    public uint GetCurHorseModelId() => Cfg.GetHorseFashionExCfg(GetCurHorseFashionId())?.ModelID ?? 0;

    public int GetCurCanLearnSkillNum() => GetCurHorseStageCfg()?.MaxSkillNum ?? 0;

    /// <summary>All attribute bonuses of the mount.</summary>
    public IEnumerable<ResAttrImpactData> GetAttrs()
    {
        ResAttrImpactData[] baseAttrs = [.. GetCurHorseLvCfg()?.AttrList ?? [], .. GetCurHorseStageCfg()?.AttrList ?? []];
        return
        [
            .. CompanionAttrs.AddSoulsAndLooks(baseAttrs, ResSoulType.SOUL_RES_HORSE, FashionType.HorseFashionType),
            .. m_dataMgr.Skills.SelectMany(static skill => skill.Config?.AttrList ?? []),
            .. GetCurHorseWakeUpCfg()?.AttrList ?? [],
        ];
    }

    public bool IsMaxLv() => GetNextHorseLvCfg() is null;

    /// <summary>Whether the player's level is too low to raise the mount's level or its stage.</summary>
    /// <param name="isLvUp">True compares with the current stage's minimum, for the next level; false with the next stage's, for the break-through.</param>
    // Not <, so that a missing player or row counts as too low, too.
    public bool IsLvLimit(bool isLvUp) => !(Player?.Level >= (isLvUp ? GetCurHorseStageCfg() : GetNextHorseStageCfg())?.MinPlayerLv);

    /// <summary>Whether the mount's level is too low for a break-through.</summary>
    public bool IsHorseLvLimitStageUp() => m_dataMgr.GetHorseLv() < GetNextHorseStageCfg()?.BreakLevel;

    public bool IsCanLvUp() => !IsStageLimitLvUp && !IsLvLimit(isLvUp: true) && NextPrice is { IsMet: true };

    public bool IsCanStageUp() => IsStageLimitLvUp && !IsLvLimit(isLvUp: false) && !IsHorseLvLimitStageUp() && NextPrice is { IsMet: true };

    public bool CheckAllPageRed() => Array.Exists(Enum.GetValues<EnumHorseMainUITabType>(), CheckPageRedPoint);

    public bool CheckPageRedPoint(EnumHorseMainUITabType tab) =>
        FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_HORSE) && FuncOpenMgr.Instance.CheckFuncOpen(FuncOf(tab)) && tab switch
        {
            EnumHorseMainUITabType.TYPE_BASE_INFO => IsCanLvUp() || IsCanStageUp(),
            EnumHorseMainUITabType.TYPE_SOUL => SoulSys.Instance.CheckAnyCanUp(ResSoulType.SOUL_RES_HORSE),
            EnumHorseMainUITabType.TYPE_STONE => CanLearnSkill() || m_dataMgr.Skills.Exists(static skill => skill.CheckCanUp()),
            EnumHorseMainUITabType.TYPE_CHANGE => Player?.FashionData is { } looks && (looks.BYuanFenShowRed || looks.HasRedDot(FashionType.HorseFashionType)),
            EnumHorseMainUITabType.TYPE_WAKEUP => WakeUpPrice is { IsMet: true } && m_dataMgr.GetHorseLv() >= GetCurHorseWakeUpCfg()!.MinLevel,
            _ => false,
        };

    private bool CanLearnSkill() => m_dataMgr.Skills.Count < GetCurCanLearnSkillNum() && GetSkillBooks().Exists(book => CheckBookCanLearn(book.ItemID));

    private bool CheckBookCanLearn(uint itemId) =>
        Cfg.GetHorseSkillConfig(Cfg.GetSkillIDByBook(itemId)) is { } skill
        && new StepPrice(itemId, skill.ConsumeItemNum, skill.ConsumeMoneyType, skill.ConsumeMoneyNum).IsMet
        && m_dataMgr.CanActiveSkillByGroup(skill.ActiveGroupID);
}
