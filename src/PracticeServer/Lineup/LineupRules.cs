using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// A weekly ladder that starts with the bots on it, strongest first. The winner against a higher opponent takes his place and pushes him down.
/// </summary>
public abstract partial class LineupRules(FuncType func, CSRankIDCommonList board, CurrencyType score, string name) : BattleMode
{
    /// <summary>Distance between the sort keys of two bots. It leaves room for the heroes who are placed between them.</summary>
    private const long c_gap = 1_000_000;

    /// <summary>More than there are bots, so that their sort keys are positive.</summary>
    private const long c_mostBots = 1000;

    /// <summary>How many places above his own a hero may challenge.</summary>
    private const int c_reach = 6;

    /// <summary>Number of higher opponents on offer.</summary>
    private const int c_offered = 4;

    /// <summary>How many of them are weaker than a hero who still stands below his strength.</summary>
    private const int c_weakerOffered = 2;

    /// <summary>Number of fights in a hero's history.</summary>
    private const int c_mostFights = 20;

    /// <summary>How much faster a rival's units grow than he does. It keeps the first places for heroes who have played for weeks.</summary>
    private const float c_unitGrowth = 2.4f;

    /// <summary>Waiting time whose idle income a new hero can collect at once, in seconds.</summary>
    private const uint c_firstIncome = ServerClock.HourSeconds;

    public override IEnumerable<Board> Boards => [Ladder];

    protected static uint ThisWeek => Season.OfAll.Begin;

    /// <summary>Whether the season is running. Outside it challenges, purchases and idle income are refused.</summary>
    protected virtual bool IsRunning => true;

    private Board Ladder => new(board, role => SortKeyOf(role) > 0 ? BoardValues(role) : [0]) { Order = SortKeyOf };

    public override void OnRoleLogin(Player player)
    {
        BeginDayAndWeek(player);
        Push(player);
    }

    public override void OnCurrencyChanged(Player player, CurrencyType currency)
    {
        if (currency == score)
            Push(player);
    }

    public override bool HasChosenNewOpponent(Player player) => RecordOf(player.Role) is { Chosen: not 0 } record && record.Chosen != record.Rival;

    public override void Admit(Player player, LevelBaseConfig level)
    {
        var record = RecordOf(player.Role);
        UseChallenge(player, Find(player, record.Chosen));
        record.Rival = record.Chosen;
        record.Chosen = 0;
        record.LordWaits = false;
        Push(player);
    }

    public override void Lose(Player player) => FinishFight(player, RecordOf(player.Role).Rival, isWon: false);

    protected abstract LadderRecord RecordOf(Role role);

    /// <summary>A parameter of the mode. Those that both modes have use the same numbers.</summary>
    protected abstract int Param(WuGuanFuncID id);

    /// <summary>What a rank earns: the currency of one cycle of idle income, and the reward ids for a victory and a defeat.</summary>
    /// <param name="rank">The hero's rank; one behind the last ranked place for an unranked hero.</param>
    protected abstract (int Income, int Victory, int Defeat) BandOf(int rank);

    /// <summary>The reward id for a rank; 0 for none.</summary>
    protected abstract uint PrizeOf(int rank);

    protected abstract void Push(Player player);

    protected virtual int[] BoardValues(Role role) => [(int)role.Base.FightVal];

    /// <summary>Fight value that the season adds to the hero's own when he defends his rank.</summary>
    protected virtual uint SeasonBonus(Role role) => 0;

    /// <summary>Whether a hero of this rank may challenge the target rank.</summary>
    protected virtual bool CanChallenge(int rank, int target) => rank - target <= c_reach;

    protected static bool IsTimeout(LevelBaseConfig level, CSFinLevelReq req) => req is { IsWin: 0, IsFin: 1 } && req.ClientData.LastTime >= level.TimeLimit;

    /// <summary>Attack and health bonus of a rival's units: attack grows with his HP, health with his damage, compared with the weakest bot.</summary>
    protected static (float Attack, float Health) UnitBonuses(Player player, Role? rival)
    {
        var (own, least) = (AttributesOf(rival ?? player.Server.Bots[0]), AttributesOf(player.Server.Bots[0]));
        return (Math.Max(0, ((float)own.MaxHP / least.MaxHP) - 1) * c_unitGrowth, Math.Max(0, ((float)own.Damage / least.Damage) - 1) * c_unitGrowth);
    }

    protected static CSActorAttrData AttributesOf(Role role)
    {
        var attributes = new CSActorAttrData();
        role.FillAttributes(attributes);
        return attributes;
    }

