using ResDef;

namespace Q9Game;

/// <summary>Table data of an art's level, and the price of the next one.</summary>
public sealed class WuXueLevelUpConfigData
{
    public WuXueLevelUpConfig? LevelUpConfig { get; private set; }

    /// <summary>Row of the next level; null at the highest one.</summary>
    public WuXueLevelUpConfig? Next { get; private set; }

    public uint SkillID => (uint)(LevelUpConfig?.SkillID ?? 0);

    public ResAttrImpactData[]? ImpactData => LevelUpConfig?.ImpactData;

    public WuXueLevelUpType LevelUpType => (WuXueLevelUpType?)LevelUpConfig?.LevelUpType ?? WuXueLevelUpType.ItemLevelUp;

    public uint CostItemID => (uint)(LevelUpConfig?.CostItemID ?? 0);

    public int CostItemNum => LevelUpConfig?.CostItemNum ?? 0;

    public uint NeedGoldNum => (uint)(LevelUpConfig?.CostGoldNum ?? 0);

    /// <summary>Player level that the next level requires; -1 at the highest one.</summary>
    public int NeedRoleLevel => Next?.NeedRoleLevel ?? -1;

    public void UpdateData(uint wuxueLevelUpId, uint level)
    {
        LevelUpConfig = WuXueConfigMgr.Instance.GetWuXueLevelUpConfigByIdAndLv(wuxueLevelUpId, level);
        Next = LevelUpConfig is null ? null : WuXueConfigMgr.Instance.GetWuXueLevelUpConfigByIdAndLv(wuxueLevelUpId, level + 1);
    }
}
