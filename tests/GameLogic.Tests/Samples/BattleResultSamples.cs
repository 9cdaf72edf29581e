/*
 * Supplies made-up results of a won level and of a player battle, and passes them to the result
 * windows through one Fill overload per window type.
 */
using net;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.UI;

/// <summary>Fills the windows of battles' results, for <see cref="WindowSamples"/>.</summary>
internal static class BattleResultSamples
{
    /// <summary>
    /// Is 0 as long as no player is logged in, so the samples can be built even then.
    /// </summary>
    private static ulong Self => DataCenterSys.Instance.m_curPlayerData?.roleid ?? 0;

    /// <summary>
    /// Builds a new message on each access, so windows share no state. Braces without new fill the
    /// nested object that the message already holds.
    /// </summary>
    private static CSFinLevelRes Result => new()
    {
        LevelID = 101,
        IsWin = 1,
        PlayerStatDataList = [new() { RoleID = Self, KillMonsterNum = 87 }],
        WuJingResult = { Wave = 12, IsWaveRecord = 1 },
        BootyList = { AwardItem = [ItemSamples.Award(BootyItemType.BOOTY_ITEM_TYPE_EXP, 260), ItemSamples.Award(BootyItemType.BOOTY_ITEM_TYPE_GOLD, 2600)] },
    };

    private static void Fill(BattleResultUI window) => window.InitUI(Result);

    private static void Fill(BattleResultEndlessUI window) => window.InitUI(Result);

    /// <summary>
    /// The own player comes second in the list but has rank 1, so list order and rank differ.
    /// </summary>
    private static void Fill(PvpResultUI window) => window.InitUI(new()
    {
        StatisticResult =
        {
            PlayerData = [new() { RoleID = 7, Rank = 2, KillCnt = 1, ScoreDelta = -8 }, new() { RoleID = Self, Rank = 1, KillCnt = 3, ScoreDelta = 12 }],
        },
    });
}
