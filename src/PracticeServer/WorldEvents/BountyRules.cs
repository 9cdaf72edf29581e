using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Bounties (WorldEvents/Bounty). Offers an escort (<see cref="BattleCore.BattleEscortLevelLogic"/>) and a demon hunt
/// (<see cref="BattleCore.BattleDemonLevelLogic"/>) in turn; each fight brings the other. Closed on a season's last evening.
/// </summary>
public sealed class BountyRules : BattleMode
{
    private const CurrencyType c_score = CurrencyType.CURRENCY_JIANGHU_SCORE;
    /// <summary>The slowest bot's time, and by how many seconds the best one is faster.</summary>
    private const int c_slowestBotSeconds = 102, c_botLead = 60;

    /// <summary>A hero up to this share of his team's average fight value gets the full bonus for weak heroes. From there to the average it fades.</summary>
    private const double c_weakShare = 0.6;

    /// <summary>Maximum bonus of weak heroes to their attack and health.</summary>
    private const double c_attackBonus = 0.3, c_healthBonus = 0.25;

    /// <summary>The buff for heroes whose attack bonus is at least what it gives.</summary>
    private const uint c_weakHeroBuff = 28104;

    private static readonly Board s_board = new(CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_JIANGHU_BIAO, FastestToday) { IsAscending = true };

    public override IEnumerable<Board> Boards => [s_board];

    /// <summary>Leaderboard values: 1 and the hero's shortest time for the escort today; 0 without one. Demon seals are quicker and don't count.</summary>
    private static int[] FastestToday(Role role)
    {
        var time = role.IsBot()
            ? c_slowestBotSeconds - (int)(c_botLead * Bots.ShareOfBest(role))
            : role.GetToday<BountyTimes>().Best.GetValueOrDefault(Tasks.First(IsEscort).LevelID);
        return time > 0 ? [1, time] : [0];
    }

    private static bool IsEscort(JiangHuRewardBaseConfig task) => task.RewardType == (byte)JiangHuRewardType.JIANGHU_REWARD_BIAO;

    private static uint GetClosingTime(Role role) => Season.Of(role).End - LastEvening;

    private static List<JiangHuRewardBaseConfig> Tasks => Tables<JiangHuRewardBaseConfig>.Rows;

    public override bool HasLevel(LevelBaseConfig level) => Tasks.Exists(task => task.LevelID == level.LevelID);

    public override void Admit(Player player, LevelBaseConfig level) => CheckPosted(player, level.LevelID);

    public override void FillEntry(Player player, CSNotifyEnterLevel push)
    {
        var data = push.JiangHuBiaoData;
        push.HasJiangHuBiao = 1;
        foreach (var row in Tables<JiangHuRewardStoreSkillConfig>.Rows.Where(row => row.StoreID == push.LevelID))
            data.SkillList.Add(new() { SkillID = (uint)row.SkillID, SkillLevel = row.SkillLevel });

        var heroes = push.PlayerData.Select(static fighter => fighter.PlayerData).ToList();
        var average = heroes.Average(static hero => hero.BaseData.PlayerFightValue);
        var buffFactor = 1 + Tables<BuffAttrConfig>.Get(static row => row.BuffID == c_weakHeroBuff).AttrData[0].Value;
        foreach (var hero in heroes)
        {
            var bonus = Math.Clamp((1 - (hero.BaseData.PlayerFightValue / average)) / (1 - c_weakShare), 0, 1);
            var attackFactor = 1 + (c_attackBonus * bonus);
            if (attackFactor >= buffFactor)
            {
                data.CompensateBuffList.Add(new() { RoleID = hero.BaseData.RoleID, CompensateBuffID = c_weakHeroBuff });

                // His attributes get the rest, so that a hero who outgrows the buff loses nothing at once.
                attackFactor /= buffFactor;
            }

            hero.AttrData.Damage = (long)(hero.AttrData.Damage * attackFactor);
            hero.AttrData.MaxHP = hero.ActorRunData.Hp = (int)(hero.AttrData.MaxHP * (1 + (c_healthBonus * bonus)));
        }
    }

    public override Action<CSFinLevelRes> Finish(Player player, LevelBaseConfig level, CSFinLevelReq req)
    {
        if (req.IsWin == 0)
        {
            player.Role.GetToday<BountyTimes>().Lost++;
            Push(player);
            return static _ => { };
        }

        var prizes = RewardsLeft(player.Role) > 0 ? Prize.Booty((uint)level.BaseBooty) : [];
        foreach (var prize in prizes)
            player.Give(prize);

        player.Role.Get<BountyTimes>().AddVictory(level.LevelID, (int)req.ClientData.LastTime);
        player.Role.GetToday<BountyTimes>().AddVictory(level.LevelID, (int)req.ClientData.LastTime);
        KeepPlaces(player.Server);
        Push(player);
        return res => res.BootyList.AddPrizes(prizes);
    }

