/*
 * Finds the battle settings of escorts and demon hunts by level ID. Each table is keyed by its
 * rows' LevelID, and a level without a row gives null, which callers have to handle.
 */
using ResDef;

namespace Q9Game;

/// <summary>How the bounties of the world map look in their battles.</summary>
public sealed class BountyConfigMgr : Singleton<BountyConfigMgr>
{
    private readonly ResDictionary<uint, BountyEscortCarConfig> m_dictEscortCarCfg = new(static cfg => cfg.LevelID);
    private readonly ResDictionary<uint, JiangHuDemonConfig> m_dictDemonCfg = new(static cfg => cfg.LevelID);

    public BountyEscortCarConfig? GetEscortCarConfigByLevelID(uint levelId) => m_dictEscortCarCfg.TryGetValue(levelId, out var cfg) ? cfg : null;

    public JiangHuDemonConfig? GetJiangHuDemonConfigByLevelID(uint levelId) => m_dictDemonCfg.TryGetValue(levelId, out var cfg) ? cfg : null;
}
