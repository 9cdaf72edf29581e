using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// World boss (Trial/WorldBoss, BattleHud/Boss). Runs a weekly chain of bosses that all heroes fight together. Bots damage them, too, and alone would
/// defeat all but the last. A boss's health is shared, but his attack fits the hero who fights him.
/// </summary>
public sealed class WorldBossRules : BattleMode
{
    /// <summary>Type and text id of the message that a boss has fallen.</summary>
    private const byte c_bossNews = 4;
    private const uint c_felledNews = 20390010;

    /// <summary>Share of the bosses' total health that the bots take in a week.</summary>
    private const double c_botDamageShare = 0.9;

    /// <summary>Seconds between two attacks of the bots. A boss who is nearly down waits for a hero that long.</summary>
    private const uint c_botPause = 600;

    /// <summary>Damage of the bots beside a hero with each heartbeat, and the number of such hits a day.</summary>
    private const int c_blow = 200_000, c_blowsADay = 100;

    /// <summary>Damage of such a hit once the boss has lost half of his health. The last blow is left to the hero.</summary>
    private const int c_hardBlow = 1_500_000;

    /// <summary>Minimum remaining time in seconds with which a try can be used, and for each try with which another can be bought.</summary>
    private const int c_shortestTry = 10, c_shortestBoughtTry = 60;

    /// <summary>Fight value for which the bosses' attack is balanced, and the exponent by which attack grows with a hero's fight value.</summary>
    private const float c_commonPower = 600, c_blowsGrowth = 0.6f;

    /// <summary>The skills that every hero has in this battle: ids in the skill library, and levels.</summary>
    private static readonly (int Id, int Level)[] s_skills = [(11, 3), (12, 3), (13, 2), (21, 2), (23, 2)];

    public WorldBossRules()
    {
        On<CSBuyBossBattleCountReq, CSBuyBossBattleCountRes>((player, _, _) =>
        {
            var tries = player.Role.GetToday<WorldBossTries>();
            CheckTime(player, SecondsToBuy(player.Role));
            Refusal.Unless(tries.Bought < Params.Of(FuncIdDef.WorldBossBuyBattleCountMaxNum), RefusalReason.TooMany);
            player.Pay(FuncIdDef.WorldBossBuyBattleNumPriceID, ++tries.Bought);
            PushOwn(player);
        });
        On<CSQueryWorldBossRandSkillReq, CSQueryWorldBossRandSkillRes>(static (_, _, res) => FillSkills(res.SkillData.SkillList));
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_WORLD_BOSS];

    public override FuncType? Gate => FuncType.FUNC_TYPE_SJG;

    public override uint ResultTime => LastEvening;

    public override IEnumerable<Board> Boards => [BoardOf(Season.OfAll.Number)];

    /// <summary>Health of all bosses together.</summary>
    public static int TotalHealth => Enumerable.Range(0, Chain.Count).Sum(LifeOf);

    private static List<WorldBossRandLibConfig> Chain => Tables<WorldBossRandLibConfig>.Rows;

    public override Season SeasonOf(Role role) => Season.OfAll;

    /// <summary>Refuses the request when less than this many seconds are left for fights against the current boss.</summary>
    public static void CheckTime(Player player, int least = c_shortestTry)
    {
        var left = SecondsLeft(player) ?? throw new Refusal(RefusalReason.EventOver);
        Refusal.Unless(left >= least, RefusalReason.BossTimeUp);
    }

    /// <summary>Whether a hero has time for another try against the current boss.</summary>
    public static bool HasTime(Player player) => SecondsLeft(player) >= c_shortestTry;

    public override bool HasLevel(LevelBaseConfig level) => level.LogicType == (int)BattleCore.LevelLogicType.WorldBossLevelType;

    public override void OnRoleLogin(Player player)
    {
        var next = (int)Season.OfAll.End + 1;
        player.Push<CSNotifyWorldBossActTime>(push => (push.OpenTime, push.EndTime) = (next, next - (int)ResultTime));
        PushState(player);
        PushOwn(player);
        OnCurrencyChanged(player, CurrencyType.CURRENCY_REPUTATION);
    }

