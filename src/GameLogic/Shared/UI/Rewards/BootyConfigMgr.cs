/*
 * Looks up table rows by key: a booty id leads to the list of rows that share it, a lady boss
 * event id to a single row, and an unknown id to null.
 */
using ResDef;

namespace Q9Game;

/// <summary>Finds the reward tables (booties) that drops and boxes draw from.</summary>
public sealed class BootyConfigMgr : Singleton<BootyConfigMgr>
{
    private readonly ResDictionaryList<uint, BootyConfig> m_dictBootyConfig = new(static cfg => cfg.BootyID);
    private readonly ResDictionary<int, MysteriousLadyBossConfig> m_dictMysteriousLadyBossConfig = new(static cfg => cfg.LadyBossEventID);

    public List<BootyConfig>? GetBootyConfigByBootyID(int bootyID) => m_dictBootyConfig.Data.GetValueOrDefault((uint)bootyID);

    public MysteriousLadyBossConfig? GetMysteriousLadyBossConfig(int eventId) => m_dictMysteriousLadyBossConfig.Data.GetValueOrDefault(eventId);
}
