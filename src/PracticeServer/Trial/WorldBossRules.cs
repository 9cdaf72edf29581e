using net;
using ResDef;

namespace PracticeServer;

/// <summary>How far a hero has got with the bosses of a season.</summary>
public sealed class WorldBossHunt
{
    public int Season, Felled;

    /// <summary>To the boss who stands now, and to all.</summary>
    public int Wounds, Damage;

    /// <summary>Of the boss who stands now, as a multiple of its row's.</summary>
    public float Might = 1;
}

public sealed class WorldBossTries
{
    public int Used, Bought;
}

/// <summary>
/// World boss (Trial/WorldBoss, BattleHud/Boss). A chain of bosses for each season. Here each hero has his own: their wounds last from try to try. One
/// that has no wound yet is a match for the hero as he comes to it; who grows between his tries gets ahead of it.
/// </summary>
public sealed class WorldBossRules : Mode
{
    private const byte c_bossNews = 4;
    private const uint c_felledNews = 20390010;
    private const int c_townsmanDamagePerLevel = 15000;

    /// <summary>The bosses' rows are made for a hero of this power. Blows grow more slowly than health, as heroes do.</summary>
    private const float c_commonPower = 600, c_blowsGrowth = 0.6f;

    private static readonly Board s_board = new(CSRankIDCommonList.RANKID_WORLD_BOSS, static role =>
    {
        var (pieces, rest) = Split(role.IsTownsfolk() ? role.Base.Level * c_townsmanDamagePerLevel : role.Of<WorldBossHunt>().Damage);
        return [pieces, rest];
    });

    /// <summary>What everybody fights with: entries of the skills' library, and their levels.</summary>
    private static readonly (int Id, int Level)[] s_skills = [(11, 3), (12, 3), (13, 2), (21, 2), (23, 2)];

    public WorldBossRules()
    {
        On<CSBuyBossBattleCountReq, CSBuyBossBattleCountRes>((player, _, _) =>
        {
            var tries = player.Role.OfToday<WorldBossTries>();
            CheckRunning(player);
            Refusal.Unless(tries.Bought < Params.Of(FuncIdDef.WorldBossBuyBattleCountMaxNum), RefusalReason.TooMany);
            player.Pay(FuncIdDef.WorldBossBuyBattleNumPriceID, ++tries.Bought);
            PushOwn(player);
        });
        On<CSQueryWorldBossRandSkillReq, CSQueryWorldBossRandSkillRes>(static (_, _, res) => res.SkillData.SkillCount = TellSkills(res.SkillData.SkillList));
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_WORLD_BOSS];

    public override FuncType? Gate => FuncType.FUNC_TYPE_SJG;

    public override uint ResultTime => LastEvening;

    public override IEnumerable<Board> Boards => [s_board];

    private static List<WorldBossRandLibConfig> Chain => Tables<WorldBossRandLibConfig>.Rows;

    public override bool Plays(LevelBaseConfig level) => level.LogicType == (int)BattleCore.LevelLogicType.WorldBossLevelType;

    public override void OnRoleLogin(Player player)
    {
        var season = Season.Of(player.Role);
        player.Push<CSNotifyWorldBossActTime>(push => (push.OpenTime, push.EndTime) = ((int)season.Begin, (int)(season.End - ResultTime)));
        PushChain(player);
        PushOwn(player);
        OnMoney(player, CurrencyType.CURRENCY_REPUTATION);
    }

