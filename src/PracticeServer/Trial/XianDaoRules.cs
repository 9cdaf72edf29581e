using net;
using ResDef;

namespace PracticeServer;

/// <summary>How far a hero has come on the immortal path.</summary>
public sealed class ImmortalPathRecords
{
    /// <summary>The seasons of <see cref="Stages"/> and <see cref="LastStages"/>.</summary>
    public int Season, LastSeason;

    /// <summary>The last season whose rank was rewarded.</summary>
    public int PaidSeason;

    /// <summary>The furthest stage passed, by level.</summary>
    public Dictionary<uint, int> Stages = [];

    /// <summary>The previous season's stages. They are used again when the clock is set back.</summary>
    public Dictionary<uint, int> LastStages = [];

    /// <summary>The furthest stage passed in all seasons before the previous one, by level.</summary>
    public Dictionary<uint, int> EarlierStages = [];

    /// <summary>Number of stages that he has ever passed.</summary>
    public int CountStages() => new[] { Stages, LastStages, EarlierStages }.SelectMany(static season => season)
        .GroupBy(static stage => stage.Key, static stage => stage.Value).Sum(static level => level.Max());
}

/// <summary>Tries that a hero has used and bought today.</summary>
public sealed class ImmortalPathTries
{
    public int Used, Bought;
}

/// <summary>Immortal path (Trial/ImmortalPath). A few tries a day, and rewards for the stages passed.</summary>
public sealed class XianDaoRules : BattleMode
{
    /// <summary>The skill with which every hero begins, by its id in the skill library.</summary>
    private const uint c_firstSkill = 11;

    /// <summary>Stages that the best bots have passed on the second path: all but the last.</summary>
    private const int c_botStages = 4;

    /// <summary>Number of bots who have passed equally many. The next weaker ones have passed one less.</summary>
    private const int c_equalBots = 8;

    private static readonly Board s_board = new(CSRankIDCommonList.RANKID_PLAYER_XDXD_RANK, FurthestStage) { EndOfRound = Season.LastDayOf };

