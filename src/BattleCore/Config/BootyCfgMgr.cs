namespace BattleCore;

public sealed class BootyCfgMgr : FSingleton<BootyCfgMgr>
{
    private readonly ResDictionaryList<uint, BootyConfig> m_booties = new(cfg => cfg.BootyID);

    /// <summary>The rows of one booty; none for an unknown one.</summary>
    public List<BootyConfig>? GetBootyConfigByBootyID(uint bootyId) => m_booties.Data.GetValueOrDefault(bootyId);
}
