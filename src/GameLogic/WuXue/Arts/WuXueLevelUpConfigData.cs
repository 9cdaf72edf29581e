using ResDef;

namespace Q9Game;

/// <summary>What an art does at its level, and what the next one costs.</summary>
public sealed class WuXueLevelUpConfigData
{
    public WuXueLevelUpConfig? LevelUpConfig { get; private set; }

    /// <summary>None at the highest level.</summary>
    public WuXueLevelUpConfig? Next { get; private set; }

    public uint SkillID => (uint)(LevelUpConfig?.SkillID ?? 0);

    public ResAttrImpactData[]? ImpactData => LevelUpConfig?.ImpactData;

    public WuXueLevelUpType LevelUpType => (WuXueLevelUpType?)LevelUpConfig?.LevelUpType ?? WuXueLevelUpType.ItemLevelUp;

    public uint CostItemID => (uint)(LevelUpConfig?.CostItemID ?? 0);

    public int CostItemNum => LevelUpConfig?.CostItemNum ?? 0;

    public uint NeedGoldNum => (uint)(LevelUpConfig?.CostGoldNum ?? 0);

    /// <summary>For the next level; -1 when there is none.</summary>
    public int NeedRoleLevel => Next?.NeedRoleLevel ?? -1;

    public void UpdateData(uint wuxueLevelUpId, uint level)
    {
        LevelUpConfig = WuXueConfigMgr.Instance.GetWuXueLevelUpConfigByIdAndLv(wuxueLevelUpId, level);
        Next = LevelUpConfig is null ? null : WuXueConfigMgr.Instance.GetWuXueLevelUpConfigByIdAndLv(wuxueLevelUpId, level + 1);
    }
}