    /// <summary>Notes what each hero gets for his place as the ranking stands, because others' victories change it.</summary>
    private static void KeepPlaces(GameServer server)
    {
        foreach (var (hero, place) in s_board.GetPlaces(server))
        {
            var due = hero.Get<BountyPrizeDue>();
            due.Day = Season.Today;
            due.Place = place;
            due.Booty = Tables<JiangHuRewardRankBootyConfig>.Rows.Find(row => row.MinRank <= place && place <= row.MaxRank)?.BootyID ?? 0;
        }
    }

    public override void OnRoleLogin(Player player) => Push(player);

    public override void OnCurrencyChanged(Player player, CurrencyType currency)
    {
        if (currency == c_score)
            Push(player);
    }

    public static int Param(JiangHuRewardFuncID id) => (int)Tables<JiangHuRewardParamConfig>.Get(row => row.FuncID == (uint)id).FuncParam;

    /// <summary>The hero's current bounty. Each fight, won or lost, brings the next.</summary>
    private static JiangHuRewardBaseConfig GetPostedTask(Role role)
    {
        var fights = role.GetToday<BountyTimes>();
        return Tasks[(Season.Today.DayNumber + fights.Wins + fights.Lost) % Tasks.Count];
    }

    /// <summary>Number of victories that are still rewarded today.</summary>
    private static int RewardsLeft(Role role) => Math.Max(0, Param(JiangHuRewardFuncID.EVERYDAYBOOTYCNT) - role.GetToday<BountyTimes>().Wins);

    /// <summary>Refuses the request unless this level is the hero's current bounty.</summary>
    public static void CheckPosted(Player player, uint levelId)
    {
        player.MustHaveOpened(FuncType.FUNC_TYPE_JIANGHU_REWARD);
        Refusal.Unless(GameServer.Now < GetClosingTime(player.Role), RefusalReason.EventOver);
        Refusal.Unless(GetPostedTask(player.Role).LevelID == levelId, RefusalReason.LevelClosed);
    }

    public override void MailWhatIsDue(Player player)
    {
        if (player.Role.Get<BountyPrizeDue>() is not { Booty: not 0 } due || due.Day == Season.Today)
            return;

        player.MailPlace("悬赏排名奖励|Bounty ranking", due.Place, Prize.Booty(due.Booty));
        due.Booty = 0;
    }

    private static void Push(Player player)
    {
        var role = player.Role;
        var task = GetPostedTask(player.Role);
        var id = task.LevelID;
        var end = GetClosingTime(role);
        var isEscort = IsEscort(task);
        var (best, bestToday) = (role.Get<BountyTimes>().Best.GetValueOrDefault(id), role.GetToday<BountyTimes>().Best.GetValueOrDefault(id));
        var rewards = RewardsLeft(role);
        var prizes = Prize.Booty((uint)Tables<LevelBaseConfig>.Get(level => level.LevelID == id).BaseBooty);
        player.Push<CSNotifyJiangHuRewardActData>(push =>
        {
            var act = push.JiangHuRewardBiao;
            push.JiangHuScore = role.Money(c_score);
            if (isEscort)
            {
                act.LevelID = id;
                act.ActEndTime = end;
                act.SkillStoreID = id;
                act.CanDrawPassLevelBootyCnt = rewards;
                act.HistoryDuration = best;
                act.TodayDuration = bestToday;
            }

            act.BootyAwardList.AddPrizes(prizes);
        });
        player.Push<CSNotifyJiangHuZhenYaoActData>(push =>
        {
            var act = push.JiangHuRewardZhenYao;
            if (!isEscort)
            {
                act.LevelID = id;
                act.ActEndTime = end;
                act.SkillStoreID = id;
                act.CanDrawPassLevelBootyCnt = rewards;
                act.HistoryDuration = best;
                act.TodayDuration = bestToday;
            }

            act.BootyAwardList.AddPrizes(prizes);
        });
    }

    /// <summary>A hero's bounties of all time, or of a day.</summary>
    internal sealed class BountyTimes
    {
        /// <summary>Shortest time of a victory in seconds, by level.</summary>
        public Dictionary<uint, int> Best = [];
        public int Wins, Lost;

        public void AddVictory(uint level, int seconds) => (Best[level], Wins) = (Math.Min(seconds, Best.GetValueOrDefault(level, int.MaxValue)), Wins + 1);
    }

    /// <summary>The reward for the hero's rank after the last bounty of a day, until it is mailed.</summary>
    private sealed class BountyPrizeDue
    {
        public DateOnly Day;
        public int Place;
        public uint Booty;
    }
}
