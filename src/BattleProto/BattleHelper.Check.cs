/*
 * Turns the replay's final snapshot into the record type that the recorded data uses, so that both
 * sides can be compared field by field. CheckResult goes from the frame count through the players
 * and monsters to the outcome and stops at the first difference. ComparePlayer runs two tables of
 * getters with the rewards between them. LogDifference writes each mismatch to the log and passes
 * its code back up. The order matters, because the count checks come before the loops that index
 * both sides.
 */
using BattleCore;
using net;
using ZorGame;
using static net.CSBattleCheckResult;

namespace Q9Game;

/// <summary>Compares the result of a replayed battle with the recorded one.</summary>
public static partial class BattleHelper
{
    /// <summary>Frames by which the replay's length may differ from the record.</summary>
    private const int c_frameTolerance = 3;

    /// <summary>Values to compare for each player, in this order. The total of revivals has no code of its own.</summary>
    private static readonly (string Message, Func<CSBattlePlayerRunData, long> Get, CSBattleCheckResult Code)[] s_playerChecks =
    [
        ("check simulate hp failed:{0},{1} role:{2}", static data => data.HP, CS_BATTLE_CHECK_PLAYER_HP_ERR),
        ("check simulate mp failed:{0},{1} role:{2}", static data => data.MP, CS_BATTLE_CHECK_PLAYER_MP_ERR),
        ("check simulate MaxDamageCount failed:{0},{1} role:{2}", static data => data.MaxDamageCount, CS_BATTLE_CHECK_PLAYER_MAX_DAMAGE_CNT_ERR),
        ("check simulate Damage failed:{0},{1} role:{2}", static data => data.Damage, CS_BATTLE_CHECK_PLAYER_DAMAGE_ERR),
        ("check simulate KillMonsterNum failed:{0},{1} role:{2}", static data => (long)data.KillMonsterNum, CS_BATTLE_CHECK_PLAYER_KILL_MONSTER_ERR),
        ("check simulate WuJinLevelDataWave failed:{0},{1} role:{2}", static data => data.WuJingData.Wave, CS_BATTLE_CHECK_WUJIN_WAVE_ERR),
        (
            "check simulate ReRandomSkillCount failed:{0},{1} role:{2}",
            static data => data.WuJingData.WJReRandSkillNum,
            CS_BATTLE_CHECK_WUJIN_RE_RANDOM_SKILL_ERR),
        ("check simulate auto relive num failed:{0},{1} role:{2}", static data => data.AutoReliveNum, CS_BATTLE_CHECK_PLAYER_AUTORELIVE_NUM),
        ("check simulate total relive num failed:{0},{1} role:{2}", static data => data.TotalReliveNum, CS_BATTLE_CHECK_PLAYER_AUTORELIVE_NUM),
        ("check award num failed:{0},{1} role:{2}", static data => data.BootyAwardList.AwardItemCnt, CS_BATTLE_CHECK_PLAYER_AWARD_COUNT),
    ];

    /// <summary>Compared after the rewards.</summary>
    private static readonly (string Message, Func<CSBattlePlayerRunData, long> Get, CSBattleCheckResult Code)[] s_deathChecks =
    [
        ("check simulate invincible death num failed:{0},{1} role:{2}", static data => data.InvincibleDeathNum, CS_BATTLE_CHECK_PLAYER_INVINCIBLE_DEATH_NUM),
        (
            "check simulate total invincible death num failed:{0},{1} role:{2}",
            static data => data.TotalInvincibleDeathNum,
            CS_BATTLE_CHECK_PLAYER_TOTAL_INVINCIBLE_DEATH_NUM),
    ];