    /// <summary>The best of last week: the bots, and the heroes at their final ranks.</summary>
    protected IEnumerable<Contender> LastWeeksBest(Player player)
    {
        List<Role> ladder = [.. Enumerable.Reverse(player.Server.Bots)];
        var heroes = player.Server.Everybody().Where(hero => LastRankOf(hero) > 0).OrderBy(LastRankOf);
        foreach (var hero in heroes)
            ladder.Insert(Math.Min(LastRankOf(hero) - 1, ladder.Count), hero);

        return ladder.Take(3).Select(static (hero, index) => new Contender(hero, index + 1));
    }

    /// <summary>The player's rank; 0 for none.</summary>
    protected int RankOf(Player player) => RankOf(player.Server, player.Role);

    /// <summary>
    /// Stores the hero's rank for the weekly reward and returns it. When a new week has begun, last week's stays stored until its reward is mailed.
    /// </summary>
    protected int UpdateRank(GameServer server, Role role)
    {
        var record = RecordOf(role);
        var rank = RankOf(server, role);
        if (record.Week >= ThisWeek)
            record.Rank = rank;

        return rank;
    }

    protected int ChallengesLeft(LadderRecord record) => Param(WuGuanFuncID.TodayWuGuanBattleCnt) + record.BoughtToday - record.UsedToday;

    protected int PurchasesLeft(LadderRecord record) => Param(WuGuanFuncID.TodayCanBuyChallengeCnt) - record.BoughtToday;

    /// <summary>
    /// The opponents on offer: the next stronger one, the first place and others within reach, and the next one below. A hero who still stands below his
    /// strength also gets the next weaker one, and another of those above him.
    /// </summary>
    protected IEnumerable<Contender> Opponents(Player player)
    {
        var all = Contenders(player);
        var own = ChallengeRank(player);
        var held = RankOrLast(player);
        var weaker = all.Where(other => own <= other.Rank && other.Rank < held)
            .OrderBy(other => other.Rank == own ? -1 : ServerRandom.Instance.Next()).Take(c_weakerOffered).ToList();
        var above = all.Where(other => other.Rank < own && own - other.Rank <= c_reach)
            .OrderBy(other => other.Rank == own - 1 || other.Rank == 1 ? -1 : ServerRandom.Instance.Next()).Take(c_offered - weaker.Count);
        return above.Concat(weaker).Concat(all.Where(other => other.Rank >= held && other.Hero != player.Role)).Take(c_offered + 1);
    }

    /// <returns>1 if the hero stands above the other, whom he then beats without a battle; else 0.</returns>
    protected byte MaySweep(Player player, Contender other) => (byte)(RankOf(player) is > 0 and var rank && rank < other.Rank ? 1 : 0);

    protected void ChooseRival(Player player, ulong roleId, CSRoleBaseShowData shown)
    {
        var rival = Find(player, roleId);
        CheckChallenge(player, rival);
        RecordOf(player.Role).Chosen = roleId;
        rival.FillProfile(shown);
    }

    /// <summary>Wins against an opponent without a battle, for a hero who is much stronger.</summary>
    protected void WinQuickly(Player player, ulong roleId, CSBootyAwardList rewards)
    {
        var rival = Find(player, roleId);
        Refusal.Unless(player.Role.Base.FightVal >= (long)rival.FightVal * Param(WuGuanFuncID.SkipBattleFightPercent) / 100, RefusalReason.NotYet);
        UseChallenge(player, rival);
        rewards.AddPrizes(FinishFight(player, roleId, isWon: true).Prizes);
    }

    /// <summary>Wins against an opponent without a battle, for a hero who stands above him.</summary>
    protected void Sweep(Player player, ulong roleId, CSBootyAwardList rewards)
    {
        Refusal.Unless(MaySweep(player, Find(player, roleId)) == 1, RefusalReason.NotYet);
        UseChallenge(player, Find(player, roleId));
        rewards.AddPrizes(FinishFight(player, roleId, isWon: true).Prizes);
    }

    /// <summary>Counts a fight of the hero: moves him on the ladder, rewards him, and adds it to both histories.</summary>
    /// <param name="rivalId">The defeated or victorious opponent. One whom a new week has taken off the ladder counts as its last.</param>
    /// <returns>The ranks before the fight, and the rewards.</returns>
    protected (int Rank, int RivalRank, Prize[] Prizes) FinishFight(Player player, ulong rivalId, bool isWon)
    {
        var record = RecordOf(player.Role);
        var all = Contenders(player);
        var before = RankOf(player);
        var rival = all.Find(other => other.Id == rivalId) ?? all[^1];
        if (isWon && (before == 0 || rival.Rank < before))
            MoveTo(player.Server, player.Role, rival.Rank - 1);

        var band = BandOf(RewardRank(RankOf(player)));
        var prizes = Prize.Booty((uint)(isWon ? band.Victory : band.Defeat));
        player.Give(prizes);
        record.Battles++;
        AddFight(record, new(rivalId, GameServer.Now, before, RankOf(player), isWon, IsAttack: true));
        if (rival.Hero is { } defender && !defender.IsBot())
            RecordDefence(player.Server, player.Role, defender, rival.Rank, !isWon);

        player.CountDeed(Deed.FightPlayer);
        if (isWon)
            player.CountDeed(Deed.BeatPlayer);

        Push(player);
        return (before, rival.Rank, prizes);
    }