    public XianDaoRules() => On<CSXianDaoBuyChallengeCntReq, CSXianDaoBuyChallengeCntRes>((player, req, res) =>
    {
        var tries = player.Role.GetToday<ImmortalPathTries>();
        CheckRunning(player);
        Refusal.Unless(req.BuyCnt > 0 && req.BuyCnt <= Param(XianDaoFuncID.TodayCanBuyBattleCnt) - tries.Bought, RefusalReason.TooMany);
        player.Pay((CurrencyType)Param(XianDaoFuncID.BuyXianDaoCurrencyType), (uint)(req.BuyCnt * Param(XianDaoFuncID.BuyXianDaoCurrencyCnt)));
        tries.Bought += req.BuyCnt;
        res.TodayCanChallengeCnt = TriesLeft(player.Role);
        Push(player);
    });

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_XIANDAO];

    public override FuncType? Gate => FuncType.FUNC_TYPE_XIANDAO;

    public override uint ResultTime => LastEvening;

    public override IEnumerable<Board> Boards => [s_board];

    public override bool HasLevel(LevelBaseConfig level) => level.LogicType == (int)BattleCore.LevelLogicType.XianDaoXunDanLevelType;

    public override void OnRoleLogin(Player player) => Push(player);

    public override void Admit(Player player, LevelBaseConfig level)
    {
        CheckRunning(player);
        var won = player.Role.Get<Progress>().Won;
        var isNext = Tables<LevelBaseConfig>.Rows.TrueForAll(other => !HasLevel(other) || other.Sort >= level.Sort || won.ContainsKey(other.LevelID));
        Refusal.Unless(isNext, RefusalReason.LevelClosed);
        Refusal.Unless(TriesLeft(player.Role) > 0, RefusalReason.NoTriesLeft);
        player.Role.GetToday<ImmortalPathTries>().Used++;
        Push(player);
    }

    /// <summary>
    /// Gives each hero a first skill, because he fights without his weapon's and may leave the first shop without any. Takes away his penetration and
    /// his pets', because it would lower their damage here, and the skills that he begins other fights with: here they would open one more shop, where
    /// all is free.
    /// </summary>
    public override void FillEntry(Player player, CSNotifyEnterLevel push)
    {
        foreach (var hero in push.PlayerData.Select(static fighter => fighter.PlayerData))
        {
            hero.SkillList.Add(c_firstSkill);
            hero.AttrData.HurtThrough = 0;
            hero.AttrData.InitSkillCount = 0;
            foreach (var pet in hero.BaseData.PetData)
                pet.AttrData.HurtThrough = 0;
        }
    }

    public override Action<CSFinLevelRes> Finish(Player player, LevelBaseConfig level, CSFinLevelReq req)
    {
        var stages = (int)Tables<LevelWaveConfig>.Rows.Where(wave => wave.LevelID == level.LevelID).Max(static wave => wave.StageID);
        var reached = req.IsWin != 0 ? stages : Math.Clamp(req.ClientData.PlayerRunCheckData.PlayerRunData[0].XianDaoData.StageID, 1, stages);
        var passed = req.IsWin != 0 ? stages : reached - 1;
        var records = player.Role.Get<ImmortalPathRecords>().Stages;
        records[level.LevelID] = Math.Max(passed, records.GetValueOrDefault(level.LevelID));
        var shares = Prize.Booty((uint)level.BaseBooty).Select(prize => prize with { Count = (uint)(prize.Count * passed / stages) });
        Prize[] prizes = [.. shares.Where(static prize => prize.Count > 0)];
        player.Give(prizes);
        Push(player);
        if (req.IsWin != 0)
            MarkWon(player, level);

        return res =>
        {
            res.XianDaoResult.StageID = reached;
            res.BootyList.AddPrizes(prizes);
        };
    }

    /// <summary>Marks the level as won, because the client unlocks the next path by that.</summary>
    private static void MarkWon(Player player, LevelBaseConfig level)
    {
        var progress = player.Role.Get<Progress>();
        progress.Won[level.LevelID] = progress.Won.GetValueOrDefault(level.LevelID) + 1;
        if (progress.Won[level.LevelID] == 1)
            player.PushProgress();
    }

    /// <summary>The furthest path, and the stage in it.</summary>
    private static int[] FurthestStage(Role role)
    {
        if (role.IsBot())
            return [(int)XianDaoLevelType.XIANDAO_TYPE_ADVANCE, c_botStages - (Bots.CountAbove(role) / c_equalBots)];

        var records = role.Get<ImmortalPathRecords>().Stages.Where(static record => record.Value > 0);
        var (level, stage) = records.OrderBy(static record => record.Key).LastOrDefault();
        return [(int)(Tables<LevelBaseConfig>.Rows.Find(row => row.LevelID == level)?.Sort ?? 0), stage];
    }

    public override void MailWhatIsDue(Player player)
    {
        var records = player.Role.Get<ImmortalPathRecords>();
        var season = Season.Of(player.Role).Number;
        if (records.Season == season)
            return;

        if (records.Season < season && records.Season != records.PaidSeason)
        {
            var bands = Tables<XianDaoRankBootyConfig>.Rows.Select(static row => (row.RankMin, row.RankMax, row.BootyID));
            s_board.MailPrize(player, "仙道寻丹|Immortal path", bands);
            records.PaidSeason = records.Season;
        }

        foreach (var (level, stage) in records.LastStages)
            records.EarlierStages[level] = Math.Max(stage, records.EarlierStages.GetValueOrDefault(level));

        var stages = records.LastSeason == season ? records.LastStages : [];
        records.LastSeason = records.Season;
        records.LastStages = records.Stages;
        records.Season = season;
        records.Stages = stages;
    }

    private static int Param(XianDaoFuncID id) => (int)Tables<XianDaoParamConfig>.Get(row => row.FuncID == (uint)id).FuncParam;

    private static int TriesLeft(Role role)
    {
        var today = role.GetToday<ImmortalPathTries>();
        return Param(XianDaoFuncID.TodayXianDaoBattleCnt) + today.Bought - today.Used;
    }

    private static void Push(Player player) => player.Push<CSNotifyXianDaoData>(push =>
    {
        var role = player.Role;
        var season = Season.Of(player.Role);
        var rotations = Tables<XianDaoLevelRotateConfig>.Rows;
        push.StartTime = season.Begin;
        push.EndTime = season.End - LastEvening;
        push.ActOpenTime = (int)season.End + 1;
        push.RotateID = (int)rotations[(season.Number - 1) % rotations.Count].RotateID;
        push.TodayCanChallengeCnt = TriesLeft(role);
        push.TodayPurchasedCnt = role.GetToday<ImmortalPathTries>().Bought;
        foreach (var (level, stage) in role.Get<ImmortalPathRecords>().Stages)
            push.RecordData.Add(new() { LevelID = (int)level, StageID = stage });
    });
}
