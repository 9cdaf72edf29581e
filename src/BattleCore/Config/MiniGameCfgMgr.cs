/*
 * Finds a mini-game level's row by its LevelID and returns null for an unknown level.
 */
namespace BattleCore;

/// <summary>Table of the turning sword mini-game.</summary>
public sealed class MiniGameCfgMgr : FSingleton<MiniGameCfgMgr>
{
    private readonly ResDictionary<uint, TurnSwordConfig> m_turnSwordDic = new(cfg => cfg.LevelID);

    public TurnSwordConfig? GetTurnSwordConfig(uint levelID) => m_turnSwordDic.Data.GetValueOrDefault(levelID);
}
