namespace BattleCore;

/// <summary>Table of the loot.</summary>
public sealed class BootyCfgMgr : FSingleton<BootyCfgMgr>
{
    /// <summary>The probability value that stands for 100 %.</summary>
    public const int ProbabilityBase = 10000;

    private readonly ResDictionaryList<uint, BootyConfig> m_booties = new(cfg => cfg.BootyID);

    /// <summary>The rows of a booty id; null for an unknown one.</summary>
    public List<BootyConfig>? GetBootyConfigByBootyID(uint bootyId) => m_booties.Data.GetValueOrDefault(bootyId);
}
