using net;
using ResDef;

namespace Q9Game;

/// <summary>A summon, called or not, and how it can grow.</summary>
/// <param name="entry">Null for one that the player hasn't called yet.</param>
public sealed class SummonInfo(SummonBaseConfig config, CSSummonEntry? entry)
{
    public SummonBaseConfig Config => config;

    public uint ID => config.SummonID;

    public bool IsActive => entry is not null;

    public uint Level => entry?.Level ?? 1;

    /// <summary>The form that it wears; 0 for none.</summary>
    public uint AwakeType => entry?.AwakeType ?? 0;

    public int FightVal => entry?.FightVal ?? (int)(GetSummonLevelConfig()?.SummonAttrList[0].Value ?? 0);

    public uint ModelId => GetAwakeUpLevel(AwakeType) > 0 ? GetForm(AwakeType)?.ModelID ?? 0 : config.ModelID;

    public bool CheckLvUpNeedLv => (DataCenterSys.Instance.m_curPlayerData?.Level ?? 0) >= (GetSummonNextLevelConfig()?.MinPlayerLv ?? 0);

    /// <summary>Of calling it, then of its next level.</summary>
    public StepPrice? Price
    {
        get
        {
            if (!IsActive) return new(config.ActivateItemID, config.ActivateItemCnt);
            return GetSummonLevelConfig() is { } row ? new(row.NeedItemID, row.NeedItemCnt, row.NeedMoneyType, row.NeedMoneyCnt) : null;
        }
    }

    public List<uint> Forms => Cfg.GetSummonAwakeAll(ID, 0).ConvertAll(static row => row.SummonAwakeType);

    public List<uint> SkillTypes => Cfg.GetSummonSkillConfig(ID, 1).ConvertAll(static row => row.SkillType);

    /// <summary>It can be called, or rise a level.</summary>
    public bool CanGrow => Price is { IsHeld: true } && (!IsActive || (GetSummonNextLevelConfig() is not null && CheckLvUpNeedLv));

    private static SummonCfgMgr Cfg => SummonCfgMgr.Instance;

    public SummonLevelConfig? GetSummonLevelConfig() => Cfg.GetSummonLevelConfig(ID, Level);

    public SummonLevelConfig? GetSummonNextLevelConfig() => Cfg.GetSummonLevelConfig(ID, Level + 1);

    /// <summary>0 for a form that sleeps.</summary>
    public uint GetAwakeUpLevel(uint form) => entry?.AwakeList.Take((int)entry.AwakeCnt).FirstOrDefault(awake => awake.AwakeType == form)?.Level ?? 0;

    /// <summary>0 for a skill that is locked.</summary>
    public uint GetSkillEntryLevel(uint skillType) =>
        entry?.SkillList.Take((int)entry.SkillCnt).FirstOrDefault(skill => skill.SkillType == skillType)?.Level ?? 0;

    /// <summary>The form's row, or one so many levels above it.</summary>
    public SummonAwakeConfig? GetForm(uint form, uint above = 0) => Cfg.GetSummonAwakeConfig(ID, form, GetAwakeUpLevel(form) + above);

    /// <summary>The skill's row, or one so many levels above it.</summary>
    public SummonSkillConfig? GetSkill(uint skillType, uint above = 0) => Cfg.GetSummonSkillConfig(ID, skillType, GetSkillEntryLevel(skillType) + above);

    public StepPrice? FormPrice(uint form) => GetForm(form) is { } row ? new(row.NeedItemID, row.NeedItemCnt) : null;

    public StepPrice? SkillPrice(uint skillType) =>
        GetSkillEntryLevel(skillType) > 0 && GetSkill(skillType, 1) is not null && GetSkill(skillType) is { } row ? new(row.NeedItemID, row.NeedItemCnt) : null;

    /// <summary>Also before the summon is called, as far as items go.</summary>
    public bool CanRaiseForm(uint form) => GetForm(form, 1) is not null && FormPrice(form) is { IsHeld: true };

    public bool CanRaiseSkill(uint skillType) => SkillPrice(skillType) is { IsHeld: true };
}
