namespace BattleCore;

public sealed class BootyCfgMgr : FSingleton<BootyCfgMgr>
{
    /// <summary>What a certain chance is written as.</summary>
    public const int ProbabilityBase = 10000;

    private readonly ResDictionaryList<uint, BootyConfig> m_booties = new(cfg => cfg.BootyID);

    /// <summary>The rows of one booty; none for an unknown one.</summary>
    public List<BootyConfig>? GetBootyConfigByBootyID(uint bootyId) => m_booties.Data.GetValueOrDefault(bootyId);
}
