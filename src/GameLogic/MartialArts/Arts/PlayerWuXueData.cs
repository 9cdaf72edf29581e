using net;
using ResDef;
using static ResDef.WuXueConfigType;

namespace Q9Game;

/// <summary>Stores a player's martial arts, learned or not, and decides about their red dots.</summary>
public sealed class PlayerWuXueData
{
    /// <summary>Values of <c>ShowType</c>: listed always, once learned, or once a level of the story is won.</summary>
    private const int c_showAlways = 1, c_showWhenLearned = 2, c_showAfterLevel = 3;
    private const int c_moveSlots = 2;

    /// <summary>
    /// Types of arts without a red dot for upgrades, because their tab was opened since the last change. The value None means the home tab.
    /// </summary>
    private readonly HashSet<WuXueConfigType> m_seen = [];

    public Dictionary<uint, WuXueInfo> DictWuXueInfoMaps { get; } = [];

    /// <summary>The logged-in player's arts; empty while nobody is logged in.</summary>
    public static PlayerWuXueData Own => DataCenterSys.Instance.m_curPlayerData?.WuXueData ?? new();

    public static uint RoleLevel => DataCenterSys.Instance.m_curPlayerData?.Level ?? 1;

    public static bool IsOpen(WuXueConfigType type, bool showTip = false) => type switch
    {
        ZhaoShi => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_BATTLE_SKILL, showTip),
        DianCang => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_DIANCANG, showTip),
        _ => true,
    };

    public static string GetWuXueTapName(WuXueConfigType wType) => G.R(wType switch
    {
        ZhaoShi => TextDefine.ID_LABEL_WUXUE_ZHAOSHI,
        JueXue => TextDefine.ID_LABEL_WUXUE_JUEXUE,
        DianCang => TextDefine.ID_LABEL_WUXUE_DIANCANG,
        _ => TextDefine.ID_LABEL_WUXUE_GONGFA,
    });

    /// <summary>Adds and updates arts. None is ever removed.</summary>
    public void UpdateWuXueData(CSNotifyWuXueData data)
    {
        foreach (var entry in data.WuXueList)
        {
            if (!DictWuXueInfoMaps.TryGetValue(entry.WuXueID, out var info))
            {
                DictWuXueInfoMaps.Add(entry.WuXueID, info = WuXueInfo.Create(entry.WuXueID));
                m_seen.ExceptWith([info.WuXueBaseConfigData.WuXueType, WuXueNone]);
            }

            info.Learn(entry.WuXueLevel);
        }

        if (data.HaveInstallData != 0)
            UpdateSlots(data.WuXuePosData);

        foreach (var cfg in WuXueConfigMgr.Instance.GetWuXueBaseCfg().RawList)
        {
            if (cfg.ActiveType != (byte)WuXueActiveType.WuXueActiveNone && !DictWuXueInfoMaps.ContainsKey((uint)cfg.WuXueID))
                DictWuXueInfoMaps.Add((uint)cfg.WuXueID, WuXueInfo.Create((uint)cfg.WuXueID));
        }
    }

    public WuXueInfo? GetWuXueInfoByWuXueID(uint wuxueId) => DictWuXueInfoMaps.GetValueOrDefault(wuxueId);

    public bool CheckIsActive(uint wuxueId) => GetWuXueInfoByWuXueID(wuxueId) is { IsActive: true };

    /// <summary>The learned arts of a type.</summary>
    public List<WuXueInfo> GetWuXueInfosByWuXueType(WuXueConfigType wuxueType) => [.. OfType(wuxueType).Where(static info => info.IsActive)];

    /// <summary>The arts of a type that the page lists.</summary>
    public List<WuXueInfo> GetWuXueShowInfos(WuXueConfigType wuxueType) => [.. OfType(wuxueType).Where(IsListed)];

    public WuXueInfo? GetCurEquipZhaoShiWuXueInfo(WuXueInstallPos pos) =>
        pos == WuXueInstallPos.WUXUE_INSTALL_POS_NONE ? null : DictWuXueInfoMaps.Values.FirstOrDefault(info => info.WuXueInstallPos == pos);

    /// <summary>The attribute bonuses of all learned inner arts.</summary>
    public ActorAttrImpactMgr GetAllGongFaAttrs()
    {
        var sum = new ActorAttrImpactMgr(nameof(PlayerWuXueData));
        var levels = GetWuXueInfosByWuXueType(GongFa).Select(static info => info.WuXueLevelUpConfigData);
        foreach (var impact in levels.SelectMany(static level => level.ImpactData ?? []))
            sum.AddAttrImpact(impact);

        return sum;
    }

    /// <summary>Sorts those arts first that the player can learn or upgrade.</summary>
    public void SortWuXueList(List<WuXueInfo> list, WuXueConfigType nType)
    {
        list.Sort((a, b) => Rank(a).CompareTo(Rank(b)));

        (bool, bool, bool, bool, bool, uint) Rank(WuXueInfo info) => (
            // False sorts before true.
            nType == DianCang || !CheckCanLevelUp(info, showNotEnough: false),
            !CanLearn(info),
            nType is DianCang or ZhaoShi || !CheckCanLevelUp(info, showNotEnough: true),
            info.IsMaxLevel,
            !info.IsActive,
            info.WuXueID);
    }

    /// <summary>Sorts the moves in battle slots first, then those that are classics.</summary>
    public void SortZhaoShiUseList(List<WuXueInfo> list)
    {
        list.Sort(static (a, b) => Rank(a).CompareTo(Rank(b)));

        static (bool, bool, uint) Rank(WuXueInfo info) =>
            (info.WuXueInstallPos == WuXueInstallPos.WUXUE_INSTALL_POS_NONE, info.WuXueBaseConfigData.WuXueType != DianCang, info.WuXueID);
    }

    /// <summary>Whether upgrades of a type are shown by red dots. They aren't once the player has opened its tab.</summary>
    public bool GetCheckLevelUpRed(WuXueConfigType wType) => !m_seen.Contains(wType);

    /// <summary>Shows or hides the red dots for upgrades of a type.</summary>
    public void SetCheckLevelUpRed(WuXueConfigType wType, bool state)
    {
        if (state)
            m_seen.Remove(wType);
        else
            m_seen.Add(wType);
    }

    /// <summary>Whether the player has the items to learn an art.</summary>
    public bool CheckCanActive(WuXueInfo? info) =>
        info is { IsActive: false, WuXueBaseConfigData: { ActiveType: not WuXueActiveType.MenPaiActive, WuXueBaseConfig.ShowType: not c_showWhenLearned } cfg }
        && ActorHelper.GetItemNum(cfg.ActiveCostItemID) >= Math.Max(1, cfg.ActiveCostItemNum);

    /// <summary>Whether the player has learned all arts that a classic requires.</summary>
    public bool CheckDianCangCanActive(WuXueInfo? info) =>
        info is { IsActive: false, WuXueBaseConfigData: { WuXueType: DianCang } cfg } && cfg.CollectSkillList.TrueForAll(id => CheckIsActive((uint)id));

    /// <param name="showNotEnough">Whether to ignore the price.</param>
    public bool CheckCanLevelUp(WuXueInfo? info, bool showNotEnough)
    {
        if (info is not { IsActive: true, IsMaxLevel: false, WuXueLevelUpConfigData: var step } || RoleLevel < step.NeedRoleLevel)
            return false;

        return showNotEnough || (step.LevelUpType == WuXueLevelUpType.ItemLevelUp
            ? ActorHelper.GetItemNum(step.CostItemID) >= step.CostItemNum
            : ActorHelper.CheckCurrencyEnough(CurrencyType.CURRENCY_GOLD, step.NeedGoldNum, false));
    }

    /// <summary>Whether a slot is empty while a learned move is left for it.</summary>
    /// <param name="count">Number of learned moves.</param>
    public bool CheckCanEquipSkill(WuXueConfigType type, int count) =>
        type == ZhaoShi && IsOpen(type)
        && DictWuXueInfoMaps.Values.Count(static info => info.WuXueInstallPos != WuXueInstallPos.WUXUE_INSTALL_POS_NONE) < Math.Min(count, c_moveSlots);

    /// <summary>Whether the tab of a type has a red dot.</summary>
    public bool CheckCanOperateByWuXueType(WuXueConfigType wType)
    {
        if (!IsOpen(wType))
            return false;

        var learned = GetWuXueInfosByWuXueType(wType);
        return OfType(wType).Any(CanLearn) || CheckCanEquipSkill(wType, learned.Count)
            || (wType != DianCang && GetCheckLevelUpRed(wType) && learned.Exists(info => CheckCanLevelUp(info, showNotEnough: false)));
    }

    /// <summary>Whether the home tab has a red dot.</summary>
    public bool CheckAllCanOperate() => CheckCanOperateByWuXueType(ZhaoShi) || DictWuXueInfoMaps.Values.Any(info =>
        IsOpen(info.WuXueBaseConfigData.WuXueType) && (CanLearn(info) || (GetCheckLevelUpRed(WuXueNone) && CheckCanLevelUp(info, showNotEnough: false))));

    private static bool IsListed(WuXueInfo info) => info.WuXueBaseConfigData.WuXueBaseConfig switch
    {
        { ShowType: c_showAlways } => true,
        { ShowType: c_showWhenLearned } => info.IsActive,
        { ShowType: c_showAfterLevel } cfg => ActorHelper.LevelIsPass((uint)cfg.ShowTypeParam),
        _ => false,
    };

    /// <summary>Whether the player can learn the art now. Arts that aren't listed can't be learned.</summary>
    private bool CanLearn(WuXueInfo info) =>
        IsListed(info) && (info.WuXueBaseConfigData.WuXueType == DianCang ? CheckDianCangCanActive(info) : CheckCanActive(info));

    private IEnumerable<WuXueInfo> OfType(WuXueConfigType type) => DictWuXueInfoMaps.Values.Where(info => info.WuXueBaseConfigData.WuXueType == type);

    private void UpdateSlots(CSWuXuePosData slots)
    {
        foreach (var info in DictWuXueInfoMaps.Values)
            info.UpdatePos(WuXueInstallPos.WUXUE_INSTALL_POS_NONE);

        foreach (var slot in slots.WuXuePosList)
            GetWuXueInfoByWuXueID(slot.WuXueID)?.UpdatePos((WuXueInstallPos)slot.Pos);
    }
}
