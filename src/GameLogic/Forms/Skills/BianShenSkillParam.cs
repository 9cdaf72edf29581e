/*
 * Names a skill by type and position and looks up everything else on each read, so an instance
 * held by a window follows level changes.
 */
using ResDef;

namespace Q9Game;

/// <summary>A skill of a transformation at its current level.</summary>
public sealed record BianShenSkillParam(uint BianShenType, uint SkillPos)
{
    public BianShenInfo? Info => BianShenData.Current.GetBianShenInfo(BianShenType);

    public bool IsActive => BianShenData.CheckBianShenSkillActive(Info, SkillPos);

    public uint SkillLv => BianShenData.GetBianShenSkillLv(Info, SkillPos);

    public BianShenSkillLvUpConfig? Config => BianShenConfigMgr.Instance.GetBianShenSkillLvUpConfig(SkillLv, BianShenType, SkillPos);

    public BianShenSkillLvUpConfig? NextConfig => BianShenConfigMgr.Instance.GetBianShenSkillLvUpConfig(SkillLv + 1, BianShenType, SkillPos);

    /// <summary>
    /// A level's row holds the price of leaving it: going from 3 to 4 costs what row 3 says.
    /// Without a row 4 the count is 0.
    /// </summary>
    public Cost Cost => Cost.Item(Config?.NeedItemID ?? 0, NextConfig is null ? 0 : Config?.NeedItemCnt ?? 0);

    public string Title => IsActive ? $"{Config?.SKillName}  {G.R(TextDefine.ID_LABEL_WUXUE_LEVEL, SkillLv)}" : Config?.SKillName ?? "";
}