    /// <returns>Number of challenges that are left now.</returns>
    protected int BuyChallenges(Player player, int count)
    {
        var record = RecordOf(player.Role);
        Refusal.Unless(IsRunning, RefusalReason.EventOver);
        Refusal.Unless(count > 0 && count <= PurchasesLeft(record), RefusalReason.TooMany);
        player.Pay((CurrencyType)Param(WuGuanFuncID.BuyBattleCurrencyType), (uint)(count * Param(WuGuanFuncID.BuyBattleCurrencyCnt)));
        record.BoughtToday += count;
        Push(player);
        return ChallengesLeft(record);
    }

    /// <summary>Pays the idle income for all full cycles, at the rate of the hero's present rank. The time of the unfinished cycle is kept.</summary>
    protected void DrawIncome(Player player, CSBootyAwardList rewards)
    {
        var record = RecordOf(player.Role);
        var now = GameServer.Now;
        var cycle = Param(WuGuanFuncID.HangBootyCycleTime);
        var waited = Math.Min((long)now - record.LastDraw, Param(WuGuanFuncID.HangMaxTime));
        Refusal.Unless(IsRunning, RefusalReason.EventOver);
        Refusal.Unless(IsOpenTo(player) && waited >= Param(WuGuanFuncID.HangDrawMinTime), RefusalReason.NotYet);
        record.LastDraw = (uint)(now - (waited % cycle));
        var kind = (BootyItemType)Tables<CurrencyTypeConfig>.Get(row => row.CurrencyType == (int)score).BootyType;
        player.Reward(rewards, new Prize(kind, 0, (uint)(waited / cycle * BandOf(RewardRank(RankOf(player))).Income)));
    }

    protected void FillFights(Player player, List<CSBattleRecordEntry> entries)
    {
        foreach (var fight in RecordOf(player.Role).Fights)
        {
            var entry = entries.AddNew();
            new Contender(player.Server.FindRole(fight.Other), 0).FillProfile(entry.RoleBaseData);
            entry.RecordTime = fight.Time;
            entry.LastRank = fight.RankBefore;
            entry.Rank = fight.Rank;
            entry.IsVictory = (byte)(fight.IsWon ? 1 : 0);
            entry.IsActiveBattle = (byte)(fight.IsAttack ? 1 : 0);
        }
    }

    private static void AddFight(LadderRecord record, LadderRecord.Fight fight) => record.Fights = [.. record.Fights.Append(fight).TakeLast(c_mostFights)];

    private void RecordDefence(GameServer server, Role attacker, Role defender, int rankBefore, bool isHeld)
    {
        var record = RecordOf(defender);
        UpdateRank(server, defender);
        AddFight(record, new(attacker.Base.RoleID, GameServer.Now, rankBefore, record.Rank, isHeld, IsAttack: false));
        if (server.FindPlayer(defender.Base.RoleID) is { } online)
            Push(online);
    }

    /// <summary>Lets the next bot below attack the hero, once a day. Fight value, with the season's bonus, times number of units decides.</summary>
    private void SimulateDailyAttack(Player player)
    {
        var hero = player.Role;
        var rank = RankOf(player);
        if (rank == 0)
            return;

        var ladder = Ladder.Ranking(player.Server).ConvertAll(static entry => entry.Hero);
        var index = ladder.FindIndex(rank, static other => other.IsBot());
        if (index < 0)
            return;

        var attacker = ladder[index];
        var isHeld = Might(hero) >= Might(attacker);
        if (!isHeld)
            MoveTo(player.Server, hero, index);

        RecordDefence(player.Server, attacker, hero, rank, isHeld);

        long Might(Role role) => (role.Base.FightVal + SeasonBonus(role)) * (long)DefenceOf(role).Length;
    }

    /// <summary>Moves a hero on the ladder. All heroes between the same two bots get new sort keys, so that no two are equal.</summary>
    /// <param name="index">His new place from 0, in the ranking without him.</param>
    private void MoveTo(GameServer server, Role hero, int index)
    {
        var ladder = Ladder.Ranking(server).ConvertAll(static entry => entry.Hero);
        ladder.Remove(hero);
        ladder.Insert(index, hero);
        var key = SortKeyOf(server.Bots[0]) + c_gap;
        foreach (var other in Enumerable.Reverse(ladder))
        {
            if (other.IsBot())
                key = SortKeyOf(other);
            else
                RecordOf(other).Standing = --key;
        }

        foreach (var other in ladder.Where(static other => !other.IsBot()))
        {
            UpdateRank(server, other);
            if (server.FindPlayer(other.Base.RoleID) is { } online)
                Push(online);
        }
    }

