using net;
using ResDef;

namespace Q9Game;

/// <summary>A transformation with the player's progress, and the requirements of its next upgrades.</summary>
/// <param name="entry">The player's data; null while the transformation isn't active.</param>
public sealed class BianShenInfo(uint bianShenType, CSBianShenEntry? entry = null)
{
    public const uint SkillSlots = 5;

    private CSBianShenEntry? m_entry = entry;

    public static int MaxFightBianShenCnt => Configs.GetIntParam(BianShenFuncID.FightBianShenCnt);

    public uint BianShenType => bianShenType;

    public bool IsActive => m_entry is not null;

    public bool IsWear => m_entry is { IsWear: not 0 };

    public uint Level => m_entry?.Level ?? 1;

    public uint StarLv => m_entry?.StarLevel ?? 1;

    public int SmeltLevel => m_entry?.SmeltLevel ?? 1;

    public IEnumerable<CSBianShenSkillEntry> BianShenSkillList => m_entry?.BianShenSkillList ?? [];

    public CSBianShenSmeltAttrData? BianShenSmeltList => m_entry?.SmeltAttrData;

    public BianShenBaseConfig? GetBianShenBaseConfig => Configs.GetBianShenBaseConfig(bianShenType);

    public BianShenLevelConfig? GetBianShenLevelConfig => Configs.GetBianShenLevelConfig(Level, bianShenType);

    public BianShenLevelConfig? GetNextBianShenLevelConfig => Configs.GetBianShenLevelConfig(Level + 1, bianShenType);

    public BianShenUpStarLvConfig? GetBianShenUpStarLvConfig => Configs.GetBianShenUpStarLvConfig(bianShenType, StarLv);

    public BianShenUpStarLvConfig? GetNextBianShenUpStarLvConfig => Configs.GetBianShenUpStarLvConfig(bianShenType, StarLv + 1);

    public BianShenSmeltConfig? GetBianShenSmeltConfig => Configs.GetBianShenSmeltConfig(bianShenType, SmeltLevel);

    public BianShenSmeltConfig? GetNextBianShenSmeltConfig => Configs.GetBianShenSmeltConfig(bianShenType, SmeltLevel + 1);

    public string BianShenName => GetBianShenBaseConfig?.BianShenName ?? "";

    public string BianShenGetTipDesc => GetBianShenBaseConfig?.GetTipDesc ?? "";

    /// <summary>The item that activates the transformation, or raises its level once it is active.</summary>
    public uint ActiveOrLvUpItemID => (IsActive ? GetBianShenLevelConfig?.NeedItemID : GetBianShenBaseConfig?.ActivateItemID) ?? 0;

    public uint ActiveOrLvUpItemNum => (IsActive ? GetBianShenLevelConfig?.NeedItemCnt : GetBianShenBaseConfig?.ActivateItemCnt) ?? 0;

    public CurrencyType LvUpItemMoneyType => IsActive && GetBianShenLevelConfig is { } cfg ? (CurrencyType)cfg.NeedMoneyType : CurrencyType.CURRENCY_GOLD;

    public uint LvUpItemMoneyNum => IsActive ? GetBianShenLevelConfig?.NeedMoneyCnt ?? 0 : 0;

    public uint LvUpNeedPlayerLv => GetBianShenLevelConfig?.MinPlayerLv ?? 0;

    /// <summary>Whether the hero's level is high enough for the form's next level.</summary>
    public bool CheckLvUpNeedLv => (DataCenterSys.Instance.m_curPlayerData?.Level ?? 0) >= LvUpNeedPlayerLv;

    public bool CheckActiveOrLvUpNeedItem => ActorHelper.GetItemNum(ActiveOrLvUpItemID) >= ActiveOrLvUpItemNum;

    public bool IsMaxLv => GetNextBianShenLevelConfig is null;

    public bool IsMaxStarLv => GetNextBianShenUpStarLvConfig is null;

    /// <summary>Level that the next star level requires.</summary>
    public uint BreakNeedLevel => GetBianShenUpStarLvConfig?.MinBianShenLv ?? 0;

    /// <summary>The item for the next star level: the special one if the player has enough, else the normal one; null if he lacks both.</summary>
    public uint? BreakItemID
    {
        get
        {
            return GetBianShenUpStarLvConfig?.UpStarCostList.FirstOrDefault(CanPay)?.ItemID;

            static bool CanPay(BianShenUpStarCostItemCfg cost) => cost.ItemID != 0 && ActorHelper.GetItemNum(cost.ItemID) >= cost.ItemCnt;
        }
    }

    /// <summary>Duration of the transformation in seconds at its star level.</summary>
    public float Duration => (GetBianShenBaseConfig?.BianShenTime ?? 0) + (GetBianShenUpStarLvConfig?.BianShenAddTime ?? 0);

    /// <summary>Whether all attributes are at their maximum for the current smelt level.</summary>
    public bool IsSmeltFull => IsActive && GetBianShenSmeltConfig is { } cfg && cfg.SmeltAttr.All(attr => GetSmeltValue(attr) >= GetSmeltMax(attr));

    /// <summary>Whether level and star level are high enough for the next smelt level.</summary>
    public bool IsSmeltBreakReached => GetBianShenSmeltConfig is { } cfg && Level >= cfg.NeedBianShenLevel && StarLv >= cfg.NeedBianShenStarLv;

    private static BianShenConfigMgr Configs => BianShenConfigMgr.Instance;

    /// <summary>Maximum of a smelted attribute: its value at the beginning of the smelt level, and what smelting can add.</summary>
    public static int GetSmeltMax(BianShemSmeltAttrEntry attr) => attr.MaxValue + (int)MathF.Floor(attr.Value);

    /// <summary>Present value of a smelted attribute.</summary>
    public float GetSmeltValue(BianShemSmeltAttrEntry attr)
    {
        var smelted = BianShenSmeltList?.AttrItem.FirstOrDefault(item => item.AttrID == attr.DataType);
        return MathF.Floor(attr.Value) + (smelted?.Value ?? 0);
    }

    public void UpdateInfo(CSBianShenEntry pushed) => m_entry = ProtoUtil.Copy(pushed);
}