    /// <param name="isBattleResult">Whether the recorded battle was won.</param>
    /// <returns>The first difference; it is also logged.</returns>
    public static CSBattleCheckResult CheckResult(Battle battle, InputCmdDataSet inputDataSet, CSBattlePlayerRunCheckData checkData, bool isBattleResult)
    {
        // The snapshot is kept as well as its converted form, because the flag for endless levels
        // is read from it further down.
        var snap = battle.GetCurrSnap();
        var replay = new CSBattlePlayerRunCheckData();
        SnapToCs(snap, replay);
        // BattleStep must already be set here; the exclamation mark only silences the compiler and
        // a null would throw.
        var (frames, recorded) = (battle.BattleStep!.CurrFrameId, inputDataSet.TotalRunFrameCount);
        // The cast makes the subtraction signed and 64 bits wide, so a replay shorter than the
        // record gives a negative number for Abs. The limit is inclusive: with 1000 recorded
        // frames, 997 to 1003 pass and 1004 fails.
        if (Math.Abs((long)frames - recorded) > c_frameTolerance)
        {
            // The player counts haven't been compared yet, so either list may be empty; the HP is
            // then logged as null instead of throwing.
            return LogDifference(
                CS_BATTLE_CHECK_FRAMECOUNT_ERR, "check simulate framecount failed:{0},{1}, playerCount:{2} playerHP:{3},{4}",
                frames, recorded, replay.PlayerCount, replay.PlayerRunData.FirstOrDefault()?.HP, checkData.PlayerRunData.FirstOrDefault()?.HP);
        }

        // Must come before the loop, which indexes the record's players with the replay's count.
        if (replay.PlayerCount != checkData.PlayerCount)
            return LogDifference(CS_BATTLE_CHECK_PLAYER_COUNT, "check player countfailed:{0},{1}", replay.PlayerCount, checkData.PlayerCount);

        for (var i = 0; i < replay.PlayerCount; i++)
        {
            // Players are matched by position, not by role ID, so the snapshot, the replay and the
            // record must list them in the same order. Whether the endless checks apply is decided
            // by the replayed snapshot, not by the record.
            var result = ComparePlayer(replay.PlayerRunData[i], checkData.PlayerRunData[i], snap.m_playerData[i].HaveWuJinLevelData);
            if (result != CS_BATTLE_CHECK_OK)
                return result;
        }

        // Reached only when the players agree, so a monster mismatch stays hidden behind a player
        // mismatch.
        if (replay.MonsterCount != checkData.MonsterCount)
        {
            return LogDifference(
                CS_BATTLE_CHECK_PLAYER_MONSTERCNT_ERR, "check simulate monster count failed:{0},{1} ", replay.MonsterCount, checkData.MonsterCount);
        }

        if (replay.IsWin != checkData.IsWin)
            return LogDifference(CS_BATTLE_CHECK_LEVEL_RESULT_ERROR, "check level result failed ,Win is :{0},{1} ", replay.IsWin, checkData.IsWin);

        // This compares the battle's own outcome with the result passed in by the caller, whereas
        // the check above compares the IsWin flags of the two records. Each has its own code, so
        // the caller can tell which one disagreed.
        if (battle.IsBattleWin == isBattleResult)
            return CS_BATTLE_CHECK_OK;

        return LogDifference(
            CS_BATTLE_CHECK_CLIENT_PUSH_LEVEL_RESULT_ERROR, "check battle level result failed ,check battle result is :{0},server push client result is{1} ",
            battle.IsBattleWin, isBattleResult);
    }

    /// <summary>
    /// Compares the basic values, then the rewards one by one, then the deaths. A later stage runs
    /// only while the result is still OK.
    /// </summary>
    private static CSBattleCheckResult ComparePlayer(CSBattlePlayerRunData replay, CSBattlePlayerRunData record, bool isEndless)
    {
        // Outside endless levels the wave and skill re-roll checks are dropped by their code; the
        // others keep their order. A new endless-only check must have its code added to this
        // filter.
        var checks = isEndless
            ? s_playerChecks
            : s_playerChecks.Where(static check => check.Code is not (CS_BATTLE_CHECK_WUJIN_WAVE_ERR or CS_BATTLE_CHECK_WUJIN_RE_RANDOM_SKILL_ERR));
        var result = Compare(checks, replay, record);
        // The last entry of s_playerChecks has already compared AwardItemCnt, so the replay's
        // count is valid for the record too. Removing or moving that entry would let this loop
        // read past the record's rewards.
        for (var i = 0; result == CS_BATTLE_CHECK_OK && i < replay.BootyAwardList.AwardItemCnt; i++)
            result = CompareAward(i, replay.BootyAwardList.AwardItem[i], record.BootyAwardList.AwardItem[i], replay.RoleID);

        return result == CS_BATTLE_CHECK_OK ? Compare(s_deathChecks, replay, record) : result;
    }