    /// <summary>The rank whose rewards apply; unranked heroes get those below the last ranked place.</summary>
    private int RewardRank(int rank) => rank > 0 ? rank : Param(WuGuanFuncID.InitWuGuanRankCnt) + 1;

    private int RankOf(GameServer server, Role role) => Ladder.Ranking(server).FindIndex(entry => entry.Hero == role) + 1;

    /// <summary>The hero's sort key on the ladder, smaller is higher, 0 is unranked. A bot's comes from its id, because ids rise with strength.</summary>
    private long SortKeyOf(Role role) => role.IsBot() ? (c_mostBots - (long)(role.Base.RoleID - Bots.FirstId)) * c_gap
        : RecordOf(role) is var record && record.Week >= ThisWeek ? record.Standing : 0;

    private List<Contender> Contenders(Player player)
    {
        var ranking = Ladder.Ranking(player.Server);
        return [.. ranking.Select(static (entry, index) => new Contender(entry.Hero, index + 1)), new(null, ranking.Count + 1)];
    }

    /// <summary>The hero's rank; the last place while he is unranked.</summary>
    private int RankOrLast(Player player) => RankOf(player) is > 0 and var rank ? rank : Contenders(player).Count;

    /// <summary>
    /// The rank from which opponents are picked: the hero's own, or the one right behind all stronger heroes if that is better. So a late starter meets
    /// equals at once. A hero among the strongest still has a full list to choose from.
    /// </summary>
    private int ChallengeRank(Player player) =>
        Math.Min(
            RankOrLast(player),
            1 + Math.Max(c_offered, Contenders(player).Count(other => other.Hero != player.Role && other.FightVal > player.Role.Base.FightVal)));

    /// <summary>The opponent with this id. Refuses the request when there is none.</summary>
    private Contender Find(Player player, ulong roleId) => Contenders(player).Find(other => other.Id == roleId) ?? throw new Refusal(RefusalReason.NoSuchRole);

    private bool IsOpenTo(Player player) => FuncOpenRules.IsOpen(player.Role, func);

    private void CheckChallenge(Player player, Contender rival)
    {
        Refusal.Unless(IsRunning, RefusalReason.EventOver);
        Refusal.Unless(IsOpenTo(player) && rival.Hero != player.Role && CanChallenge(ChallengeRank(player), rival.Rank), RefusalReason.NotYet);
        Refusal.Unless(ChallengesLeft(RecordOf(player.Role)) > 0, RefusalReason.NoTriesLeft);
    }

    private void UseChallenge(Player player, Contender rival)
    {
        BeginDayAndWeek(player);
        CheckChallenge(player, rival);
        RecordOf(player.Role).UsedToday++;
    }

    /// <summary>Resets the daily counts on a new day. In a new week mails last week's reward and takes the hero off the ladder.</summary>
    private void BeginDayAndWeek(Player player)
    {
        var record = RecordOf(player.Role);
        var week = ThisWeek;
        if (record.LastDraw == 0)
            record.LastDraw = GameServer.Now - Math.Min(GameServer.Now, c_firstIncome);

        if (record.Day != Season.Today)
        {
            var counts = record.DayBefore.SwitchDay(record.Day, [record.UsedToday, record.BoughtToday, record.ChangesToday], Season.Today);
            record.Day = Season.Today;
            record.UsedToday = counts[0];
            record.BoughtToday = counts[1];
            record.ChangesToday = counts[2];
            SimulateDailyAttack(player);
        }

        // Earlier versions took a week from before 1970 for one of 2106.
        if (record.Week > Math.Max(GameServer.Now, player.Role.LastSeen))
            record.Week = week;

        if (record.Week >= week)
            return;

        if (PrizeOf(record.Rank) is > 0 and var prize)
            player.MailPlace(name, record.Rank, Prize.Booty(prize));

        record.LastRank = LastRankOf(player.Role);
        record.Week = week;
        record.Standing = 0;
        record.Rank = 0;
    }

    /// <summary>Last week's rank; 0 for none. The record of a hero who hasn't logged in this week is still last week's.</summary>
    private int LastRankOf(Role role)
    {
        var record = RecordOf(role);
        var week = ThisWeek;
        if (record.Week >= week)
            return record.LastRank;

        // A record whose time was repaired begins in the middle of its week.
        return Season.DayOf(record.Week).AddDays(7) >= Season.DayOf(week) ? record.Rank : 0;
    }
}
