/*
 * Builds made-up results of battles and hands them to the result windows through InitUI; the
 * overloads of Fill differ by the window's type. Both windows for ordinary battles get the same
 * data, while the duel's window gets a message of its own. The current player's id is used for one
 * entry in each result, or 0 if no player data is loaded.
 */
using net;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.UI;

/// <summary>Fills the windows of battles' results, for <see cref="WindowSamples"/>.</summary>
internal static class BattleResultSamples
{
    /// <summary>
    /// Makes a new message at each access, so windows share no instance. The counts must match the
    /// entries that are filled in: one player and two awards.
    /// </summary>
    private static CSFinLevelRes Result
    {
        get
        {
            var result = new CSFinLevelRes { LevelID = 101, IsWin = 1, PlayerCount = 1 };
            (result.PlayerStatDataList[0].RoleID, result.PlayerStatDataList[0].KillMonsterNum) = (DataCenterSys.Instance.m_curPlayerData?.roleid ?? 0, 87);
            result.WuJingResult.Wave = 12;
            result.WuJingResult.IsWaveRecord = 1;
            result.BootyList.AwardItemCnt = 2;
            (result.BootyList.AwardItem[0].AwardItemType, result.BootyList.AwardItem[0].AwardItemCnt) = ((int)BootyItemType.BOOTY_ITEM_TYPE_EXP, 260);
            (result.BootyList.AwardItem[1].AwardItemType, result.BootyList.AwardItem[1].AwardItemCnt) = ((int)BootyItemType.BOOTY_ITEM_TYPE_GOLD, 2600);
            return result;
        }
    }

    private static void Fill(BattleResultUI window) => window.InitUI(Result);

    private static void Fill(BattleResultEndlessUI window) => window.InitUI(Result);

    private static void Fill(PvpResultUI window)
    {
        // The current player is the second entry but ranks first, so the order of the entries
        // differs from the ranking.
        var result = new CSPvpBattleFinRes { StatisticResult = { PlayerCount = 2 } };
        result.StatisticResult.PlayerData[0] = new() { RoleID = 7, Rank = 2, KillCnt = 1, ScoreDelta = -8 };
        result.StatisticResult.PlayerData[1] = new() { RoleID = DataCenterSys.Instance.m_curPlayerData?.roleid ?? 0, Rank = 1, KillCnt = 3, ScoreDelta = 12 };
        window.InitUI(result);
    }
}
