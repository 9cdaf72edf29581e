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

    /// <summary>Values to compare for each player, in this order.</summary>
    private static readonly (string Name, Func<CSBattlePlayerRunData, long> Get, CSBattleCheckResult Code)[] s_playerChecks =
    [
        ("hp", static data => data.HP, CS_BATTLE_CHECK_PLAYER_HP_ERR),
        ("mp", static data => data.MP, CS_BATTLE_CHECK_PLAYER_MP_ERR),
        ("MaxDamageCount", static data => data.MaxDamageCount, CS_BATTLE_CHECK_PLAYER_MAX_DAMAGE_CNT_ERR),
        ("Damage", static data => data.Damage, CS_BATTLE_CHECK_PLAYER_DAMAGE_ERR),
        ("KillMonsterNum", static data => (long)data.KillMonsterNum, CS_BATTLE_CHECK_PLAYER_KILL_MONSTER_ERR),
        ("WuJinLevelDataWave", static data => data.WuJingData.Wave, CS_BATTLE_CHECK_WUJIN_WAVE_ERR),
        ("ReRandomSkillCount", static data => data.WuJingData.WJReRandSkillNum, CS_BATTLE_CHECK_WUJIN_RE_RANDOM_SKILL_ERR),
        ("auto relive num", static data => data.AutoReliveNum, CS_BATTLE_CHECK_PLAYER_AUTORELIVE_NUM),
        ("total relive num", static data => data.TotalReliveNum, CS_BATTLE_CHECK_PLAYER_AUTORELIVE_NUM),
        ("award num", static data => data.BootyAwardList.AwardItemCnt, CS_BATTLE_CHECK_PLAYER_AWARD_COUNT),
    ];

    /// <summary>Compared after the rewards.</summary>
    private static readonly (string Name, Func<CSBattlePlayerRunData, long> Get, CSBattleCheckResult Code)[] s_deathChecks =
    [
        ("invincible death num", static data => data.InvincibleDeathNum, CS_BATTLE_CHECK_PLAYER_INVINCIBLE_DEATH_NUM),
        ("total invincible death num", static data => data.TotalInvincibleDeathNum, CS_BATTLE_CHECK_PLAYER_TOTAL_INVINCIBLE_DEATH_NUM),
    ];

    private static readonly (string Name, Func<CSBootyAwardItem, long> Get, CSBattleCheckResult Code)[] s_awardChecks =
    [
        ("award item", static item => item.AwardItemID, CS_BATTLE_CHECK_PLAYER_AWARD_ID),
        ("award item count", static item => item.AwardItemCnt, CS_BATTLE_CHECK_PLAYER_AWARD_ITEM_COUNT),
        ("award item type", static item => item.AwardItemType, CS_BATTLE_CHECK_PLAYER_AWARD_ITEM_TYPE),
        ("award item param", static item => item.AwardItemParam[0], CS_BATTLE_CHECK_PLAYER_AWARD_ITEM_PARAM),
        ("award item param", static item => item.AwardItemParam[1], CS_BATTLE_CHECK_PLAYER_AWARD_ITEM_PARAM),
        ("award item param", static item => item.AwardItemParam[2], CS_BATTLE_CHECK_PLAYER_AWARD_ITEM_PARAM),
        ("award item runParam", static item => item.AwardItemRunParam[0], CS_BATTLE_CHECK_PLAYER_AWARD_ITEM_RUN_PARAM),
        ("award item runParam", static item => item.AwardItemRunParam[1], CS_BATTLE_CHECK_PLAYER_AWARD_ITEM_RUN_PARAM),
    ];

    /// <param name="isBattleResult">Whether the recorded battle was won.</param>
    /// <returns>The first difference; it is also logged.</returns>
    public static CSBattleCheckResult CheckResult(Battle battle, InputCmdDataSet inputDataSet, CSBattlePlayerRunCheckData checkData, bool isBattleResult)
    {
        var replay = new CSBattlePlayerRunCheckData();
        SnapToCs(battle.GetCurrSnap(), replay);
        var (frames, recorded) = ((long)battle.BattleStep!.CurrFrameId, (long)inputDataSet.TotalRunFrameCount);
        if (Math.Abs(frames - recorded) > c_frameTolerance) return LogDifference("framecount", frames, recorded, 0, CS_BATTLE_CHECK_FRAMECOUNT_ERR);
        if (replay.PlayerCount != checkData.PlayerCount)
            return LogDifference("player count", replay.PlayerCount, checkData.PlayerCount, 0, CS_BATTLE_CHECK_PLAYER_COUNT);
        for (var i = 0; i < replay.PlayerCount; i++)
        {
            if (ComparePlayer(replay.PlayerRunData[i], checkData.PlayerRunData[i]) is var result and not CS_BATTLE_CHECK_OK) return result;
        }

        if (replay.MonsterCount != checkData.MonsterCount)
            return LogDifference("monster count", replay.MonsterCount, checkData.MonsterCount, 0, CS_BATTLE_CHECK_PLAYER_MONSTERCNT_ERR);
        if (replay.IsWin != checkData.IsWin) return LogDifference("level result", replay.IsWin, checkData.IsWin, 0, CS_BATTLE_CHECK_LEVEL_RESULT_ERROR);
        return battle.IsBattleWin == isBattleResult
            ? CS_BATTLE_CHECK_OK
            : LogDifference("battle level result", replay.IsWin, isBattleResult ? 1 : 0, 0, CS_BATTLE_CHECK_CLIENT_PUSH_LEVEL_RESULT_ERROR);
    }

    private static CSBattleCheckResult ComparePlayer(CSBattlePlayerRunData replay, CSBattlePlayerRunData record)
    {
        var result = Compare(s_playerChecks, replay, record, replay.RoleID);
        for (var i = 0; result == CS_BATTLE_CHECK_OK && i < replay.BootyAwardList.AwardItemCnt; i++)
            result = Compare(s_awardChecks, replay.BootyAwardList.AwardItem[i], record.BootyAwardList.AwardItem[i], replay.RoleID);
        return result == CS_BATTLE_CHECK_OK ? Compare(s_deathChecks, replay, record, replay.RoleID) : result;
    }

    private static CSBattleCheckResult Compare<T>((string Name, Func<T, long> Get, CSBattleCheckResult Code)[] checks, T replay, T record, ulong roleId)
    {
        foreach (var (name, get, code) in checks)
        {
            if (get(replay) != get(record)) return LogDifference(name, get(replay), get(record), roleId, code);
        }

        return CS_BATTLE_CHECK_OK;
    }

    private static CSBattleCheckResult LogDifference(string what, long replay, long record, ulong roleId, CSBattleCheckResult code)
    {
        BLogger.Info("check simulate {0} failed:{1},{2} role:{3}", what, replay, record, roleId);
        return code;
    }
}