    public override void OnCurrencyChanged(Player player, CurrencyType currency)
    {
        if (currency == CurrencyType.CURRENCY_REPUTATION)
            player.PushAmount(currency);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed is Deed.WatchBossVideo or Deed.Visit)
            PushOwn(player);
    }

    /// <summary>Lets the bots hit the boss of a hero who is fighting, and sends him every damage. Others are sent the state when an HP bar is gone.</summary>
    public override void OnHeartbeat(Player player)
    {
        var (hunt, (felled, wounds)) = (player.Role.Get<WorldBossHunt>(), StateOfChain(player.Server, Season.OfAll.Number));
        var fought = FoughtBy(player.Role);
        if (fought == felled && LifeOf(felled) - wounds > c_blow && player.Role.GetToday<WorldBossTries>() is { Blows: < c_blowsADay } today)
        {
            today.Blows++;
            hunt.Wounds += wounds > LifeOf(felled) / 2 ? Math.Min(c_hardBlow, LifeOf(felled) - wounds - c_blow) : c_blow;
        }

        if (fought >= 0 || hunt.Told != (felled, Health(felled, felled, wounds).Bars))
            PushState(player);
    }

    public override void Admit(Player player, LevelBaseConfig level)
    {
        var stage = StateOfChain(player.Server, Season.OfAll.Number).Felled;
        Refusal.Unless(Chain.ElementAtOrDefault(stage)?.LevelID == level.LevelID, RefusalReason.LevelClosed);
        CheckTime(player);
        Refusal.Unless(TriesLeft(player.Role) > 0, RefusalReason.NoTriesLeft);
        player.Role.GetToday<WorldBossTries>().Used++;
        PushOwn(player);
    }

    public override void FillEntry(Player player, CSNotifyEnterLevel push)
    {
        var data = push.WorldBossData;
        var stage = StageOf((uint)push.LevelID);
        var (felled, wounds) = StateOfChain(player.Server, Season.OfAll.Number);
        var boss = Monster(stage);
        push.HasWorldBoss = 1;
        player.Role.Get<WorldBossHunt>().FightSeason = Season.OfAll.Number;
        (data.HpMaxRecordCnt, data.HP) = Health(stage, felled, wounds);
        data.MaxHpMaxRecordCnt = boss.HpCount;
        data.MaxHP = boss.Hp;
        data.Damage = (int)(boss.Atk * MathF.Pow(Math.Max(1, player.Role.Base.FightVal / c_commonPower), c_blowsGrowth));
        data.BattleTime = (uint)SecondsAt(player, (uint)push.LevelID);
        FillSkills(data.SkillList);
    }

    public override Action<CSFinLevelRes> Finish(Player player, LevelBaseConfig level, CSFinLevelReq req)
    {
        var hunt = player.Role.Get<WorldBossHunt>();
        var run = req.ClientData.PlayerRunCheckData.PlayerRunData[0];
        var (stage, (felled, wounds)) = (StageOf(level.LevelID), StateOfChain(player.Server, hunt.Season));

        var life = LifeOf(stage);
        var before = hunt.Damage;
        var dealt = (int)Math.Clamp((run.MaxDamageCount * (long)Params.Of(FuncIdDef.RecordMaxDamage)) + run.Damage, 0, life);

        // A fight that began in another week is rewarded, but its boss is gone.
        if (hunt.FightSeason == hunt.Season)
        {
            var left = stage == felled ? life - wounds : 0;
            hunt.Damage = before + dealt;
            hunt.Wounds += req.IsWin != 0 ? left : Math.Min(dealt, left);
            hunt.Seconds[level.LevelID] = SecondsAt(player, level.LevelID) + (int)req.ClientData.LastTime;
        }

        Prize[] prizes = [.. dealt > 0 ? Prize.Booty((uint)level.BaseBooty) : [], .. TakeShares(player, hunt.Season)];
        player.Give(prizes);
        var hasFelled = stage == felled && StateOfChain(player.Server, hunt.Season).Felled > felled;
        if (hasFelled)
            hunt.LastBlows.Add(stage);

        foreach (var anybody in player.Server.Playing)
            PushState(anybody, isForAll: hasFelled);

        PushOwn(player);
        return res =>
        {
            (res.WorldBossResult.MaxWorldBossDamageCnt, res.WorldBossResult.WorldBossTotalDamage) = Split(before);
            (res.WorldBossResult.MaxDamageCount, res.WorldBossResult.TotalDamage) = Split(dealt);
            res.BootyList.AddPrizes(prizes);
        };
    }

    public override void MailWhatIsDue(Player player)
    {
        var hunt = player.Role.Get<WorldBossHunt>();
        var season = Season.OfAll.Number;
        if (hunt.Season == season)
            return;

        var bands = Tables<WorldBossRankBootyConfig>.Rows.Select(static row => (row.RankMin, row.RankMax, (uint)row.BootyID));
        if (!hunt.IsRanked)
            BoardOf(hunt.Season).MailPrize(player, "世界首领|World boss", bands);

        MailShares(player, hunt.Season);
        hunt.BeginWeek(season);
    }

    private static Board BoardOf(int season) => new(CSRankIDCommonList.RANKID_WORLD_BOSS, role =>
    {
        var (pieces, rest) = Split(role.IsBot()
            ? (int)(GetBotDamage(season) * Bots.ShareOfBest(role) / Bots.Shares)
            : role.Get<WorldBossHunt>().GetWeek(season).Damage);
        return [pieces, rest];
    });

    /// <summary>Number of bosses defeated in a week, and the total damage to the next one.</summary>
    private static (int Felled, int Wounds) StateOfChain(GameServer server, int season)
    {
        var heroes = server.Save.Accounts.Accounts.SelectMany(static account => account.Roles.Values);
        var felled = 0;
        var wounds = GetBotDamage(season) + heroes.Sum(role => (long)role.Get<WorldBossHunt>().GetWeek(season).Wounds);
        for (; felled < Chain.Count && wounds >= LifeOf(felled); felled++)
            wounds -= LifeOf(felled);

        return (felled, (int)wounds);
    }

    /// <summary>Total damage of the bots up to their last attack. They wear the bosses down evenly.</summary>
    private static long GetBotDamage(int season)
    {
        var week = Season.OfAll;
        var lastAttack = (GameServer.Now - week.Begin) / c_botPause * c_botPause;
        var part = season == week.Number ? Math.Min(1, lastAttack / (double)(week.End - LastEvening - week.Begin)) : 1;
        return (long)(part * c_botDamageShare * TotalHealth);
    }

    /// <summary>Who has felled a boss of this week: a player's hero, or else one of the strongest bots.</summary>
    private static Role FindWinner(GameServer server, int stage) =>
        server.Everybody().FirstOrDefault(role => role.Get<WorldBossHunt>() is var hunt && hunt.Season == Season.OfAll.Number && hunt.LastBlows.Contains(stage))
            ?? server.Bots[^(stage + 1)];

    private static void Announce(Player player, Role winner, int stage) => player.Push<CSBroadcastNotifyRes>(push =>
    {
        push.Type = c_bossNews;
        push.BroadID = c_felledNews;
        push.FormatMsg.Params.Add(winner.Base.RoleName);
        push.FormatMsg.Params.Add($"{stage + 1}");
    });

    /// <summary>The rewards for bosses that were defeated since the last call. Everybody who has taken part gets them.</summary>
    /// <returns>None for a hero who hasn't damaged any boss.</returns>
    private static Prize[] TakeShares(Player player, int season)
    {
        var week = player.Role.Get<WorldBossHunt>().GetWeek(season);
        var felled = StateOfChain(player.Server, season).Felled;
        if (week.Damage == 0)
            return [];

        var due = Tables<WorldBossStageBootyConfig>.Rows.FindAll(row => row.Stage > week.Felled && row.Stage <= felled);
        week.Felled = Math.Max(week.Felled, felled);
        return [.. due.SelectMany(static row => Prize.Booty((uint)row.BootyID))];
    }

    private static void MailShares(Player player, int season)
    {
        if (TakeShares(player, season) is not [] and var prizes)
            player.Mail("世界首领已倒下|The boss has fallen", "群侠合力，这是你的一份。|You brought him down together. Here is your share.", prizes);
    }

    /// <summary>Splits a damage as the messages hold it: into full pieces of a fixed size, and the rest.</summary>
    private static (int Pieces, int Remainder) Split(int damage) => Math.DivRem(damage, (int)Params.Of(FuncIdDef.RecordMaxDamage));

    private static MonsterCfg Monster(int stage) => Tables<MonsterCfg>.Get(row => row.MonsterID == Chain[stage].MonsterID);

    private static int LifeOf(int stage) => Monster(stage).Hp * Monster(stage).HpCount;

    private static int StageOf(uint level) => Chain.FindIndex(boss => boss.LevelID == level);

    /// <returns>Index of the boss that the hero is fighting; -1 for none.</returns>
    private static int FoughtBy(Role role) => role.Get<Progress>().Battle is { Record: [] } battle ? StageOf(battle.Level) : -1;

    /// <summary>Seconds that the hero has fought at a level this week.</summary>
    private static int SecondsAt(Player player, uint level) => player.Role.Get<WorldBossHunt>().Seconds.GetValueOrDefault(level);

    /// <summary>Seconds that a hero has left for fights against the current boss; null when there is none.</summary>
    private static int? SecondsLeft(Player player)
    {
        var boss = Chain.ElementAtOrDefault(StateOfChain(player.Server, Season.OfAll.Number).Felled);
        if (boss is null || GameServer.Now > Season.OfAll.End - LastEvening)
            return null;

        var level = Tables<LevelBaseConfig>.Get(level => level.LevelID == boss.LevelID);
        return level.TimeLimit - SecondsAt(player, level.LevelID);
    }

    /// <summary>What is left of a boss: the number of HP bars with the current one, and the HP of that.</summary>
    private static (int Bars, int Hp) Health(int stage, int felled, int wounds)
    {
        if (stage < felled || stage >= Chain.Count)
            return default;

        var boss = Monster(stage);
        var lost = stage == felled ? wounds : 0;
        return (boss.HpCount - (lost / boss.Hp), boss.Hp - (lost % boss.Hp));
    }

    private static void FillSkills(List<CSBattleLevelWorldSkillEntry> entries) =>
        entries.AddRange(s_skills.Select(static skill => new CSBattleLevelWorldSkillEntry { SkillID = skill.Id, Level = skill.Level }));

    /// <summary>Videos watched today. Each gives a try.</summary>
    private static int Videos(Role role) => role.GetToday<Deeds>()[Deed.WatchBossVideo];

    private static int TriesLeft(Role role) =>
        (int)Params.Of(FuncIdDef.WorldBossDailyBattleNum) + role.GetToday<WorldBossTries>().Bought + Videos(role) - role.GetToday<WorldBossTries>().Used;

    /// <summary>Minimum remaining time with which another try can be bought. The tries that he has left take time, too.</summary>
    private static int SecondsToBuy(Role role) => c_shortestBoughtTry * (TriesLeft(role) + 1);

    /// <summary>Sends a hero the state of the bosses. Tells him of those that have fallen since, and mails him his shares.</summary>
    /// <param name="isForAll">Whether those who can't fight him yet are told, too, because a player has just felled him.</param>
    private static void PushState(Player player, bool isForAll = false)
    {
        MailShares(player, Season.OfAll.Number);
        var (felled, wounds) = StateOfChain(player.Server, Season.OfAll.Number);
        var hunt = player.Role.Get<WorldBossHunt>();
        for (var stage = hunt.Told.Felled; stage < felled; stage++)
        {
            if (isForAll || FuncOpenRules.IsOpen(player.Role, FuncType.FUNC_TYPE_SJG))
                Announce(player, FindWinner(player.Server, stage), stage);
        }

        var isNext = hunt.Told.Felled != felled;
        hunt.Told = (felled, Health(felled, felled, wounds).Bars);
        if (FoughtBy(player.Role) is >= 0 and var fought)
            player.OpenBattle().RecordBossHealth(Health(fought, felled, wounds));

        player.Push<CSNotifyWorldBossData>(push =>
        {
            push.Status = (int)(felled < Chain.Count ? WorldBossStatus.WORLD_BOSS_STATUS_START : WorldBossStatus.WORLD_BOSS_STATUS_END);
            push.CurrStage = felled + 1;
            foreach (var (stage, boss) in Chain.Index())
            {
                var entry = push.BossList.AddNew();
                entry.LevelID = (uint)boss.LevelID;
                entry.MonsterID = (uint)boss.MonsterID;
                entry.BossMaxHpMaxRecordCnt = Monster(stage).HpCount;
                entry.BossMaxHp = Monster(stage).Hp;
                (entry.BossHpMaxRecordCnt, entry.BossHp) = Health(stage, felled, wounds);
            }
        });

        // For the next boss he has time again.
        if (isNext)
            PushOwn(player);
    }

    /// <summary>Sends a hero his damage and his tries. Without time to fight they count as used, and he can't get any for jade or a video.</summary>
    private static void PushOwn(Player player)
    {
        player.Push<CSNotifyPlayerWorldBossData>(push =>
        {
            var tries = player.Role.GetToday<WorldBossTries>();
            var left = HasTime(player) ? TriesLeft(player.Role) : 0;
            (push.MaxDamageCount, push.TotalDamage) = Split(player.Role.Get<WorldBossHunt>().Damage);
            push.BuyBattleNum = SecondsLeft(player) >= SecondsToBuy(player.Role) ? tries.Bought : (int)Params.Of(FuncIdDef.WorldBossBuyBattleCountMaxNum);
            push.BattleCount = tries.Used + TriesLeft(player.Role) - left;
            push.WatchAdNum = HasTime(player) ? Videos(player.Role) : int.MaxValue;
            push.LeftBattleCnt = left;
        });
        AdVideoRules.PushState(player);
    }
}