    private static CSBattleCheckResult Compare(
        IEnumerable<(string Message, Func<CSBattlePlayerRunData, long> Get, CSBattleCheckResult Code)> checks,
        CSBattlePlayerRunData replay,
        CSBattlePlayerRunData record)
    {
        // The getters return long, so values of different types share one comparison. The
        // arguments fill the placeholders as replayed value, recorded value and role.
        foreach (var (message, get, code) in checks)
        {
            if (get(replay) != get(record))
                return LogDifference(code, message, get(replay), get(record), replay.RoleID);
        }

        return CS_BATTLE_CHECK_OK;
    }

    /// <summary>
    /// Rewards are compared by position, so the same items in another order count as a difference.
    /// The ID comes first, which lets the later messages name a single ID for both sides.
    /// </summary>
    private static CSBattleCheckResult CompareAward(int index, CSBootyAwardItem replay, CSBootyAwardItem record, ulong roleId)
    {
        var id = replay.AwardItemID;
        if (id != record.AwardItemID)
        {
            return LogDifference(
                CS_BATTLE_CHECK_PLAYER_AWARD_ID, "check award item failed, index: {0}, ItemID:{1},{2} role:{3}", index, id, record.AwardItemID, roleId);
        }

        if (replay.AwardItemCnt != record.AwardItemCnt)
        {
            return LogDifference(
                CS_BATTLE_CHECK_PLAYER_AWARD_ITEM_COUNT, "check award item count failed, Index:{0} ItemID:{1}, ItemCount: {2},{3} role:{4}",
                index, id, replay.AwardItemCnt, record.AwardItemCnt, roleId);
        }

        if (replay.AwardItemType != record.AwardItemType)
        {
            return LogDifference(
                CS_BATTLE_CHECK_PLAYER_AWARD_ITEM_TYPE, "check award item type failed, Index:{0} ItemID:{1}, ItemType: {2},{3} role:{4}",
                index, id, replay.AwardItemType, record.AwardItemType, roleId);
        }

        // Runs over the array's full length, not a used count, so the record's array must be at
        // least as long. For example, 5, 7 against 5, 9 reports paramIdx 1 with values 7 and 9.
        for (var i = 0; i < replay.AwardItemParam.Length; i++)
        {
            if (replay.AwardItemParam[i] == record.AwardItemParam[i])
                continue;

            return LogDifference(
                CS_BATTLE_CHECK_PLAYER_AWARD_ITEM_PARAM, "check award item param failed, Index:{0} ItemID:{1}, paramIdx:{2}, val:{3},{4} role:{5}",
                index, id, i, replay.AwardItemParam[i], record.AwardItemParam[i], roleId);
        }

        for (var i = 0; i < replay.AwardItemRunParam.Length; i++)
        {
            if (replay.AwardItemRunParam[i] == record.AwardItemRunParam[i])
                continue;

            return LogDifference(
                CS_BATTLE_CHECK_PLAYER_AWARD_ITEM_RUN_PARAM, "check award item runParam failed, Index:{0} ItemID:{1}, runParamIdx:{2}, val:{3},{4} role:{5}",
                index, id, i, replay.AwardItemRunParam[i], record.AwardItemRunParam[i], roleId);
        }

        return CS_BATTLE_CHECK_OK;
    }

    /// <summary>
    /// Returns the code it was given, so a caller can log and leave in one statement. The arguments
    /// must follow the order of the message's numbered placeholders.
    /// </summary>
    private static CSBattleCheckResult LogDifference(CSBattleCheckResult code, string message, params object?[] args)
    {
        BLogger.Info(message, args);
        return code;
    }
}
