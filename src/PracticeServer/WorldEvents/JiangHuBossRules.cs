using System.Text.Json.Serialization;
using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// The demon's invasion (WorldEvents/Demon). The boss of the world map. The day's fights of all heroes against him raise the stage, which brings other
/// followers; these return every hour. On a season's last evening all of them are gone.
/// </summary>
public sealed class JiangHuBossRules : BattleMode
{
    /// <summary>Damage of the best bot on the leaderboard.</summary>
    private const int c_bestBotDamage = 1_680_000;

    /// <summary>The item that allows one more fight against the boss today, and the number of extra fights against his followers.</summary>
    private const int c_warrant = 28012, c_followersOfWarrant = 3;

    /// <summary>The skills that each hero takes into these fights, besides that of his weapon.</summary>
    private static readonly (uint Id, int Level)[] s_skills = [(11, 2), (12, 2), (13, 2), (21, 2), (25, 2)];

    private static readonly Board s_board = new(CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_JIANGHU_BOSS, static role =>
        Split(BestOf(role)) is var (count, rest) ? [(int)count, (int)rest] : [])
    {
        EndOfRound = Season.LastDayOf,
    };

    public JiangHuBossRules() => On<CSQueryJiangHuBossRandSkillReq, CSQueryJiangHuBossRandSkillRes>(static (_, _, res) =>
        FillSkills(res.SkillData.SkillList));

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_JIANGHU_BOSS];

    public override FuncType? Gate => FuncType.FUNC_TYPE_JIANGHU_BOSS;

    public override uint ResultTime => LastEvening;

    public override bool ShowsResult => false;

    public override IEnumerable<Board> Boards => [s_board];

    /// <summary>When the followers return: at the next full hour.</summary>
    private static uint NextInvasion => ((GameServer.Now / ServerClock.HourSeconds) + 1) * ServerClock.HourSeconds;

    private static List<JiangHuBossProgressConfig> Stages => Tables<JiangHuBossProgressConfig>.Rows;

    private static long DamageUnit => Params.Of(FuncIdDef.RecordMaxDamage);

    public override bool HasLevel(LevelBaseConfig level) => IsBoss(level) || level.LogicType == (int)BattleCore.LevelLogicType.JiangHuBossNormalLevelType;

    public override void OnRoleLogin(Player player)
    {
        var end = (int)Season.Of(player.Role).End;
        // The client shows OpenTime as the beginning of the next invasion.
        player.Push<CSNotifyJiangHuBossActTime>(push => (push.OpenTime, push.EndTime) = (end + 1, end - (int)ResultTime));
        Push(player);
    }

    public override void OnHeartbeat(Player player)
    {
        if (Today(player.Role).Invasion != NextInvasion)
            Push(player);
    }

    public override void Admit(Player player, LevelBaseConfig level)
    {
        var today = Today(player.Role);
        var stage = StageOf(player.Server);
        CheckRunning(player);
        Refusal.Unless(FuncOpenRules.IsOpen(player.Role, FuncType.FUNC_TYPE_JIANGHU_BOSS), RefusalReason.LevelClosed);
        if (IsBoss(level))
        {
            Refusal.Unless(today.BossFights++ < Param(JiangHuBossParamID.JiangHuBossOneDayBossBattleCnt) + today.Warrants, RefusalReason.NoTriesLeft);
            foreach (var anybody in player.Server.Playing)
                Push(anybody);

            return;
        }

        Refusal.Unless(Followers(stage).Any(kind => kind.LevelID == level.LevelID && CountLeft(today, kind) > 0), RefusalReason.LevelClosed);
        var most = Param(JiangHuBossParamID.JiangHuBossOneDayBattleCnt) + (today.Warrants * c_followersOfWarrant);
        Refusal.Unless(today.Stages.Count < most, RefusalReason.TooMany);
        Refusal.Unless(today.Stages.Count(stage.Progress.Equals) < GetLimit(stage), RefusalReason.TooMany);
        today.Stages.Add(stage.Progress);
        Push(player);
    }

    public override void FillEntry(Player player, CSNotifyEnterLevel push)
    {
        var data = push.JiangHuBossData;
        push.HasJiangHuBoss = 1;
        FillSkills(data.SkillList);
        if (Tables<JiangHuBossMonsterConfig>.Rows.Find(kind => kind.LevelID == push.LevelID) is not { } kind)
            return;

        data.DamageRate = Raw(kind.DamageRate);
        data.DamageReduceRate = Raw(kind.DamageReduceRate);
        data.HpRate = Raw(kind.HpRate);

        static long Raw(float share) => BattleCore.FP.FromFloat(share).RawValue;
    }

    public override Action<CSFinLevelRes> Finish(Player player, LevelBaseConfig level, CSFinLevelReq req)
    {
        if (IsBoss(level))
            return FinishBoss(player, req.ClientData.PlayerRunCheckData.PlayerRunData[0]);

        var prizes = req.IsWin == 0 ? [] : Prize.Booty(Tables<JiangHuBossMonsterConfig>.Get(kind => kind.LevelID == level.LevelID).BootyID);
        if (req.IsWin != 0)
            Today(player.Role).Slain.Add(level.LevelID);

        player.Give(prizes);
        Push(player);
        return res => res.BootyList.AddPrizes(prizes);
    }

    public override Prize[]? Use(Player player, GoodsConfig goods, uint count)
    {
        if (goods.ItemID != c_warrant)
            return null;

        CheckRunning(player);
        Today(player.Role).Warrants += (int)count;
        Push(player);
        return [];
    }

    private static long BestOf(Role role) => role.IsBot() ? (long)(c_bestBotDamage * Bots.ShareOfBest(role)) : role.Get<MapBossBest>().Damage;

    private static bool IsBoss(LevelBaseConfig level) => level.LogicType == (int)BattleCore.LevelLogicType.JiangHuBossLevelType;

    private static int Param(JiangHuBossParamID id) => (int)Tables<JiangHuBossParamConfig>.Get(row => row.ID == (uint)id).Param;

    private static MapBossDay Today(Role role) => role.GetToday<MapBossDay>();

    /// <summary>Splits damage into a count of full units and the rest, as messages hold it.</summary>
    private static (uint Count, uint Left) Split(long damage) => ((uint)(damage / DamageUnit), (uint)(damage % DamageUnit));

    /// <summary>Number of fights of all heroes against the boss today.</summary>
    private static int CountFights(GameServer server) => server.Everybody().Sum(static role => Today(role).BossFights);

    private static JiangHuBossProgressConfig StageOf(GameServer server) => Stages.FindLast(stage => stage.DistrictBattleBossCnt <= CountFights(server))!;

    /// <summary>How many followers a hero may fight in a stage. The last one has only the day's limit, because no other stage follows it that day.</summary>
    private static ushort GetLimit(JiangHuBossProgressConfig stage) =>
        stage == Stages[^1] ? ushort.MaxValue : (ushort)Param(JiangHuBossParamID.JiangHuBossOneProgressBattleCnt);

    private static IEnumerable<JiangHuBossMonsterConfig> Followers(JiangHuBossProgressConfig stage) =>
        Tables<JiangHuBossMonsterConfig>.Rows.Where(kind => kind.MonsterLibID == stage.MonsterLibID);

    /// <summary>Remaining followers of a kind. An invasion has as many as the kind's weight.</summary>
    private static int CountLeft(MapBossDay today, JiangHuBossMonsterConfig kind) => Math.Max(0, (int)kind.Weight - today.Slain.Count(kind.LevelID.Equals));

    private static JiangHuBossPhaseConfig PhaseOf(long damage) => Tables<JiangHuBossPhaseConfig>.Rows.FindLast(phase => phase.BossDamageMin <= (ulong)damage)!;

    private static void FillSkills(List<CSJiangHuBossSkillEntry> skills) =>
        skills.AddRange(s_skills.Select(static skill => new CSJiangHuBossSkillEntry { SkillID = skill.Id, SkillLevel = skill.Level }));

    private static Action<CSFinLevelRes> FinishBoss(Player player, CSBattlePlayerRunData run)
    {
        var today = Today(player.Role);
        var best = player.Role.Get<MapBossBest>();
        var dealt = Math.Max(0, (run.MaxDamageCount * DamageUnit) + run.Damage);
        var phase = PhaseOf(dealt);
        var earlier = Split(today.Damage);
        var split = Split(dealt);
        var prizes = dealt == 0 ? [] : Prize.Booty(phase.BootyID);
        today.Damage = Math.Max(today.Damage, dealt);
        best.Damage = Math.Max(best.Damage, dealt);
        player.Give(prizes);
        Push(player);
        return res =>
        {
            res.BootyList.AddPrizes(prizes);
            res.JiangHuBossResultData = new()
            {
                BossPhase = (int)phase.Phase,
                DamageCount = (int)split.Count,
                Damage = split.Left,
                TodayMaxDamageCount = earlier.Count,
                TodayMaxDamage = earlier.Left,
            };
        };
    }

    public override void MailWhatIsDue(Player player)
    {
        var best = player.Role.Get<MapBossBest>();
        var season = Season.Of(player.Role).Number;
        if (best.Season == season)
            return;

        var bands = Tables<JiangHuBossRankConfig>.Rows.Select(static row => ((int)row.RankingMin, (int)row.RankingMax, row.BootyID));
        s_board.MailPrize(player, "封魔榜奖励|The demon's ranking", bands);
        best.Season = season;
        best.Damage = 0;
    }

    /// <summary>Sends the state of the invasion. When a new one has begun, the defeated followers come back.</summary>
    private static void Push(Player player)
    {
        var today = Today(player.Role);
        var stage = StageOf(player.Server);
        var fights = CountFights(player.Server);
        if (today.Invasion != NextInvasion)
        {
            today.Invasion = NextInvasion;
            today.Slain = [];
        }

        player.Push<CSNotifyJiangHuBossData>(push =>
        {
            push.BossLevelID = (int)Tables<JiangHuBossConfig>.Rows[0].LevelID;
            push.BattleBossCnt = fights;
            push.Progress = (ushort)stage.Progress;
            push.NextProgressBattleBossCnt = (Stages.Find(next => next.Progress > stage.Progress) ?? stage).DistrictBattleBossCnt;
            push.LastRefreshTime = today.Invasion;
            push.ShowMonsterCnt = (ushort)stage.ShowMonsterCnt;
            push.MonsterLibID = (int)stage.MonsterLibID;
            foreach (var kind in Followers(stage))
                push.MonsterTypeList.Add(new() { MonsterID = kind.MonsterID, LevelID = kind.LevelID, Count = CountLeft(today, kind) });
        });
        player.Push<CSNotifyJiangHuBossPlayerData>(push =>
        {
            push.ProgressBattleCnt = (ushort)today.Stages.Count(stage.Progress.Equals);
            push.ProgressBattleMaxCnt = GetLimit(stage);
            push.TodayBattleCnt = (ushort)today.Stages.Count;
            push.TodayBattleMaxCnt = (ushort)Param(JiangHuBossParamID.JiangHuBossOneDayBattleCnt);
            push.TodayBattleBossCnt = (ushort)today.BossFights;
            push.TodayMaxBossPhase = today.Damage == 0 ? 0 : PhaseOf(today.Damage).Phase;
            (push.TodayMaxDamageCount, push.TodayMaxDamage) = Split(today.Damage);
            push.ItemAddBossBattleCnt = today.Warrants;
            push.ItemAddMonsterBattleCnt = today.Warrants * c_followersOfWarrant;
        });
    }

    private sealed class MapBossDay
    {
        /// <summary>Fights against the boss, and items used for more fights.</summary>
        public int BossFights, Warrants;
        /// <summary>Greatest damage of a fight against the boss.</summary>
        public long Damage;

        /// <summary>Time of the next invasion, as the client was last told it.</summary>
        public uint Invasion;

        /// <summary>Stage of each fight against followers; and the level of each one defeated since the last invasion.</summary>
        public List<uint> Stages = [], Slain = [];
    }

    internal sealed class MapBossBest : IJsonOnSerializing, IJsonOnDeserialized
    {
        /// <summary>The best bot's damage before saves held it.</summary>
        private const int c_firstBestBot = 336_000;

        public int Season;
        public long Damage;

        /// <summary>The best bot's damage when the record was saved. If it is greater now, so is the hero's, and he keeps his rank.</summary>
        public int BestBot;

        void IJsonOnSerializing.OnSerializing() => BestBot = c_bestBotDamage;

        void IJsonOnDeserialized.OnDeserialized() => Damage = (long)(Damage * (c_bestBotDamage / (double)(BestBot > 0 ? BestBot : c_firstBestBot)));
    }
}