    public override void OnMoney(Player player, CurrencyType currency)
    {
        if (currency == CurrencyType.CURRENCY_REPUTATION) player.PushAmount(currency);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed is Deed.WatchBossVideo or Deed.Visit) PushOwn(player);
    }

    public override void Admit(Player player, LevelBaseConfig level)
    {
        CheckRunning(player);
        Refusal.Unless(Chain.ElementAtOrDefault(player.Role.Of<WorldBossHunt>().Felled)?.LevelID == level.LevelID, RefusalReason.LevelClosed);
        Refusal.Unless(TriesLeft(player.Role) > 0, RefusalReason.TooMany);
        player.Role.OfToday<WorldBossTries>().Used++;
        PushOwn(player);
    }

    public override void Enter(Player player, CSNotifyEnterLevel push)
    {
        var (hunt, data) = (player.Role.Of<WorldBossHunt>(), push.WorldBossData);
        var boss = Monster(hunt.Felled, hunt.Might = MightFor(player.Role));
        push.HasWorldBoss = 1;
        (data.HpMaxRecordCnt, data.HP) = Health(boss, hunt.Wounds);
        (data.MaxHpMaxRecordCnt, data.MaxHP, data.Damage) = (boss.Bars, boss.Hp, boss.Blow);
        data.SkillCount = TellSkills(data.SkillList);
    }

    public override Action<CSFinLevelRes> Finish(Player player, LevelBaseConfig level, CSFinLevelReq req)
    {
        var (hunt, run) = (player.Role.Of<WorldBossHunt>(), req.ClientData.PlayerRunCheckData.PlayerRunData[0]);
        if (Chain.ElementAtOrDefault(hunt.Felled)?.LevelID != level.LevelID) return static _ => { };
        var (boss, before) = (Monster(hunt.Felled, hunt.Might), hunt.Damage);
        var left = (boss.Hp * boss.Bars) - hunt.Wounds;
        var dealt = req.IsWin != 0 ? left : (int)Math.Clamp((run.MaxDamageCount * (long)Params.Of(FuncIdDef.RecordMaxDamage)) + run.Damage, 0, left - 1);
        (hunt.Wounds, hunt.Damage) = (hunt.Wounds + dealt, before + dealt);
        Prize[] prizes = [.. dealt > 0 ? Prize.Booty((uint)level.BaseBooty) : [], .. dealt == left ? Fell(player, hunt) : []];
        player.Give(prizes);
        PushChain(player);
        PushOwn(player);
        return res =>
        {
            (res.WorldBossResult.MaxWorldBossDamageCnt, res.WorldBossResult.WorldBossTotalDamage) = Split(before);
            (res.WorldBossResult.MaxDamageCount, res.WorldBossResult.TotalDamage) = Split(dealt);
            res.BootyList.Show(prizes);
        };
    }

    private static Prize[] Fell(Player player, WorldBossHunt hunt)
    {
        (hunt.Felled, hunt.Wounds) = (hunt.Felled + 1, 0);
        player.Push<CSBroadcastNotifyRes>(push =>
        {
            (push.Type, push.BroadID, push.FormatMsg.ParamCnt) = (c_bossNews, c_felledNews, 2);
            (push.FormatMsg.Params[0], push.FormatMsg.Params[1]) = (player.Role.Base.RoleName, $"{hunt.Felled}");
        });
        return Prize.Booty((uint)Tables<WorldBossStageBootyConfig>.Get(row => row.Stage == hunt.Felled).BootyID);
    }

    public override void MailRanks(Player player)
    {
        var (hunt, season) = (player.Role.Of<WorldBossHunt>(), Season.Of(player.Role).Number);
        if (hunt.Season == season) return;
        var bands = Tables<WorldBossRankBootyConfig>.Rows.Select(static row => (row.RankMin, row.RankMax, (uint)row.BootyID));
        s_board.MailPrize(player, "世界首领|World boss", bands);
        (hunt.Season, hunt.Felled, hunt.Wounds, hunt.Damage) = (season, 0, 0, 0);
    }

    private static (int Pieces, int Remainder) Split(int damage) => Math.DivRem(damage, (int)Params.Of(FuncIdDef.RecordMaxDamage));

    private static float MightFor(Role role) =>
        role.Of<WorldBossHunt>() is { Wounds: > 0 } hunt ? hunt.Might : Math.Max(1, role.Base.FightVal / c_commonPower);

    private static (int Bars, int Hp, int Blow) Monster(int place, float might)
    {
        var row = Tables<MonsterCfg>.Get(row => row.MonsterID == Chain[place].MonsterID);
        return (row.HpCount, (int)(row.Hp * might), (int)(row.Atk * MathF.Pow(might, c_blowsGrowth)));
    }

    private static (int Bars, int Hp) Health((int Bars, int Hp, int) boss, int wounds) => (boss.Bars - (wounds / boss.Hp), boss.Hp - (wounds % boss.Hp));

    private static int TellSkills(CSBattleLevelWorldSkillEntry[] entries)
    {
        for (var i = 0; i < s_skills.Length; i++) (entries[i].SkillID, entries[i].Level) = s_skills[i];
        return s_skills.Length;
    }

    private static int Videos(Role role) => role.OfToday<Deeds>()[Deed.WatchBossVideo];

    private static int TriesLeft(Role role) =>
        (int)Params.Of(FuncIdDef.WorldBossDailyBattleNum) + role.OfToday<WorldBossTries>().Bought + Videos(role) - role.OfToday<WorldBossTries>().Used;

    private static void PushChain(Player player) => player.Push<CSNotifyWorldBossData>(push =>
    {
        var (hunt, might) = (player.Role.Of<WorldBossHunt>(), MightFor(player.Role));
        push.Status = (int)(hunt.Felled < Chain.Count ? WorldBossStatus.WORLD_BOSS_STATUS_START : WorldBossStatus.WORLD_BOSS_STATUS_END);
        (push.CurrStage, push.BossCount) = (hunt.Felled + 1, Chain.Count);
        for (var i = 0; i < Chain.Count; i++)
        {
            var (entry, boss) = (push.BossList[i], Monster(i, might));
            (entry.LevelID, entry.MonsterID) = ((uint)Chain[i].LevelID, (uint)Chain[i].MonsterID);
            (entry.BossMaxHpMaxRecordCnt, entry.BossMaxHp) = (boss.Bars, boss.Hp);
            (entry.BossHpMaxRecordCnt, entry.BossHp) = i < hunt.Felled ? (0, 0) : Health(boss, i == hunt.Felled ? hunt.Wounds : 0);
        }
    });

    private static void PushOwn(Player player) => player.Push<CSNotifyPlayerWorldBossData>(push =>
    {
        var tries = player.Role.OfToday<WorldBossTries>();
        (push.MaxDamageCount, push.TotalDamage) = Split(player.Role.Of<WorldBossHunt>().Damage);
        (push.BuyBattleNum, push.BattleCount, push.WatchAdNum, push.LeftBattleCnt) = (tries.Bought, tries.Used, Videos(player.Role), TriesLeft(player.Role));
    });
}
