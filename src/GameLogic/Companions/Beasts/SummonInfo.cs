using net;
using ResDef;

namespace Q9Game;

/// <summary>A summon, owned or not, with its prices and conditions for upgrades.</summary>
/// <param name="entry">The server's data; null until the player has called the summon.</param>
public sealed class SummonInfo(SummonBaseConfig config, CSSummonEntry? entry)
{
    public SummonBaseConfig Config => config;

    public uint ID => config.SummonID;

    public bool IsActive => entry is not null;

    public uint Level => entry?.Level ?? 1;

    /// <summary>The active form; 0 for none.</summary>
    public uint AwakeType => entry?.AwakeType ?? 0;

    /// <summary>The server's fight value. Until the summon has been called, the value of its first attribute stands in for it.</summary>
    public int FightVal => entry?.FightVal ?? (int)(GetSummonLevelConfig()?.SummonAttrList[0].Value ?? 0);

    public uint ModelId => GetAwakeUpLevel(AwakeType) > 0 ? GetForm(AwakeType)?.ModelID ?? 0 : config.ModelID;

    /// <summary>Whether the player has the level that the summon's next level requires.</summary>
    public bool CheckLvUpNeedLv => (DataCenterSys.Instance.m_curPlayerData?.Level ?? 0) >= (GetSummonNextLevelConfig()?.MinPlayerLv ?? 0);

    /// <summary>Price of calling the summon, or of its next level if it has been called.</summary>
    public StepPrice? Price
    {
        get
        {
            if (!IsActive)
                return new(config.ActivateItemID, config.ActivateItemCnt);

            return GetSummonLevelConfig() is { } row ? new(row.NeedItemID, row.NeedItemCnt, row.NeedMoneyType, row.NeedMoneyCnt) : null;
        }
    }

    public List<uint> Forms => Cfg.GetSummonAwakeAll(ID, 0).ConvertAll(static row => row.SummonAwakeType);

    public List<uint> SkillTypes => Cfg.GetSummonSkillConfig(ID, 1).ConvertAll(static row => row.SkillType);

    /// <summary>Whether it can be called or upgraded.</summary>
    public bool CanGrow => Price is { IsMet: true } && (!IsActive || (GetSummonNextLevelConfig() is not null && CheckLvUpNeedLv));

    private static SummonCfgMgr Cfg => SummonCfgMgr.Instance;

    public SummonLevelConfig? GetSummonLevelConfig() => Cfg.GetSummonLevelConfig(ID, Level);

    public SummonLevelConfig? GetSummonNextLevelConfig() => Cfg.GetSummonLevelConfig(ID, Level + 1);

    /// <summary>Level of a form; 0 while it is locked.</summary>
    public uint GetAwakeUpLevel(uint form) => entry?.AwakeList.FirstOrDefault(awake => awake.AwakeType == form)?.Level ?? 0;

    /// <summary>Level of a skill; 0 while it is locked.</summary>
    public uint GetSkillEntryLevel(uint skillType) =>
        entry?.SkillList.FirstOrDefault(skill => skill.SkillType == skillType)?.Level ?? 0;

    /// <summary>The row of the form's level, or of a higher one.</summary>
    /// <param name="above">Number of levels above the present one.</param>
    public SummonAwakeConfig? GetForm(uint form, uint above = 0) => Cfg.GetSummonAwakeConfig(ID, form, GetAwakeUpLevel(form) + above);

    /// <summary>The row of the skill's level, or of a higher one.</summary>
    /// <param name="above">Number of levels above the present one.</param>
    public SummonSkillConfig? GetSkill(uint skillType, uint above = 0) => Cfg.GetSummonSkillConfig(ID, skillType, GetSkillEntryLevel(skillType) + above);

    public StepPrice? GetFormPrice(uint form) => GetForm(form) is { } row ? new(row.NeedItemID, row.NeedItemCnt) : null;

    public StepPrice? GetSkillPrice(uint skillType) =>
        GetSkillEntryLevel(skillType) > 0 && GetSkill(skillType, 1) is not null && GetSkill(skillType) is { } row ? new(row.NeedItemID, row.NeedItemCnt) : null;

    /// <summary>Whether the items for the form's next level are there. It doesn't check that the summon has been called.</summary>
    public bool CanRaiseForm(uint form) => GetForm(form, 1) is not null && GetFormPrice(form) is { IsMet: true };

    public bool CanRaiseSkill(uint skillType) => GetSkillPrice(skillType) is { IsMet: true };
}
